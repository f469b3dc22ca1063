/*
 * Draws a fieldset of toggle buttons for each attribute of a product family. The component keeps
 * no state of its own: a press hands the attribute's position and the option's id to the shared
 * choice object, and as an observer it draws again when what it read there changes. New choices
 * are logged too.
 */
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import type { ProductVariation } from "~/model/product/ECMProduct";
import type { OptionChoice } from "~/provider/product/OptionChoice";
import styles from "./ProductAttributes.module.css";

interface Props {
  family: ProductVariation;
  choice: OptionChoice;
}

/** The attributes of a family of products, each with its options to choose from. */
export const ProductAttributes = observer(function ProductAttributes({ family, choice }: Props) {
  return family.attributes.map((attribute, position) => (
    <fieldset key={attribute.id} className={styles.attribute}>
      <legend>{attribute.value}</legend>
      {attribute.options.map(option => {
        // Read while drawing, so the press handler below still sees the state from before its own
        // select.
        const isChosen = choice.isChosen(option.id);
        const select = () => {
          // Pressing the chosen option again passes undefined, which takes the choice for this
          // position back.
          choice.select(position, isChosen ? undefined : option.id);
          if (isChosen) return;
          appAnalytics.logNewEventSystem("022", "choose_option", "product_detail", {
            option_id: option.id,
            attribute_id: attribute.id,
            option_name: option.value,
            attribute_name: attribute.value,
          });
        };
        return (
          <button
            key={option.id}
            type="button"
            className={choice.isElsewhere(option.id) ? styles.elsewhere : styles.option}
            aria-pressed={isChosen}
            disabled={!isChosen && (option.status === 0 || attribute.status === 0)}
            onClick={select}
          >
            {option.value}
          </button>
        );
      })}
    </fieldset>
  ));
});
