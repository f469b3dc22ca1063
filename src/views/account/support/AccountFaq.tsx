/*
 * Loads the questions from a JSON file of the app and shows them in groups, each question folding
 * out to its answer. The page makes one request, Loaded passes its groups on, and Question and
 * Extension draw the parts below. An extension is an extra under an answer: a button to another
 * page, a link out of the app, a picture or plain words.
 */
import { ChevronDown } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ApiResponse } from "~/core/ApiResponse";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { text } from "~/locale/AppTranslations";
import { type ExtensionsFAQ, type FAQGroup, type QuestionFAQ, readFAQGroup } from "~/model/account/FAQGroup";
import { openOutside } from "~/platform/app";
import { AppBar } from "~/ui/AppBar";
import { LinkButton } from "~/ui/button/LinkButton";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { Loaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import { navigator } from "~/ui/navigator/Navigator";
import { ServerHtml } from "~/ui/ServerHtml";
import { ServerWords } from "~/ui/ServerWords";
import { NotificationIcon } from "~/views/notification/NotificationIcon";
import type { PageName } from "~/views/pages";
import styles from "./AccountFaq.module.css";

/** What shoppers ask often. It comes with the app, in each language. */
export const AccountFaq = observer(function AccountFaq() {
  // Kept in state so that a new render shows the loaded groups and doesn't fetch the file again.
  const [groups] = useState(() => new ApiResponse(loadGroups));
  return (
    <>
      <AppBar title={text("acc_setting_faq_title")} actions={<NotificationIcon />} />
      <ScrollView>
        <Loaded of={groups}>
          {all =>
            all.map(({ title, questions }) => (
              <section key={title} className={styles.group}>
                <h2>{title}</h2>
                {questions.map(question => (
                  <Question key={question.question} {...question} />
                ))}
              </section>
            ))
          }
        </Loaded>
      </ScrollView>
    </>
  );
});

/**
 * The question and the answer pass through text, while the titles of groups and extensions are
 * shown as the file has them. The details element keeps track of what is folded out, so no state
 * is needed here.
 */
function Question({ question, answer, extensions }: QuestionFAQ) {
  return (
    <details className={styles.question}>
      <summary>
        <ServerWords>{text(question)}</ServerWords>
        <ChevronDown size={20} />
      </summary>
      <ServerHtml className={styles.answer} html={text(answer)} />
      {extensions.map(extension => (
        <Extension key={extension.title} {...extension} />
      ))}
    </details>
  );
}

/**
 * The type decides what becomes of the url: a page's name for a button, an address to open for a
 * link, the source of the picture for an image.
 */
function Extension({ type, title, url }: ExtensionsFAQ) {
  switch (type) {
    case "button":
      return (
        <PrimaryButton isPale onPress={() => openInstead(url)}>
          {title}
        </PrimaryButton>
      );
    case "link":
      return <LinkButton onPress={() => openOutside(url)}>{title}</LinkButton>;
    case "image":
      return <CustomNetworkImage image={url} height="auto" alt={title} />;
    // A type that isn't known here still shows its title, without anything to press.
    default:
      return <p>{title}</p>;
  }
}

/** Opens a page in the place of this one. The home shell is there already, below. */
function openInstead(name: string): void {
  // Replacing this page with the home shell would put a second one on top of the first, so the
  // pages above it are closed instead.
  if (name === "home") navigator.popUntil("/home");
  else void navigator.replace(`/${name}` as PageName, {} as never);
}

/**
 * The language at the time of the call picks the file: "vi" loads FAQ_vi.json. A language the app
 * offers therefore needs a file of its own under that name.
 */
async function loadGroups(): Promise<FAQGroup[]> {
  const file = await fetch(`/assets/faq/FAQ_${GlobalConfig.languageCode}.json`);
  return JsonReader.parse(await file.text()).list("data", readFAQGroup);
}
