/// <reference types="vite/client" />

/** The texts that the first pages name, by language. */
declare module "virtual:first-texts" {
  const texts: Record<"vi" | "en", Record<string, string>>;
  export default texts;
}

interface ImportMetaEnv {
  readonly [setting: `VITE_${string}`]: string;
}
