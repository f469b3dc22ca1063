import { ChevronRight } from "lucide-react";
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { LinkButton } from "./LinkButton";

/** Leads from the first few of a list to all of them. */
export const ButtonViewAll = observer(function ButtonViewAll({ onPress }: { onPress: () => unknown }) {
  return (
    <LinkButton onPress={onPress}>
      {text("view_all")}
      <ChevronRight size={16} />
    </LinkButton>
  );
});
