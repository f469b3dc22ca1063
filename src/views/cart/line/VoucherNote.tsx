/*
 * Puts a note under a cart line when a voucher was refused, from the notes that the cart provider
 * holds by barcode. As an observer it follows them when they change, and it renders nothing
 * without notes or for a line they don't mention.
 */
import { Info } from "lucide-react";
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text, textFormat } from "~/locale/AppTranslations";
import type { VoucherNotes } from "~/model/cart/ResponseCart";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import styles from "./VoucherNote.module.css";

/** What a line has to do with the refusal of a voucher. */
export const VoucherNote = observer(function VoucherNote({ line }: { line: ECMProduct }) {
  const { voucherNotes } = read(ECMProvider);
  const note = voucherNotes && noteOf(line, voucherNotes);
  if (!note) return null;
  return (
    <p className={styles.note}>
      <Info size={16} /> {note}
    </p>
  );
});

function noteOf(
  { barcode, name }: ECMProduct,
  { limits, outside, inside }: VoucherNotes,
): string | undefined {
  // The first match wins: a barcode with a limit gets that text, with its number, even if it is
  // listed outside or inside too.
  if (barcode in limits) return textFormat("error_pmh_limit_product", [name, limits[barcode]]);
  if (outside.includes(barcode)) return textFormat("error_pmh_outside_product", [name]);
  return inside.includes(barcode) ? text("product_apply_voucher_pmh") : undefined;
}
