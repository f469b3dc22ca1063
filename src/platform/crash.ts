/** An app that doesn't get past its start has the most to tell. By then a slow one has given up its first requests. */
const LONGEST_START = 30_000;

interface CrashReports {
  /** The project that the reports go to. */
  dsn: string;
  /** Takes the reports where there is no project; without both nothing is reported. */
  sandbox: string | undefined;
  release: string;
  /** Resolves when the first screen is up. The reporter's code loads after it; what goes wrong before is kept. */
  firstScreen: Promise<unknown>;
}

/** An error that the reports can be searched for by more than its words. */
export class TaggedError extends Error {
  override name = "TaggedError";

  constructor(
    message: string,
    readonly tags: Record<string, string>,
  ) {
    super(message);
  }
}

/** Reports what nobody caught, and what `reportError` is given. */
export async function reportCrashes({ dsn, sandbox, release, firstScreen }: CrashReports): Promise<void> {
  const project = dsn || (sandbox && sandboxDsn(sandbox));
  if (!project) return;

  const kept: unknown[] = [];
  const keepError = (event: ErrorEvent) => kept.push(event.error ?? event.message);
  const keepRejection = (event: PromiseRejectionEvent) => kept.push(event.reason);
  addEventListener("error", keepError);
  addEventListener("unhandledrejection", keepRejection);

  await Promise.race([firstScreen, new Promise(resolve => setTimeout(resolve, LONGEST_START))]);
  const { startKit } = await import("./crashKit");
  const capture = startKit(project, release);
  removeEventListener("error", keepError);
  removeEventListener("unhandledrejection", keepRejection);
  kept.forEach(capture);
}

function sandboxDsn(sandbox: string): string {
  return `${sandbox.replace("://", `://${"0".repeat(32)}@`)}/services/crash/1`;
}
