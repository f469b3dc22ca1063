import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { AppBar } from "~/ui/AppBar";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./MissingPage.module.css";

/** Stands in for a page that is still to come, under its own title. */
export const MissingPage = observer(function MissingPage({ titleKey }: { titleKey: string }) {
  return (
    <>
      <AppBar title={text(titleKey)} />
      <div className={styles.body}>
        <img src="/assets/images/ui/noitem.svg" width={120} alt="" />
        <p>{text("page_coming")}</p>
      </div>
    </>
  );
});

/** Opens it for a page that has no name in the route table. */
export function openMissingPage(titleKey: string): void {
  void navigator.pushView(<MissingPage titleKey={titleKey} />);
}
