/*
 * Shows a picture from the remote configuration that can be dragged about, with a cross beside it.
 * The two buttons are siblings and not nested, so a tap on the cross doesn't open the offer too.
 */
import { X } from "lucide-react";
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { Draggable } from "~/ui/Draggable";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { ProcessNavigation } from "../navigation/ProcessNavigation";
import styles from "./FloatingButton.module.css";

/** The offer that floats over the home tab until the shopper puts it away. */
export const FloatingButton = observer(function FloatingButton() {
  // That the offer was put away is kept in the provider, so it stays away when this component is
  // mounted anew.
  const navigation = read(NavigationProvider);
  const config = GlobalConfig.appInfo?.floatingButton;
  // Without a configuration `config` is undefined and nothing is drawn, which also lets the next
  // line take it apart.
  if (!config?.visible || navigation.isFloatingButtonClosed) return null;
  const { image, width, height, linkTo, linkToValue, extraValue } = config;
  return (
    <Draggable className={styles.place}>
      <button
        type="button"
        aria-label={text("floating_offer")}
        onClick={() => ProcessNavigation.onHandleAction(linkTo, linkToValue, { extraValue })}
      >
        <CustomNetworkImage image={image} width={width} height={height} />
      </button>
      <button
        type="button"
        className={styles.close}
        aria-label={text("close")}
        onClick={() => navigation.closeFloatingButton()}
      >
        <X size={15} />
      </button>
    </Draggable>
  );
});
