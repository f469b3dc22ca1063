import { ChevronDown } from "lucide-react";
import { useEffect, useState } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import styles from "./Questions.module.css";

interface Props {
  title: string;
  /** The name of the file, which there is in each language. */
  file: string;
  onToggle: () => void;
}

interface QuestionAnswer {
  question: string;
  answer: string;
}

/** Questions with their answers, or steps without any, under a title that opens them. */
export function Questions({ title, file, onToggle }: Props) {
  const [entries, setEntries] = useState<QuestionAnswer[]>([]);
  const { languageCode } = GlobalConfig;
  useEffect(() => {
    let isCurrent = true;
    void load(`/assets/locale/${languageCode}/${file}.json`).then(
      loaded => isCurrent && setEntries(loaded),
      // Without them the section stays empty.
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [languageCode, file]);
  return (
    <details
      className={styles.section}
      onToggle={({ currentTarget }) => {
        onToggle();
        currentTarget.scrollIntoView({ behavior: "smooth", block: "nearest" });
      }}
    >
      <summary>
        {title}
        <ChevronDown size={20} />
      </summary>
      <ul>
        {entries.map(({ question, answer }) => (
          <li key={question}>
            <p className={answer ? styles.question : undefined}>{question}</p>
            {answer && <p>{answer}</p>}
          </li>
        ))}
      </ul>
    </details>
  );
}

async function load(address: string): Promise<QuestionAnswer[]> {
  const json = JsonReader.parse(await (await fetch(address)).text());
  return json.list("data", entry => ({
    question: entry.text("question", ""),
    answer: entry.text("answer", ""),
  }));
}
