/** Whether the app's host serves another release than the one that runs. */
export async function hasNewRelease(): Promise<boolean> {
  const main = document.querySelector("script[type=module]")?.getAttribute("src");
  try {
    const answer = await fetch("/", { cache: "no-store" });
    return answer.ok && !(await answer.text()).includes(`${main}`);
  } catch {
    return false;
  }
}
