import { onTestFinished } from "vitest";
import { cdp } from "vitest/browser";

interface Session {
  send(method: string, parameters: object): Promise<unknown>;
}

/** Lets pages slide and banners move on, for the tests in which that counts. */
export async function withMotion(): Promise<void> {
  const set = (value: string) => {
    const features = [{ name: "prefers-reduced-motion", value }];
    return (cdp() as unknown as Session).send("Emulation.setEmulatedMedia", { features });
  };
  await set("no-preference");
  onTestFinished(async () => {
    await set("reduce");
  });
}
