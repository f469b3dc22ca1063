import { type Answer, madeOrNot, wordsOf } from "~/core/Answer";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { sameMember } from "~/core/currentMember";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { serverText } from "~/locale/serverText";
import { writeAddress } from "~/model/address/Address";
import { type AddressDraft, AddressRepository } from "~/repository/address/AddressRepository";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { AddressProvider } from "./AddressProvider";

/** An address as it is typed, before it is found on the map. */
export type TypedAddress = Omit<AddressDraft, "lat" | "lng">;

/** Puts an address into the member's book, and chooses it. Gives whether that went well; the member knows why not. */
export async function saveAddress(typed: TypedAddress): Promise<boolean> {
  const isSame = sameMember();
  const fault = await behindLoading(async () => {
    const place = await AddressRepository.getGeocodeByAddress(writeAddress(typed));
    if (!isSame()) return "";
    if (!place) return "e_get_geocoding_error";
    appAnalytics.logEventDistanceMatrix("Add_New_Address");
    const address = { ...typed, ...place };
    const answer = await saveOnce(address);
    if ("data" in answer) read(AddressProvider).take({ ...address, id: answer.data });
    return "data" in answer ? undefined : wordsOf(answer);
  });
  if (fault) AppSnackBar.showFlushbar(fault === "e_get_geocoding_error" ? text(fault) : serverText(fault));
  return fault === undefined;
}

/** Where the answer got lost, the address may be in the book all the same. Another try would put it there twice. */
function saveOnce(address: AddressDraft): Promise<Answer<number>> {
  const { listAddress } = read(AddressProvider);
  return madeOrNot(AddressRepository.saveAddress(address), async () => {
    const known = (listAddress.data ?? []).map(({ id }) => id);
    const saved = (await listAddress.load())?.find(
      ({ id, street, wards }) =>
        !known.includes(id) && street === address.street && wards?.id === address.wards?.id,
    );
    return saved?.id;
  });
}
