import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { NoticePage } from "~/ui/NoticePage";
import { navigator } from "~/ui/navigator/Navigator";

/** Tells who signs in with the phone number of a removed account that it is gone. */
export const AccountRemoveSuccess = observer(function AccountRemoveSuccess() {
  return (
    <NoticePage
      bar={text("acc_delete_account")}
      image="account/check_circle"
      width={250}
      title={text("acc_delete_account_success_title_1")}
      message={text("acc_delete_account_success_title_2")}
      button={text("done")}
      onPress={() => navigator.popUntil("/home")}
    />
  );
});
