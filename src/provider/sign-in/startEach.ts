/** Starts each step in turn and waits for none. One that fails is reported and stops no other. */
export function startEach(steps: (() => unknown)[]): void {
  for (const step of steps) void run(step);
}

async function run(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch (error) {
    reportError(error);
  }
}
