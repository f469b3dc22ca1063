import { read } from "~/core/read";
import { AddressProvider } from "~/provider/address/AddressProvider";
import { LEFT, untilLeft } from "~/ui/dialog/behindLoading";
import { showSomethingWrong } from "~/ui/message/showSomethingWrong";
import { editAddress } from "./AddAddressView";
import { showAddresses } from "./ListAddressView";

/** Lets the member choose where orders go. Who has no address yet begins with one. */
export async function onPickAddress(): Promise<void> {
  const { listAddress } = read(AddressProvider);
  const isThere = listAddress.isLoadFinish;
  const addresses = isThere ? listAddress.data : await untilLeft(() => listAddress.load());
  if (addresses === LEFT) return;
  if (!addresses) showSomethingWrong();
  else if (addresses.length === 0) await editAddress();
  else await showAddresses();
}
