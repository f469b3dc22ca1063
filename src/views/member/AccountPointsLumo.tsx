/*
 * Shows the history of a points card as a list, one row per movement. The provider owns the list;
 * CardData receives it together with whether there is a card, the way to reload and what to show
 * when it is empty, and calls back with the movements to draw. Each row then works out its sign,
 * colour and arrow from the points alone.
 */
import { ArrowDown, ArrowUp } from "lucide-react";
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { pointsOf } from "~/locale/format";
import { formatDateTime } from "~/locale/formatTime";
import { GetLumoPointProvider, type Movement } from "~/provider/member/GetLumoPointProvider";
import { AppBar } from "~/ui/AppBar";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { ECMIcon } from "~/views/cart/ECMIcon";
import { ShopButton } from "~/views/navigation/ShopButton";
import { CardData } from "~/views/receipt/CardData";
import styles from "./AccountPointsLumo.module.css";

/** What the points of the member's card came from, and what they went for. */
export const AccountPointsLumo = observer(function AccountPointsLumo() {
  const { movements } = read(GetLumoPointProvider);
  return (
    <>
      <AppBar title={text("acc_setting_point")} actions={<ECMIcon source="lumo_points" />} />
      <CardData
        of={movements}
        hasCard={GlobalConfig.userInfoLoyalty?.isCardHolder ?? false}
        onRefresh={() => movements.load()}
        loadingKey="splash_loading"
        empty={
          <EmptyListUI
            titleKey="lumo_history_empty_title"
            descriptionKey="lumo_history_empty_desc"
            button={<ShopButton />}
          />
        }
      >
        {list => (
          <ul className={styles.list}>
            {list.map((movement, index) => (
              // Nothing else tells two movements of the same moment apart.
              <Row key={`${movement.date} ${index}`} movement={movement} />
            ))}
          </ul>
        )}
      </CardData>
    </>
  );
});

const Row = observer(function Row({ movement }: { movement: Movement }) {
  const { date, points, storeName, balance } = movement;
  // The sign decides arrow, style and prefix: -500 gives a down arrow and "-" before
  // pointsOf(500), while 0 counts as earned and gets "+". Math.abs keeps the minus from showing
  // twice.
  const isSpent = points < 0;
  const Arrow = isSpent ? ArrowDown : ArrowUp;
  // The date comes in seconds and Date wants milliseconds, so 1700000000 becomes 1700000000000. A
  // movement with an empty store name is labelled with the "lumo_games" text.
  return (
    <li>
      <small>{formatDateTime(new Date(date * 1000))}</small>
      <b>{storeName || text("lumo_games")}</b>
      <b className={isSpent ? styles.spent : styles.earned}>
        <Arrow size={15} /> {`${isSpent ? "-" : "+"}${pointsOf(Math.abs(points))}`}
      </b>
      <span>{text("acc_setting_total_point_text")}</span>
      <span className={styles.balance}>{pointsOf(balance)}</span>
    </li>
  );
});
