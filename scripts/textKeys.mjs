import { Visitor } from "vite";
import { importsOf, readSources } from "./sources.mjs";

const lookUps = ["text", "textFormat", "AppSnackBar.showSimpleTopFlash"];

/**
 * The translation keys that a source names: where it looks them up, and by whatever is called `…Key`, such as the prop
 * in <Dialog titleKey="confirm" />.
 */
export function keysOf({ text, program }) {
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
  if (node?.type === "AssignmentPattern") return literals(node.right);
  if (node?.type === "ConditionalExpression") return [node.consequent, node.alternate].flatMap(literals);
  return [];
}

/**
 * The keys that the first pages name, with all that comes along with them. What is loaded `withTexts`, and so every
 * other page, is no part of that.
 */
export function firstKeys() {
  const sources = new Map(readSources("src").map(source => [source.path.replace(/\.tsx?$/, ""), source]));
  const found = new Set();
  reach("src/main");
  return found;

  function reach(path) {
    const source = sources.get(path);
    if (!source) return;
    sources.delete(path);
    const waiting = waitingPartsOf(source);
    const isFirst = ({ start }) => !waiting.some(part => part.start < start && start < part.end);
    for (const { value } of keysOf(source).filter(isFirst)) found.add(value);
    for (const { target } of importsOf(source).filter(isFirst)) reach(target);
  }
}

/** What waits for all texts before it shows one. */
const waiting = ["withTexts", "lazyView", "coming"];

/** The parts of a source that wait so: calls of these functions, and the routes of all but the first pages. */
function waitingPartsOf({ text, program }) {
  const found = [];
  new Visitor({
    CallExpression(node) {
      if (waiting.includes(text.slice(node.callee.start, node.callee.end))) found.push(node);
    },
    ObjectExpression(node) {
      const names = node.properties.map(({ key }) => key?.name);
      if (names.includes("page") && !names.includes("isFirst")) found.push(node);
    },
  }).visit(program);
  return found;
}
