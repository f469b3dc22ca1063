import { madeOrNot, wordsOf } from "~/core/Answer";
import { read } from "~/core/read";
import { serverText } from "~/locale/serverText";
import { AddressRepository } from "~/repository/address/AddressRepository";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { AddressProvider } from "./AddressProvider";

/** Takes an address out of the member's book, of which the back end may have something to say. Gives whether it is out. */
export async function removeAddress(id: number, { isMarked }: { isMarked: boolean }): Promise<boolean> {
  const book = read(AddressProvider);
  const wordsIfOut = async () => {
    const left = await book.listAddress.load();
    return left?.every(address => address.id !== id) && "";
  };
  const answer = await behindLoading(() => madeOrNot(AddressRepository.removeAddress(id), wordsIfOut));
  const isOut = "data" in answer;
  const words = isOut ? answer.data : wordsOf(answer);
  if (isOut) book.removeItem(id);
  // The mark that goes to another one says enough.
  const isSeen = isOut && isMarked && book.currentAddress;
  if (words && !isSeen) AppSnackBar.showFlushbar(serverText(words));
  return isOut;
}
