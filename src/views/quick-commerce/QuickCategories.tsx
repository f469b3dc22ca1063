/*
 * Shows the categories of the fast delivery as a strip of shortcuts, where a tap is logged and
 * then leads to the category. While they load a placeholder keeps the room; an empty list, a
 * failed request or too few categories leave nothing at all.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { QuickEcommerceCateItem } from "~/model/quick-commerce/QuickEcommerceCateItem";
import { nameOf } from "~/model/start/appInfoParts";
import { QuickEcommerceProvider } from "~/provider/quick-commerce/QuickEcommerceProvider";
import { Loaded } from "~/ui/Loaded";
import { StripHead } from "~/ui/StripHead";
import { ShortcutStrip } from "../home/ShortcutStrip";
import { ProcessNavigation } from "../navigation/ProcessNavigation";
import styles from "./QuickEcommerce.module.css";

/** With fewer than these there is no strip of them. */
const FEWEST = 8;

/** The categories of the fast delivery. */
export function QuickCategories() {
  return (
    <Loaded
      of={read(QuickEcommerceProvider).listCate}
      loading={<div className={styles.place} />}
      empty={null}
      failed={null}
    >
      {categories =>
        categories.length >= FEWEST && (
          <section className={styles.section}>
            <StripHead title={text("qe_category_list")} />
            <ShortcutStrip
              isLow
              shortcuts={categories.map(category => ({
                id: category.id,
                image: category.thumbnail,
                name: nameOf(category),
                // The property doesn't hide the function of the same name below, so this calls
                // that function and not itself.
                open: () => open(category),
              }))}
            />
          </section>
        )
      }
    </Loaded>
  );
}

/**
 * The log gets the Vietnamese name, while the strip shows what `nameOf` chooses. The id is passed
 * on as text: 14 becomes "14".
 */
function open({ id, nameVi: name }: QuickEcommerceCateItem): void {
  appAnalytics.logNewEventSystem("026", "click_cate_item_qe", "quick_ecommerce", { id, name });
  void ProcessNavigation.onHandleAction("linktoquickecomcate", `${id}`);
}
