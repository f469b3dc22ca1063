import { ChevronRight } from "lucide-react";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { text } from "~/locale/AppTranslations";
import { asMember } from "~/ui/asMember";
import { navigator } from "~/ui/navigator/Navigator";
import type { PlainPage } from "~/views/pages";
import { authenticationRouteList } from "../authenticationRouteList";
import styles from "./ListItemNavigation.module.css";

interface Props {
  icon: ReactNode;
  titleKey: string;
  page: PlainPage;
}

/** A row that leads to a page. For some a guest signs in first. */
export const ListItemNavigation = observer(function ListItemNavigation({ icon, titleKey, page }: Props) {
  const open = () => navigator.push(page);
  const isForMembers = authenticationRouteList.includes(page.replaceAll("/", ""));
  return (
    <button type="button" className={styles.row} onClick={() => (isForMembers ? asMember(open) : open())}>
      {icon}
      <span>{text(titleKey)}</span>
      <ChevronRight size={20} />
    </button>
  );
});
