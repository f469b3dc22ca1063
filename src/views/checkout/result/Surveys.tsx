/*
 * Lists the surveys from the app's configuration, each with a button that opens its link in the
 * survey page; without appInfo nothing is drawn. The link is also the key, so it should differ
 * between surveys.
 */
import { ChevronRight } from "lucide-react";
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { LinkButton } from "~/ui/button/LinkButton";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./ResultPage.module.css";

/** What the chain asks of those who have just ordered. */
export const Surveys = observer(function Surveys() {
  return GlobalConfig.appInfo?.surveys.map(({ title, button, link }) => (
    <div key={link} className={styles.survey}>
      <p>{title}</p>
      <LinkButton onPress={() => navigator.push("/survey", { url: link, title })}>
        {button} <ChevronRight size={16} />
      </LinkButton>
    </div>
  ));
});
