/*
 * Maps a picture's address to a file in the browser's private storage, named by a hash of the
 * address, so that whoever knows the address finds the same file.
 */
import { hashString } from "~/core/utility";

/** The file in which a picture is kept. */
export async function imageFile(
  address: string,
  options?: FileSystemGetFileOptions,
): Promise<FileSystemFileHandle> {
  // Without the create option, an address that was never kept rejects.
  const folder = await imageFolder();
  return folder.getFileHandle(hashString(address), options);
}

export async function imageFolder(): Promise<FileSystemDirectoryHandle> {
  const root = await navigator.storage.getDirectory();
  return root.getDirectoryHandle("images", { create: true });
}
