/*
 * Shows a description in a card, folded at first where it is long, and nothing at all where it is
 * empty.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { text } from "~/locale/AppTranslations";
import { ServerWords } from "~/ui/ServerWords";
import styles from "./VoucherDescription.module.css";

/** What a voucher gives. A long text begins folded. */
export const VoucherDescription = observer(function VoucherDescription({ children }: { children: string }) {
  const [showMore, setShowMore] = useState(false);
  // Exactly 150 characters, or four lines, still count as short; a fifth line makes it long.
  const isLong = children.length > 150 || children.split("\n").length > 4;
  // Stands after useState, as hooks must run in each render.
  if (!children) return null;
  return (
    <section className={styles.card}>
      <h3>{text("detail")}</h3>
      <ServerWords className={isLong && !showMore ? styles.folded : styles.words}>{children}</ServerWords>
      {isLong && (
        <button type="button" onClick={() => setShowMore(!showMore)}>
          {text(showMore ? "show_less" : "show_more")}
        </button>
      )}
    </section>
  );
});
