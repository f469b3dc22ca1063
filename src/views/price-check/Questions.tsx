import { ChevronDown } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { ApiResponse } from "~/core/ApiResponse";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { useLoaded } from "~/ui/Loaded";
import styles from "./Questions.module.css";

interface Props {
  title: string;
  /** The name of the file, which there is in each language. */
  file: string;
  onToggle: () => void;
}

/** Questions with their answers, or steps without any, under a title that opens them. */
export const Questions = observer(function Questions({ title, file, onToggle }: Props) {
  const latest = useRef(file);
  const [response] = useState(() => new ApiResponse(() => loadEntries(latest.current), ["language"]));
  // What is being read stays until the other file is there.
  useEffect(() => {
    latest.current = file;
    void response.load();
  }, [response, file]);
  // Without them the section stays empty.
  const entries = useLoaded(response) ?? [];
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
});

async function loadEntries(name: string) {
  const file = await fetch(`/assets/locale/${GlobalConfig.languageCode}/${name}.json`);
  return JsonReader.parse(await file.text()).list("data", entry => ({
    question: entry.text("question", ""),
    answer: entry.text("answer", ""),
  }));
}
