import { observer } from "mobx-react-lite";
import { type FormEvent, useState } from "react";
import { text } from "~/locale/AppTranslations";
import { BottomSheet } from "~/ui/BottomSheet";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./enterBarcode.module.css";

/** Lets the shopper type the barcode that the camera can't read. */
export function enterBarcode(): Promise<string | undefined> {
  const label = text("check_price_scan_view_title_3");
  return navigator.open<string>(<BarcodeSheet label={label} />, { kind: "sheet", label });
}

const BarcodeSheet = observer(function BarcodeSheet({ label }: { label: string }) {
  const [typed, setTyped] = useState("");
  const close = useClose();
  const send = (event: FormEvent) => {
    event.preventDefault();
    close(typed.trim());
  };
  return (
    <BottomSheet title={label}>
      <form className={styles.form} onSubmit={send}>
        <input
          // The sheet is opened to type.
          // biome-ignore lint/a11y/noAutofocus: there is nothing else in it
          autoFocus
          inputMode="numeric"
          autoComplete="off"
          aria-label={label}
          placeholder={label}
          value={typed}
          onChange={event => setTyped(event.target.value)}
        />
        <p role="alert">{/[.,]/.test(typed) && text("barcode_wrong_format")}</p>
        <PrimaryButton disabled={!typed.trim()}>{text("check_price_send_button")}</PrimaryButton>
      </form>
    </BottomSheet>
  );
});
