import { afterAll, vi } from "vitest";

// Test files that run one after another share a thread, which saves half a minute of loading, and nothing else.
vi.useRealTimers();
vi.restoreAllMocks();
vi.unstubAllGlobals();
vi.unstubAllEnvs();
vi.resetModules();

// What this file's tests still load would otherwise count as loaded by the next one.
afterAll(() => vi.dynamicImportSettled());
