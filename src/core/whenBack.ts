import { reaction } from "mobx";
import { Absences } from "./Absences";
import { ConnectivityService } from "./ConnectivityService";
import { read } from "./read";

/**
 * Runs a task each time when the shopper is back in the app, or the connection. What else must be there again is told by
 * `isBack`. Returns how to stop that.
 */
export function whenBack(task: () => unknown, isBack = () => true): () => void {
  return reaction(
    () => !read(ConnectivityService).isOffline && isBack() && read(Absences).count + 1,
    count => count && task(),
  );
}
