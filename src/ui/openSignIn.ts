import { navigator } from "./navigator/Navigator";

/** Takes a guest to the sign-in. Who is there already stays. */
export function openSignIn(): void {
  if (navigator.pageName !== "/sign_in") void navigator.push("/sign_in");
}
