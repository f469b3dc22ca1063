import { text, textFormat } from "~/locale/AppTranslations";
import type { ErrorProduct } from "~/model/cart/ResponseCart";
import { ask } from "~/ui/dialog/ask";

/** Tells how many of some products may be bought. Resolves when the shopper has read it. */
export async function showBuyLimitDialog(limits: ErrorProduct[]): Promise<void> {
  const message = (
    <>
      <p>{text("e_buy_limit_error")}</p>
      {limits.map(({ barcode, name, allowed, days }) => (
        <p key={barcode}>
          <b>{`${allowed} x ${name}`}</b> {textFormat("e_buy_limit_error_duration", [days])}
        </p>
      ))}
    </>
  );
  await ask({ message, answers: { accept: text("accept") } });
}
