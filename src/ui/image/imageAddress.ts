import { GlobalConfig } from "~/core/GlobalConfig";
import { settings } from "~/core/settings";

/** The address of a picture, which the back end may name by its path alone. */
export function absoluteImageAddress(image: string): string {
  return image.includes("http") ? image : `${settings.imageEndpoint}/${image.replace(/^\/+/, "")}`;
}

/**
 * The address of a picture that is kept. A new version in the remote configuration changes them all, and so has them
 * loaded anew. A data URL is the picture itself.
 */
export function imageAddress(image: string): string {
  if (image.startsWith("data:image/")) return image;
  return `${absoluteImageAddress(image)}?v=${GlobalConfig.appInfo?.imageCacheVersion ?? 1}`;
}
