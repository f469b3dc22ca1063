import { observable, runInAction, when } from "mobx";
import { inThisRun, oncePerRun, read } from "~/core/read";
import { wait } from "~/core/wait";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { navigator } from "~/ui/navigator/Navigator";

/** Whether something has popped up by itself in this visit to the home tab. */
const hasPoppedUp = oncePerRun(() => observable.box(false));

const isVisiting = () =>
  navigator.pageName === "/home" && read(NavigationProvider).tabIndex === ViewIndex.Home;
const isFree = () => isVisiting() && navigator.stack.at(-1) === navigator.page && !hasPoppedUp().get();

/**
 * What pops up by itself covers nothing but the home tab, and comes one in a visit. Resolves when the shopper has been
 * there for a second.
 */
export async function shopperIsHome(): Promise<void> {
  do {
    await inThisRun(when(isFree));
    await inThisRun(wait(1000));
  } while (!isFree());
}

/** Asked by what pops up right before it does, since the shopper may have gone on in the meantime. */
export async function popUpAtHome(): Promise<void> {
  if (!isFree()) await shopperIsHome();
  const poppedUp = hasPoppedUp();
  runInAction(() => poppedUp.set(true));
  void when(
    () => !isVisiting(),
    () => poppedUp.set(false),
  );
}
