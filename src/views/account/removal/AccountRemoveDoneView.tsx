import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { NoticePage } from "~/ui/NoticePage";
import { navigator } from "~/ui/navigator/Navigator";

/** The member has just removed the account, and can only sign in anew. */
export const AccountRemoveDoneView = observer(function AccountRemoveDoneView() {
  return (
    <NoticePage
      image="account/check_circle"
      width={250}
      title={text("account_deleted")}
      message={text("account_deleted_description")}
      button={text("return_login")}
      onPress={() => navigator.replaceAll("/sign_in")}
    />
  );
});
