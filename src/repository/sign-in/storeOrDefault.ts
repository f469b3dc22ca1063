import { GlobalConfig } from "~/core/GlobalConfig";

/** Stands for no store in the requests that must name one. */
const STORE_WITHOUT_CHOICE = 8;

export function storeOrDefault(): string {
  const { storeId } = GlobalConfig;
  return `${storeId === -1 ? STORE_WITHOUT_CHOICE : storeId}`;
}
