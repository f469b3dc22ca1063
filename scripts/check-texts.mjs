// Every translation key that the app names must have its text in both languages.
import { languages, readTexts } from "./localePlugin.mjs";
import { readSources } from "./sources.mjs";
import { keysOf } from "./textKeys.mjs";

const texts = languages.map(language => ({ language, known: readTexts(language) }));
const sources = readSources("src").filter(({ path }) => !/\.test\.tsx?$/.test(path));
const faults = sources.flatMap(source => keysOf(source).flatMap(key => judge(source, key)));
if (faults.length > 0) {
  console.error(faults.join("\n"));
  // Lets the printed faults get out before the process ends as failed.
  process.exitCode = 1;
}

function judge({ place }, { value, start }) {
  // Asks for own properties, so that a key such as "toString" doesn't pass as a text. A key
  // without faults gives an empty list, which flatMap drops.
  const missing = texts.filter(({ known }) => !Object.hasOwn(known, value)).map(({ language }) => language);
  return missing.length > 0 ? [`${place(start)}: "${value}" has no text in ${missing.join(" and ")}`] : [];
}
