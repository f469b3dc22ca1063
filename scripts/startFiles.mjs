import { existsSync, readFileSync } from "node:fs";
import { resolve } from "node:path";

const root = resolve(import.meta.dirname, "..");

/**
 * What a start needs, by file. After the start itself comes the sign-in for a new shopper, and for all others home with
 * what is known of them, then the shop's part of it.
 */
const files = {
  start: ["index.html"],
  "sign-in": ["src/views/sign-in/SignInView.tsx"],
  home: ["src/views/home/HomePage.tsx", "src/provider/start/syncMember.ts"],
  shop: [
    "src/views/voucher/VoucherAndPoint.tsx",
    "src/views/voucher/slide/VoucherSlide.tsx",
    "src/views/home/HomeSections.tsx",
  ],
};

/** The large packages of every start are a file of their own, which is compiled beside the app's. */
const packages = {
  name: "packages",
  test: /node_modules\/(react|react-dom|scheduler|mobx|mobx-react-lite|@capacitor\/core)\//,
  priority: 10,
};

/**
 * Builds a start into as few files as it can do with: every file more costs time. What two of them need comes with the
 * start, so that home never brings the sign-in's code, nor the other way round. Other packages go where they are first
 * needed.
 * @returns {import("rolldown").CodeSplittingGroup[]}
 */
export function startFiles() {
  const names = Object.keys(files);
  for (const file of Object.values(files).flat())
    if (!existsSync(`${root}/${file}`)) throw new Error(`${file} is missing`);
  /** @type {Record<string, Set<string>>} */
  const parts = {};
  const fileOf = (id, context) => {
    const users = names.filter(name => {
      parts[name] ??= reach(files[name], context);
      return parts[name].has(id);
    });
    // The shop's part never comes without home.
    if (users.join() === "home,shop") return "home";
    return users.length > 1 ? "start" : users[0];
  };
  const groups = names.map((name, i) => ({
    name: (id, context) => (fileOf(id, context) === name ? name : null),
    debugName: name,
    priority: names.length - i,
  }));
  return [packages, ...groups];
}

/**
 * Without its first script or its styles there is no app: the page is loaded once more, and is red until then. It runs
 * in the page. What stays away is asked for less and less often, up to once a minute, and when the connection is back.
 */
function startAgain() {
  const { style } = document.documentElement;
  // Several files may fail at once.
  if (style.visibility) return;
  style.cssText = "visibility:hidden;background:#ed1c24";
  const [time, last] = (sessionStorage.getItem("start_again") ?? "0 0").split(" ").map(Number);
  const pause = Date.now() - time < 120_000 ? Math.min(2 * last, 60_000) : 1000;
  sessionStorage.setItem("start_again", `${Date.now()} ${pause}`);
  setTimeout(() => location.reload(), pause);
  addEventListener("online", () => location.reload());
}

/**
 * Lets the browser compile a start's own files once, and have home's with its styles and the fonts while the first one
 * runs: texts that wait for their font are laid out twice. The splash's picture is part of the page. A start that can't
 * have the first ones begins again.
 */
export const quickStart = {
  name: "quick-start",
  apply: "build",
  enforce: "post",
  generateBundle: {
    order: "post",
    handler(_, bundle) {
      for (const file of Object.values(bundle)) {
        if (file.name === packages.name || file.name in files || file.isEntry)
          file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
      }
    },
  },
  transformIndexHtml: {
    order: "post",
    handler(html, { bundle = {} }) {
      const home = Object.values(bundle).find(({ name }) => name === "home");
      if (!home) return html;
      // Home loads again what it finds no link to: one that failed must not stay.
      const linkTo = (rel, file, more) => ({
        tag: "link",
        attrs: { rel, href: `/${file}`, onerror: "this.remove()", ...more },
        injectTo: "head",
      });
      const fonts = Object.keys(bundle).filter(file => file.endsWith(".woff2"));
      const splash = readFileSync(`${root}/public/assets/images/splash/icon.svg`, "utf8").trim();
      return {
        html: html
          .replaceAll(" crossorigin ", ` crossorigin onerror="startAgain()" `)
          .replace(/<img .*?(style=".*?").*?>/, (_, style) => splash.replace("<svg", `<svg ${style}`)),
        tags: [
          { tag: "script", children: `${startAgain}`, injectTo: "head-prepend" },
          linkTo("modulepreload", home.fileName),
          ...[...home.viteMetadata.importedCss].map(file => linkTo("stylesheet", file)),
          ...fonts.map(file => linkTo("preload", file, { as: "font", crossorigin: "" })),
        ],
      };
    },
  },
};

/** Some sources, and all others that they import but for what they load later. */
function reach(sources, context) {
  const found = new Set(sources.map(source => `${root}/${source}`));
  for (const module of found) {
    const { importedIds = [] } = context.getModuleInfo(module) ?? {};
    for (const id of importedIds) if (id.startsWith(`${root}/src/`)) found.add(id);
  }
  return found;
}
