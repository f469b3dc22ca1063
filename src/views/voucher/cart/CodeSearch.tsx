/*
 * Takes a typed voucher code and either selects the matching voucher on offer or looks it up and
 * adds it. The form trims the code and hands it to addCode, which answers with a translation key
 * on success and with nothing otherwise. That key, filled with the code, becomes the confirmation,
 * which goes away at a tap or with the next submit.
 */
import { CircleCheck } from "lucide-react";
import { observer } from "mobx-react-lite";
import { type FormEvent, useState } from "react";
import { read } from "~/core/read";
import { text, textFormat } from "~/locale/AppTranslations";
import { addVoucherCode } from "~/provider/voucher/addVoucherCode";
import { VoucherSelectableProvider } from "~/provider/voucher/VoucherSelectableProvider";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import styles from "./CodeSearch.module.css";

/** Chooses the voucher whose code is typed. One that the member has from elsewhere is put into the cart at once. */
export const CodeSearch = observer(function CodeSearch() {
  const [typed, setTyped] = useState("");
  const [added, setAdded] = useState("");
  const submit = async (event: FormEvent) => {
    // Keeps the browser from sending the form and loading the page anew.
    event.preventDefault();
    const code = typed.trim();
    setAdded("");
    // A blank entry gives an empty code, which skips addCode and ends at the return below.
    const doneKey = code && (await addCode(code));
    // After a failure the typed text stays, so that it can be corrected.
    if (!doneKey) return;
    setAdded(textFormat(doneKey, [code]));
    setTyped("");
  };
  return (
    <form className={styles.search} onSubmit={submit}>
      <input
        className={styles.input}
        value={typed}
        placeholder={text("input_voucher_name")}
        aria-label={text("input_voucher_name")}
        autoComplete="off"
        autoCapitalize="characters"
        enterKeyHint="search"
        onChange={event => setTyped(event.target.value)}
      />
      <PrimaryButton disabled={typed.trim() === ""}>{text("search")}</PrimaryButton>
      {added && (
        <button type="button" className={styles.added} onClick={() => setAdded("")}>
          <CircleCheck size={20} /> {added}
        </button>
      )}
    </form>
  );
});

/** Gives the key of what has come of it. Where the voucher can't be had, the member has been told why. */
async function addCode(code: string): Promise<string | undefined> {
  const provider = read(VoucherSelectableProvider);
  // The page may still be loading them.
  await provider.vouchers.get();
  // Has to come after the wait above, or a voucher on offer could be missed and looked up as a
  // foreign one.
  const offered = provider.findByCode(code);
  if (offered) {
    // The true selects it, so entering the code of a voucher that is already chosen doesn't ask to
    // unselect it.
    provider.selectCoupon(offered, true);
    return "voucher_with_code_chosen";
  }
  const found = await behindLoading(() => VoucherRepository.searchVoucher(code));
  // null means that there is no such voucher; another empty result, such as undefined, is told as
  // a general error.
  if (!found) {
    AppSnackBar.showFlushbar(text(found === null ? "e_voucher_not_found" : "some_thing_wrong"));
    return undefined;
  }
  // The search result served as a check alone; what goes to the provider is the voucher returned
  // here.
  const voucher = await behindLoading(() => addVoucherCode(code));
  if (voucher) provider.addFromCart(voucher);
  // Without a voucher this passes on the empty result, so the form shows no confirmation.
  return voucher && "search_promotion_code_success";
}
