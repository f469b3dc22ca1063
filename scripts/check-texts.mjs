// Every translation key that the app names must have its text in both languages. A key is named where it is looked up,
// and by whatever is called `…Key`, such as the prop in <Dialog titleKey="confirm" />.
import { Visitor } from "vite";
import { languages, readTexts } from "./localePlugin.mjs";
import { readSources } from "./sources.mjs";

const lookUps = ["text", "textFormat", "AppSnackBar.showSimpleTopFlash", "coming", "openMissingPage"];

const texts = languages.map(language => ({ language, known: readTexts(language) }));
const sources = readSources("src").filter(({ path }) => !/\.test\.tsx?$/.test(path));
const faults = sources.flatMap(source => keysOf(source).flatMap(key => judge(source, key)));
if (faults.length > 0) {
  console.error(faults.join("\n"));
  process.exitCode = 1;
}

function judge({ place }, { value, start }) {
  const missing = texts.filter(({ known }) => !Object.hasOwn(known, value)).map(({ language }) => language);
  return missing.length > 0 ? [`${place(start)}: "${value}" has no text in ${missing.join(" and ")}`] : [];
}

function keysOf({ text, program }) {
  const found = [];
  new Visitor({
    CallExpression({ callee, arguments: [key] }) {
      if (lookUps.includes(text.slice(callee.start, callee.end))) found.push(...literals(key));
    },
    JSXAttribute({ name, value }) {
      if (/Key$/.test(name.name)) found.push(...literals(value));
    },
    Property({ key, value }) {
      if (/Key$/.test(key.name)) found.push(...literals(value));
    },
  }).visit(program);
  return found;
}

/** The texts that an expression can stand for, as far as they are written out. */
function literals(node) {
  if (node?.type === "Literal" && typeof node.value === "string") return [node];
  if (node?.type === "JSXExpressionContainer") return literals(node.expression);
  if (node?.type === "ConditionalExpression") return [node.consequent, node.alternate].flatMap(literals);
  return [];
}
