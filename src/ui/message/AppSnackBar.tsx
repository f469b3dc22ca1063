import { CircleCheck } from "lucide-react";
import type { ReactNode } from "react";
import { text } from "~/locale/AppTranslations";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { type Message, messageList } from "./messageList";

interface Flash {
  duration?: number;
  /** A picture in the place of the icon. */
  leadingImage?: string;
  icon?: ReactNode;
}

/** Messages that need no answer. */
export const AppSnackBar = {
  /** Without words the shopper has been told already. */
  showFlushbar(message: string, options: Omit<Message, "text" | "icon" | "isAlert"> = {}) {
    if (message) messageList.show({ text: message, ...options });
  },

  /** The text of a key, with a picture or an icon. */
  showSimpleTopFlash(key: string, { duration, leadingImage, icon = <CircleCheck /> }: Flash = {}) {
    const picture = leadingImage && <CustomNetworkImage image={leadingImage} width={40} height={40} />;
    messageList.show({ text: text(key), icon: picture || icon, duration });
  },

  /** Says that something went well. */
  showHighlightTopMessage(message: string) {
    messageList.show({ text: message, icon: <CircleCheck /> });
  },

  /** For what makes all that was said out of date. */
  closeAll() {
    messageList.closeAll();
  },
};
