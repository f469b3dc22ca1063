/*
 * Shows the closing notice of a registration and leads on from it. Callers go through openFinish,
 * which clears the pages of the registration first, so going back can't reach a form that was
 * already sent.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import type { LoginInfo } from "~/model/member/LoginInfo";
import { goLumoView } from "~/provider/member/goLumoView";
import { NoticePage } from "~/ui/NoticePage";
import { navigator } from "~/ui/navigator/Navigator";

/** Ends the registration of a card's holder, right above the home shell. */
export function openFinish(loginInfo: LoginInfo): void {
  navigator.popUntil("/home");
  void navigator.pushView(<FinishCreateLumo loginInfo={loginInfo} />);
}

const FinishCreateLumo = observer(function FinishCreateLumo({ loginInfo }: { loginInfo: LoginInfo }) {
  const { cardChoice, from } = loginInfo;
  useEffect(
    () => appAnalytics.logAccountRegister(`finish_create_account_lumo${cardChoice === 1 ? "" : "_linkcard"}`),
    [cardChoice],
  );
  // Where the login began decides the way on: from "account" the stack ends as /home,
  // /account-setting, and otherwise goLumoView takes over. The pop has to come first, or the
  // notice would stay below the settings.
  const finish = () => {
    if (from !== "account") return void goLumoView();
    navigator.popUntil("/home");
    void navigator.push("/account-setting");
  };
  return (
    <NoticePage
      image="ui/finished-icon-card"
      width={120}
      title={text("lx_finish_create_lumo")}
      message={text("lx_create_lumo_succes")}
      button={text("lx_finish")}
      onPress={finish}
    />
  );
});
