/*
 * Lists what is missing in a dialog and, once that closes, shows the part of the checkout where
 * the first missing thing belongs.
 */
import { ChevronRight } from "lucide-react";
import { text } from "~/locale/AppTranslations";
import { ask } from "~/ui/dialog/ask";
import { dialogIcons } from "~/ui/dialog/customGeneralDialog";
import { showPart } from "../showPart";
import type { Missing } from "./findMissing";
import styles from "./tellMissing.module.css";

/** Says what an order still needs, and leads to the first of it. */
export async function tellMissing(missing: Missing[]): Promise<void> {
  // Several entries may share a key: a, b, a is listed as a, b.
  const keys = [...new Set(missing.map(({ key }) => key))];
  const list = (
    <ul className={styles.list}>
      {keys.map(key => (
        <li key={key}>
          <ChevronRight size={16} /> {text(key)}
        </li>
      ))}
    </ul>
  );
  await ask({
    icon: dialogIcons.warning,
    title: text("popup_miss_delivery_info"),
    message: list,
    answers: { update: text("update") },
  });
  // The list must not be empty, or this throws.
  showPart(missing[0].place);
}
