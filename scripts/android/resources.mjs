import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";

const places = ["root", "file", "database", "sharedpref", "external"];
const nothing = [...places, ...places.slice(0, 4).map(name => `device_${name}`)]
  .map(domain => `        <exclude domain="${domain}" path="." />`)
  .join("\n");

/** Keeps what the app stores out of the phone's backups, and out of what a new phone takes over from the old one. */
const extractionRules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
    <cloud-backup>
${nothing}
    </cloud-backup>
    <device-transfer>
${nothing}
    </device-transfer>
</data-extraction-rules>
`;

/** What the themes of the project say, so that the phone shows the app's colour until the app draws. */
const themes = {
  "AppTheme.NoActionBar": { "android:windowBackground": "@color/ic_launcher_background" },
  "AppTheme.NoActionBarLaunch": {
    windowSplashScreenBackground: "@color/ic_launcher_background",
    windowSplashScreenAnimatedIcon: "@drawable/splash_icon",
  },
};

/** Completes the resources of an Android project. What else stands in its themes stays. */
export function completeResources(folder) {
  mkdirSync(join(folder, "xml"), { recursive: true });
  writeFileSync(join(folder, "xml/data_extraction_rules.xml"), extractionRules);
  const styles = join(folder, "values/styles.xml");
  writeFileSync(styles, completeThemes(readFileSync(styles, "utf8")));
}

function completeThemes(styles) {
  // Before Android 12 it would cover the splash, and from then on come into its icon.
  const bare = styles.replace(/\s*<item name="android:background">@drawable\/splash<\/item>/, "");
  return Object.entries(themes).reduce((styles, [theme, items]) => {
    const body = new RegExp(`(?<=<style name="${theme}"[^>]*>).*?(?=</style>)`, "s");
    return styles.replace(body, found => withItems(found, items));
  }, bare);
}

/** @param {Record<string, string>} items */
function withItems(theme, items) {
  return Object.entries(items).reduce((theme, [name, value]) => {
    const known = new RegExp(`(?<=<item name="${name}">)[^<]*`);
    if (known.test(theme)) return theme.replace(known, value);
    return `${theme.trimEnd()}\n        <item name="${name}">${value}</item>\n    `;
  }, theme);
}
