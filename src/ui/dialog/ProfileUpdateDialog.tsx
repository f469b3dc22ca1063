import { TriangleAlert } from "lucide-react";
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./ProfileUpdateDialog.module.css";

interface Props {
  /** Whether the profile is missing for points, not for a voucher. */
  point: boolean;
  /** The page to come back to. */
  beforeView: string;
  /** The voucher that this page shows. */
  beforeVoucher?: object;
}

/** A note within a page: without a complete profile the member can't go on. */
export const ProfileUpdateDialog = observer(function ProfileUpdateDialog(props: Props) {
  const { point, beforeView, beforeVoucher } = props;
  const update = () => navigator.replace("/profile_info", { beforeView, beforeVoucher });
  return (
    <div className={styles.note}>
      <TriangleAlert color="var(--warning)" />
      <div>
        <p>
          <strong>{text(point ? "not_update_profile_point" : "not_update_profile_voucher1")}</strong>
        </p>
        {!point && <p>{text("not_update_profile_voucher2")}</p>}
        <button type="button" className={styles.link} onClick={update}>
          {text("update_button")}
        </button>
      </div>
    </div>
  );
});
