import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { appRequestLogin } from "~/ui/dialog/appRequestLogin";

/**
 * Gifts are for members: a guest is asked to sign in before the product that brings them, and then goes on with it on
 * the same page.
 */
export function isGiftAllowed({ gift }: ECMProduct, goOn?: () => void): boolean {
  if (!gift || GlobalConfig.isLogin) return true;
  void appRequestLogin(text("gift_request_login_add_to_cart"), goOn);
  return false;
}
