import type { PrepareZXingModuleOptions } from "zxing-wasm";

/** The half of the package that draws codes, or the one that reads them. */
interface Half {
  prepare: (options: PrepareZXingModuleOptions) => unknown;
  purge: () => void;
  /** Where its program lies. */
  address: string;
}

/** Gives how to load the program, which must be done before each use: the package itself never tries a second time. */
export function loaderOf({ prepare, purge, address }: Half): () => Promise<void> {
  const locate = () => prepare({ overrides: { locateFile: () => address } });
  locate();
  return async () => {
    try {
      await prepare({ fireImmediately: true });
    } catch (error) {
      purge();
      locate();
      throw error;
    }
  };
}
