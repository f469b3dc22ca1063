import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { AppBar } from "~/ui/AppBar";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./MissingPage.module.css";

/** Stands in for a page that is still to come, and says which one. */
export const MissingPage = observer(function MissingPage({ name }: { name: string }) {
  return (
    <>
      <AppBar title={name} />
      <div className={styles.body}>
        <img src="/assets/images/ui/noitem.svg" width={120} alt="" />
        <p>{text("page_coming")}</p>
      </div>
    </>
  );
});

/** Opens it for a page that has no name in the route table. */
export function openMissingPage(name: string): void {
  void navigator.pushView(<MissingPage name={name} />);
}
