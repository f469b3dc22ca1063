import { read } from "~/core/read";
import { serverText } from "~/locale/serverText";
import { AddressRepository } from "~/repository/address/AddressRepository";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { AddressProvider } from "./AddressProvider";

/** Takes an address out of the member's book. The back end may have something to say of it. */
export async function removeAddress(id: number): Promise<void> {
  const answer = await behindLoading(() => AddressRepository.removeAddress(id));
  const words = "data" in answer ? answer.data : answer.message;
  if ("data" in answer) read(AddressProvider).removeItem(id);
  if (words) AppSnackBar.showFlushbar(serverText(words));
}
