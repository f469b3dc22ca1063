import { oncePerRun } from "~/core/read";

/** The member's user name after a sign-in, where none is stored. */
export const lastUsername = oncePerRun(() => ({ name: "" }));
