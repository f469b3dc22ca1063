import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import type { GiftResponse } from "~/model/product/GiftResponse";
import { isUniqueAndFree, maxGiftCanReceive } from "~/model/product/productFacts";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { BottomSheet } from "~/ui/BottomSheet";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { Stepper } from "~/ui/button/Stepper";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { ServerWords } from "~/ui/ServerWords";
import styles from "./ChooseGifts.module.css";
import { GiftList } from "./GiftList";

interface Props {
  gift: GiftResponse;
  /** The line of the cart that brings them, where they can be chosen. */
  line?: ECMProduct;
}

/** Tells how many gifts can be chosen, where there is a choice, and leads to it. */
export function ChooseGifts({ gift, line }: Props) {
  if (isUniqueAndFree(gift)) return null;
  const choose = (line: ECMProduct) =>
    void navigator.open(<GiftSheet line={line} />, { kind: "sheet", label: text("e_choose_gift") });
  return (
    <div className={styles.way}>
      <Left gift={gift} />
      {line && (
        <button type="button" className={styles.choose} onClick={() => choose(line)}>
          {text(gift.list.some(({ count }) => count > 0) ? "e_choose_gift_again" : "e_choose_gift")}
        </button>
      )}
    </div>
  );
}

/** How many more the member may choose. */
function Left({ gift }: { gift: GiftResponse }) {
  return (
    <p className={styles.left}>
      {text("e_max_gift_receive")} {maxGiftCanReceive(gift)}
    </p>
  );
}

/** Chooses among the gifts of a line, as many as the member may take. */
const GiftSheet = observer(function GiftSheet({ line }: { line: ECMProduct }) {
  const cart = read(ECMProvider);
  const close = useClose();
  const gift = cart.cartProducts.find(({ id, type }) => id === line.id && type === line.type)?.gift;
  if (!gift) return null;
  return (
    <BottomSheet
      title={text("e_choose_gift")}
      foot={<PrimaryButton onPress={close}>{text("done")}</PrimaryButton>}
    >
      <div className={styles.sheet}>
        <ServerWords>{gift.title}</ServerWords>
        <Left gift={gift} />
        <GiftList gift={gift}>
          {({ id, count }) => (
            <Stepper value={count} onChange={next => cart.changeGiftQuantity(line, id, next)} isLarge />
          )}
        </GiftList>
      </div>
    </BottomSheet>
  );
});
