/*
 * Shows the member's address book in a sheet, where one address can be marked and any can be
 * added, changed or removed. The mark is local state that starts at the book's current address and
 * reaches AddressProvider only through confirm, so closing the sheet otherwise drops a mark that
 * was merely moved. Adding, changing and removing don't wait for confirm: they run through
 * editAddress and removeAddress at once, after which the mark may have to follow the book's new
 * current address.
 */
import { Plus } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { Address } from "~/model/address/Address";
import { AddressProvider } from "~/provider/address/AddressProvider";
import { removeAddress } from "~/provider/address/removeAddress";
import { BottomSheet } from "~/ui/BottomSheet";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { ask } from "~/ui/dialog/ask";
import { Loaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { editAddress } from "./AddAddressView";
import { AddressItem } from "./AddressItem";
import styles from "./ListAddressView.module.css";

/** Lets the member choose one of their addresses, and keep the book of them. Resolves when the sheet is closed. */
export async function showAddresses(): Promise<void> {
  await navigator.open(<ListAddressView />, { kind: "sheet", label: text("e_delivery_address") });
}

const ListAddressView = observer(function ListAddressView() {
  const book = read(AddressProvider);
  const close = useClose();
  /** The one that is marked. It holds once the member has confirmed it. */
  const [marked, setMarked] = useState(book.currentAddress?.id);
  useEffect(() => {
    appAnalytics.logOPListAddress("000", "On open list address");
  }, []);

  const confirm = () => {
    appAnalytics.logOPListAddress("005", "Button confirm selected address");
    // The mark may be undefined when the book had no current address and none was pressed.
    book.select(marked);
    close();
  };
  // Called without an address to add one. The add button therefore calls edit() through an arrow
  // function, as its own press argument could otherwise be taken for an address.
  const edit = async (address?: Address) => {
    if (address) appAnalytics.logOPListAddress("002", "Button edit address");
    else appAnalytics.logOPListAddress("004", "Button add new address");
    // Kept from before the sheet opens, since editAddress returns nothing to tell a save from a
    // plain close. If address 7 was current and 9 is afterwards, the mark moves to 9; if the
    // current address is still the same object, a mark the member has set stays.
    const before = book.currentAddress;
    await editAddress(address);
    // What was saved is chosen now.
    if (book.currentAddress !== before) setMarked(book.currentAddress?.id);
  };
  const remove = async ({ id }: Address) => {
    // Nothing is touched until the member has confirmed.
    if (!(await confirmRemoval())) return;
    const isMarked = id === marked;
    const isOut = await removeAddress(id, { isMarked });
    // The mark moves only when the marked address itself is gone. With 7 marked, removing 5 leaves
    // the mark on 7, while removing 7 moves it to whatever the book then has as current, or to
    // none. A failed removal changes nothing here.
    if (isOut && isMarked) setMarked(book.currentAddress?.id);
  };
  return (
    <BottomSheet
      title={text("e_delivery_address")}
      isTall
      onClose={() => appAnalytics.logOPListAddress("001", "Button close list address")}
      foot={<PrimaryButton onPress={confirm}>{text("confirm")}</PrimaryButton>}
    >
      <ScrollView onRefresh={() => book.listAddress.load()}>
        <Loaded of={book.listAddress}>
          {addresses => (
            <div className={styles.list}>
              {addresses.map((address, i) => (
                <AddressItem
                  key={address.id}
                  address={address}
                  place={i + 1}
                  isMarked={address.id === marked}
                  onMark={() => setMarked(address.id)}
                  onEdit={() => edit(address)}
                  onRemove={() => remove(address)}
                />
              ))}
              <PrimaryButton isPale onPress={() => edit()}>
                <Plus size={20} /> {text("e_add_delivery_address")}
              </PrimaryButton>
            </div>
          )}
        </Loaded>
      </ScrollView>
    </BottomSheet>
  );
});

async function confirmRemoval(): Promise<boolean> {
  // Logged at the press and before the answer, so removals that are then cancelled are counted
  // too.
  appAnalytics.logOPListAddress("003", "Button remove address");
  const answers = { cancel: text("cancel"), remove: text("delete") };
  const [title, message] = [text("e_remove_address_popup_title"), text("e_remove_address_popup_body")];
  // Only the "remove" answer gives true; cancelling or any other outcome counts as a no.
  return (await ask({ title, message, answers })) === "remove";
}
