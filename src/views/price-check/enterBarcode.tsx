/*
 * Asks for a barcode in a bottom sheet and returns it as a promise. Submitting the form closes the
 * sheet with the value, which resolves what `navigator.open` returned.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { FormControl } from "~/form/FormControl";
import { text } from "~/locale/AppTranslations";
import { BottomSheet } from "~/ui/BottomSheet";
import { Form } from "~/ui/form/Form";
import { TextField } from "~/ui/form/TextField";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";

/** Lets the shopper type the barcode that the camera can't read. */
export function enterBarcode(): Promise<string | undefined> {
  const label = text("check_price_scan_view_title_3");
  return navigator.open<string>(<BarcodeSheet label={label} />, { kind: "sheet", label });
}

const BarcodeSheet = observer(function BarcodeSheet({ label }: { label: string }) {
  // Made once, so that renders while typing keep the same control and its text.
  const [barcode] = useState(() => new FormControl("barcode", { isNeeded: true }));
  // Some numeric keyboards offer a point or a comma. Typing `8936,0` brings up the note at once,
  // before the form is submitted.
  const isOdd = /[.,]/.test(barcode.typed);
  const close = useClose();
  return (
    <BottomSheet title={label}>
      <Form button={text("confirm")} onSubmit={() => close(barcode.value)}>
        <TextField
          control={barcode}
          label={label}
          note={isOdd ? text("barcode_wrong_format") : undefined}
          inputMode="numeric"
          autoComplete="off"
          autoFocus
        />
      </Form>
    </BottomSheet>
  );
});
