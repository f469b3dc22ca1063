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

/** Puts a voucher into the cart whose code the member has from elsewhere. */
export const CodeSearch = observer(function CodeSearch() {
  const [typed, setTyped] = useState("");
  const [added, setAdded] = useState("");
  const submit = async (event: FormEvent) => {
    event.preventDefault();
    const code = typed.trim();
    if (code && (await addCode(code))) {
      setAdded(code);
      setTyped("");
    }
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
          <CircleCheck size={20} /> {textFormat("search_promotion_code_success", [added])}
        </button>
      )}
    </form>
  );
});

/** Says why not, where it can't be had. */
async function addCode(code: string): Promise<boolean> {
  const found = await behindLoading(() => VoucherRepository.searchVoucher(code));
  if (!found) {
    AppSnackBar.showFlushbar(text(found === null ? "e_voucher_not_found" : "some_thing_wrong"));
    return false;
  }
  const voucher = await behindLoading(() => addVoucherCode(code));
  if (voucher) read(VoucherSelectableProvider).addFromCart(voucher);
  return voucher !== undefined;
}
