/*
 * Draws a tab for each scheme, with the `type` of the look deciding how. Types 1 to 3 give a
 * filled bar in the look's colours, with picture and name, name, or picture on the tabs. Another
 * type, such as 0, gives the line bar with names and without colours.
 */
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { hex2Color } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import type { Scheme, SchemeTabs } from "~/model/product/Scheme";
import { nameOf } from "~/model/start/appInfoParts";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { TabBar } from "~/ui/tabs/TabBar";
import styles from "./SchemeTabBar.module.css";

interface Props {
  schemes: Scheme[];
  look: SchemeTabs;
}

const PICTURE_AND_NAME = 1;
const NAME = 2;
/**
 * Without a name beside it, the picture carries the name as its alt text. With type 1 the alt
 * stays empty, or a screen reader would say the name twice.
 */
const PICTURE = 3;

/** Whether the tabs have colours of their own. */
export const areFilled = ({ type }: SchemeTabs) => [PICTURE_AND_NAME, NAME, PICTURE].includes(type);

/** The tabs of a campaign, in its colours or as the plain bar of the app. */
export const SchemeTabBar = observer(function SchemeTabBar({ schemes, look }: Props) {
  const { type, selectedColour, colour } = look;
  // The line bar logs its taps by index, so the tabs must keep the order of `schemes`.
  const isFilled = areFilled(look);
  return (
    <TabBar
      label={text("nav_category")}
      className={styles.bar}
      look={isFilled ? "filled" : "line"}
      selectedColour={isFilled ? hex2Color(selectedColour) : undefined}
      colour={isFilled ? colour : undefined}
      onTap={isFilled ? undefined : i => appAnalytics.logOrderOnlineViewCategory(nameOf(schemes[i]))}
      tabs={schemes.map(scheme => (
        <span key={scheme.id} className={styles.tab}>
          {(type === PICTURE_AND_NAME || type === PICTURE) && (
            <CustomNetworkImage
              image={scheme.icon}
              width={30}
              height={30}
              alt={type === PICTURE ? nameOf(scheme) : ""}
            />
          )}
          {type !== PICTURE && nameOf(scheme)}
        </span>
      ))}
    />
  );
});
