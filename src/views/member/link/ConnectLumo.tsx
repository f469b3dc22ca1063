/*
 * Splits the way to a points card in two, depending on a choice between two radio rows. The choice
 * lives in this component and starts at having no card; the button reads it to log the matching
 * event and open the next page. Both ways carry on whether the sign-in began at a product.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import type { LoginInfo } from "~/model/member/LoginInfo";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { ScrollView } from "~/ui/list/ScrollView";
import { navigator } from "~/ui/navigator/Navigator";
import { PageFoot } from "~/ui/PageFoot";
import { RadioRow } from "~/ui/RadioRow";
import styles from "./ConnectLumo.module.css";
import { openLumoNumber } from "./InputLumoNumber";

/** Asks a customer without a linked points card whether they have one in hand. */
export const ConnectLumo = observer(function ConnectLumo({ loginInfo }: { loginInfo: LoginInfo }) {
  const [hasCard, setHasCard] = useState(false);
  useEffect(() => appAnalytics.logAccountRegister("input_lumo"), []);

  const next = () => {
    const productDetail = loginInfo.from === "productDetail";
    appAnalytics.logAccountRegister(hasCard ? "input_lumo_card_hoder" : "input_lumo_no_card_hoder");
    // The number page is pushed on top, so the customer can come back here and choose the other
    // way. Without a card this page is replaced, and going back skips it.
    if (hasCard) openLumoNumber({ productDetail });
    else void navigator.replace("/account_personal", { productDetail });
  };
  // "|| undefined" drops the attribute from the row that isn't chosen; with false React would
  // write data-chosen="false", which a selector for [data-chosen] still matches.
  const choice = (isForCard: boolean, titleKey: string, detailKey: string) => (
    <div className={styles.choice} data-chosen={hasCard === isForCard || undefined}>
      <RadioRow
        isChosen={hasCard === isForCard}
        onPress={() => setHasCard(isForCard)}
        detail={text(detailKey)}
      >
        {text(titleKey)}
      </RadioRow>
    </div>
  );
  return (
    <>
      <AppBar title={text("lx_connect_lumo")} />
      <ScrollView>
        <div className={styles.content}>
          <h2>{text("lx_connect_title")}</h2>
          <p>{text("lx_phone_not_connect_lumo")}</p>
          {choice(false, "lx_radio_not_register_lumo", "lx_rado_create_new_lumo")}
          {choice(true, "lx_radio_already_register_lumo", "lx_phone_onnect_lumo")}
        </div>
      </ScrollView>
      <PageFoot>
        <PrimaryButton onPress={next}>{text("lx_next")}</PrimaryButton>
      </PageFoot>
    </>
  );
});
