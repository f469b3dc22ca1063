import { ChevronRight } from "lucide-react";
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { formatPrice } from "~/locale/format";
import { GetLumoPointProvider } from "~/provider/member/GetLumoPointProvider";
import { useLoaded } from "~/ui/Loaded";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./LumoPointBlock.module.css";

/** The balance of the points card, for a member who has one, and the way to how it came about. */
export const LumoPointBlock = observer(function LumoPointBlock() {
  const { lumoPoint } = read(GetLumoPointProvider);
  const points = useLoaded(lumoPoint);
  // Its place is kept until it comes: the rows below stay where they are.
  if (!GlobalConfig.userInfoLoyalty?.isCardHolder || lumoPoint.status === "error") return null;
  return (
    <button type="button" className={styles.block} onClick={() => navigator.push("/account-lumo_history")}>
      <b>{text("acc_setting_lumo_point")}</b>
      {points !== undefined && points > 0 && (
        <span>
          {formatPrice(points)} <img src="/assets/images/home/icon-xu.svg" width={18} height={18} alt="" />
        </span>
      )}
      <ChevronRight size={20} />
    </button>
  );
});
