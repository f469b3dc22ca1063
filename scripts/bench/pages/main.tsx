/*
 * Starts the app and lets a button push a bare page.
 */
import "~/main";
import { navigator } from "~/ui/navigator/Navigator";

const button = document.getElementById("open-empty");
button?.addEventListener("click", () => navigator.pushView(<h1>Empty</h1>));
