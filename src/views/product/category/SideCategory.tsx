/*
 * Draws the categories held by CategoryProvider as a column of buttons and marks the selected one.
 * A tap logs an event and passes the category to chooseCateFromSide; the box keeps no selection of
 * its own, so the mark moves when selectedSideCategory changes and the observer draws again.
 * Placeholders stand in while the list loads, and a failure offers another try.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useRef } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import type { NewCategory } from "~/model/product/NewCategory";
import { CategoryProvider } from "~/provider/product/CategoryProvider";
import { AppNetworkImage } from "~/ui/image/AppNetworkImage";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { Loaded } from "~/ui/Loaded";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import styles from "./SideCategory.module.css";

/** The column of the store's categories. */
export const SideCategory = observer(function SideCategory() {
  // The value of requests isn't drawn; it is read so that a change of it redraws the column and
  // runs the scrolling below again.
  const { categoryResponse, selectedSideCategory, requests } = read(CategoryProvider);
  const column = useRef<HTMLElement>(null);
  // Another screen may have asked for what lies out of sight.
  useEffect(() => {
    // Finds the box by the aria-pressed that CategoryBox sets, so the two must stay in step. With
    // "nearest", a box that is fully in view doesn't move. While the placeholders stand there
    // nothing matches, and nothing scrolls.
    column.current?.querySelector("[aria-pressed=true]")?.scrollIntoView({ block: "nearest" });
  }, [requests]);
  return (
    <nav ref={column} className={styles.column}>
      <Loaded
        of={categoryResponse}
        loading={<Placeholders />}
        empty={null}
        failed={<SomethingWentWrong messageKey="tap_to_retry" onPress={() => categoryResponse.load()} />}
      >
        {categories =>
          categories.map((category, position) => (
            <CategoryBox
              key={category.id}
              category={category}
              position={position}
              isSelected={category.id === selectedSideCategory?.id}
            />
          ))
        }
      </Loaded>
    </nav>
  );
});

interface BoxProps {
  category: NewCategory;
  /**
   * Index in the list, from 0, which goes into the event.
   */
  position: number;
  isSelected: boolean;
}

function CategoryBox({ category, position, isSelected }: BoxProps) {
  const { id, name, thumbnail, bag } = category;
  const choose = () => {
    appAnalytics.logNewEventSystem("013", "view_category_l1", "category", { id, name, position });
    read(CategoryProvider).chooseCateFromSide(category);
  };
  return (
    <button type="button" className={styles.box} aria-pressed={isSelected} onClick={choose}>
      <span className={styles.picture}>
        <CustomNetworkImage image={thumbnail} fit="cover" />
      </span>
      {bag && (
        <span className={styles.badge}>
          <AppNetworkImage image={bag} />
        </span>
      )}
      <span className={styles.name}>{name}</span>
    </button>
  );
}

/** Keeps the place of the categories until they are there. */
function Placeholders() {
  // A bare length gives seven undefined entries, so only the index is of use, as the key.
  return Array.from({ length: 7 }, (_, i) => <div key={i} className={styles.placeholder} />);
}
