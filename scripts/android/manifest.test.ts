/*
 * Checks that completeManifest writes the link filters and attributes into a fresh manifest, and
 * that running it again replaces its own part while keeping other edits.
 */
import { expect, test } from "vitest";
import { completeManifest } from "./manifest.mjs";

/**
 * Another activity stands before MainActivity, so that a change to the wrong one shows.
 */
const made = `<manifest xmlns:android="http://schemas.android.com/apk/res/android">
    <application
        android:allowBackup="true"
        android:label="@string/app_name">
        <activity android:name=".OfAKit" android:exported="false"></activity>
        <activity
            android:name=".MainActivity"
            android:exported="true">
            <intent-filter>
                <action android:name="android.intent.action.MAIN" />
            </intent-filter>
        </activity>
    </application>
</manifest>
`;

/** What each filter for links takes: whether its host must confirm it, and which addresses. */
function linksIn(manifest: string): string[] {
  // Only filters with the VIEW action are for links, which leaves out the launcher's MAIN filter.
  const filters = manifest.split("<intent-filter").filter(it => it.includes("action.VIEW"));
  return filters.map(it =>
    `${it.includes("autoVerify") ? "confirmed" : "free"} ${it.match(/<data (.*) \/>/)?.[1]}`.replaceAll(
      "android:",
      "",
    ),
  );
}

test("the links of the settings open the app, whose stored files stay on the phone", () => {
  const first = completeManifest(made, ["https://go.test/", "https://pay.test/back", "zu:"]);
  expect(linksIn(first)).toEqual([
    'confirmed scheme="https" host="go.test"',
    'confirmed scheme="https" host="pay.test" pathPrefix="/back"',
    'free scheme="zu"',
  ]);
  expect(first).toMatch(/<application\s[^>]*allowBackup="false"/);
  expect(first).toContain('<activity android:name=".OfAKit" android:exported="false"></activity>');
  // The orientation must land in MainActivity, which comes after the kit's activity.
  expect(first.indexOf("screenOrientation")).toBeGreaterThan(first.indexOf(".OfAKit"));

  // Stands for an edit made by hand, which the second run must keep.
  const kept = first.replace("@string/app_name", "Kept");
  const second = completeManifest(kept, ["zu-pay://back"]);
  // The three earlier links are gone: new filters replace the old ones.
  expect(linksIn(second)).toEqual(['free scheme="zu-pay" host="back"']);
  // With the same links a further run changes nothing, not even white space.
  expect(completeManifest(second, ["zu-pay://back"])).toBe(second);
  expect(second).toContain('"Kept"');
});
