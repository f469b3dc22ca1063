/** What the app asks the phone for. A service's kit brings its own. */
const permissions = [
  "INTERNET",
  "ACCESS_NETWORK_STATE",
  "ACCESS_COARSE_LOCATION",
  "ACCESS_FINE_LOCATION",
  "CAMERA",
  "USE_BIOMETRIC",
];

/** What a permission would have Google Play demand of every phone, and the app can do without. */
const spared = ["camera", "camera.autofocus", "location"];

const [begin, end] = ["<!-- npm run android writes these from the settings: -->", "<!-- until here -->"];

/**
 * Completes the manifest of an Android project. What else stands in it stays.
 * @param {string} manifest
 * @param {string[]} links the addresses whose links open the app: with a host of the web or a scheme of its own
 */
export function completeManifest(manifest, links) {
  const settings = {
    // The stored files of a signed-in phone would open the account on another one.
    "<application\\b": {
      allowBackup: "false",
      fullBackupContent: "false",
      dataExtractionRules: "@xml/data_extraction_rules",
    },
    '<activity\\b(?=[^>]*android:name="\\.MainActivity")': { screenOrientation: "userPortrait" },
  };
  let completed = manifest;
  for (const [tag, attributes] of Object.entries(settings)) {
    completed = completed.replace(new RegExp(`${tag}[^>]*`), found => withAttributes(found, attributes));
  }
  const lines = [
    ...permissions.map(name => `<uses-permission android:name="android.permission.${name}" />`),
    ...spared.map(
      name => `<uses-feature android:name="android.hardware.${name}" android:required="false" />`,
    ),
  ];
  for (const line of lines) {
    if (!completed.includes(line)) completed = completed.replace("</manifest>", `    ${line}\n</manifest>`);
  }
  return withLinks(completed, links);
}

/** @param {Record<string, string>} attributes */
function withAttributes(tag, attributes) {
  return Object.entries(attributes).reduce((tag, [name, value]) => {
    const known = new RegExp(`(?<=\\sandroid:${name}=")[^"]*`);
    if (known.test(tag)) return tag.replace(known, value);
    return tag.replace(/^<\w+/, `$&\n            android:${name}="${value}"`);
  }, tag);
}

/** @param {string[]} links */
function withLinks(manifest, links) {
  const earlier = new RegExp(`\\s*${begin}.*?${end}`, "s");
  const filters = [begin, ...links.map(describeFilter), end].join("\n\n            ");
  return manifest
    .replace(earlier, "")
    .replace(/(?<="\.MainActivity".*?)\s*<\/activity>/s, `\n\n            ${filters}\n\n        </activity>`);
}

/** Each has a filter of its own: Android would mix what stands in one. A host of the web must confirm the app. */
function describeFilter(link) {
  const { protocol, host, pathname } = new URL(link);
  const isWeb = protocol === "https:";
  const data = [`android:scheme="${protocol.slice(0, -1)}"`];
  if (host) data.push(`android:host="${host}"`);
  if (isWeb && pathname !== "/") data.push(`android:pathPrefix="${pathname}"`);
  return `<intent-filter${isWeb ? ' android:autoVerify="true"' : ""}>
                <action android:name="android.intent.action.VIEW" />
                <category android:name="android.intent.category.DEFAULT" />
                <category android:name="android.intent.category.BROWSABLE" />
                <data ${data.join(" ")} />
            </intent-filter>`;
}
