/*
 * Opens a bottom sheet with the condition text of a voucher and, if there are any, a carousel of
 * product pictures above it. showCondition is the way in; the component itself stays private to
 * the module.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { BottomSheet } from "~/ui/BottomSheet";
import { Carousel } from "~/ui/Carousel";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { navigator } from "~/ui/navigator/Navigator";
import { ServerWords } from "~/ui/ServerWords";
import styles from "./VoucherCondition.module.css";

interface Props {
  conditionVoucher: string;
  /** Pictures of what the voucher is for. */
  conditionImageList?: string[];
}

/** Opens the conditions of a voucher or a campaign. */
export function showCondition(conditions: Props): void {
  // A whole voucher may be passed, as SelectableVoucher does: its further fields are spread along
  // and go unread.
  void navigator.open(<VoucherCondition {...conditions} />, { kind: "sheet", label: text("condition") });
}

const VoucherCondition = observer(function VoucherCondition(props: Props) {
  // A missing list becomes an empty one, which drops the pictures together with their heading. The
  // default covers undefined but not null. Each picture's string is also its React key, so the
  // strings should differ.
  const { conditionVoucher, conditionImageList = [] } = props;
  return (
    <BottomSheet title={text("condition")} isTall>
      <div className={styles.content}>
        {conditionImageList.length > 0 && (
          <>
            <h3>{text("apply_products")}</h3>
            <div className={styles.pictures}>
              <Carousel label={text("apply_products")}>
                {conditionImageList.map(image => (
                  <CustomNetworkImage key={image} image={image} />
                ))}
              </Carousel>
            </div>
          </>
        )}
        <h3>{text("detail")}</h3>
        <ServerWords className={styles.words}>{conditionVoucher}</ServerWords>
      </div>
    </BottomSheet>
  );
});
