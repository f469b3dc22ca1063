import type { ReactNode } from "react";
import { asMember } from "~/ui/asMember";
import { navigator } from "~/ui/navigator/Navigator";
import type { PlainPage } from "~/views/pages";
import { authenticationRouteList } from "../authenticationRouteList";
import { ListItemCommon } from "./ListItemCommon";

interface Props {
  icon: ReactNode;
  titleKey: string;
  page: PlainPage;
  /** Lets a guest get to every page: one that is for members asks for the sign-in itself. */
  isForAll?: boolean;
}

/** A row that leads to a page. For some a guest signs in first. */
export function ListItemNavigation({ icon, titleKey, page, isForAll }: Props) {
  const open = () => navigator.push(page);
  const isForMembers = !isForAll && authenticationRouteList.includes(page.replaceAll("/", ""));
  return (
    <ListItemCommon
      icon={icon}
      titleKey={titleKey}
      onPress={() => (isForMembers ? asMember(open) : open())}
    />
  );
}
