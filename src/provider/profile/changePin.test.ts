/*
 * Sets one fault on the change per case: where just the answer is dropped, the new PIN proves
 * right and it counts as done, while a 500 stays lost.
 */
import { expect, test } from "vitest";
import { lost } from "~/core/Answer";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { changePin } from "./changePin";

test.each([
  ["got lost", { drop: "answer" as const }, { data: true }],
  ["failed", { status: 500 }, lost()],
])("a change of the PIN that %s is told as it ended", async (_, fault, answer) => {
  await startApp({ member: "0912345678" });
  await sandbox.fail({ path: "/api/loyalty/user-profile/change-pin", ...fault });
  expect(await changePin("258013", "704816")).toEqual(answer);
});
