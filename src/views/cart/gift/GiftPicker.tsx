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
import { GiftList } from "./GiftList";
import styles from "./GiftPicker.module.css";

interface Props {
  line: ECMProduct;
  gift: GiftResponse;
}

/** The gifts that come with a line of the cart, and the way to choose others. */
export const GiftPicker = observer(function GiftPicker({ line, gift }: Props) {
  const isOnlyOne = isUniqueAndFree(gift);
  const chosen = isOnlyOne ? gift.list : gift.list.filter(({ count }) => count > 0);
  const label = text(chosen.length > 0 ? "e_choose_gift_again" : "e_choose_gift");
  const choose = () =>
    void navigator.open(<GiftSheet line={line} />, { kind: "sheet", label: text("e_choose_gift") });
  return (
    <GiftList gift={{ ...gift, list: chosen }}>
      {!isOnlyOne && (
        <button type="button" className={styles.choose} onClick={choose}>
          {label}
        </button>
      )}
    </GiftList>
  );
});

/** Chooses among the gifts of a line, as many as the member may take. */
const GiftSheet = observer(function GiftSheet({ line }: { line: ECMProduct }) {
  const cart = read(ECMProvider);
  const close = useClose();
  const gift = cart.cartProducts.find(({ id, type }) => id === line.id && type === line.type)?.gift;
  if (!gift) return null;
  const left = maxGiftCanReceive(gift);
  return (
    <BottomSheet
      title={text("e_choose_gift")}
      foot={<PrimaryButton onPress={close}>{text("done")}</PrimaryButton>}
    >
      <div className={styles.sheet}>
        <ServerWords>{gift.title}</ServerWords>
        <p className={styles.left}>
          {text("e_max_gift_receive")} {left}
        </p>
        <GiftList gift={gift}>
          {({ id, count }) => (
            <Stepper value={count} onChange={next => cart.changeGiftQuantity(line, id, next)} isLarge />
          )}
        </GiftList>
      </div>
    </BottomSheet>
  );
});
