/*
 * Wraps ProductSlider for the products with a member price, with title, icon and the "view all"
 * target set here and the source left to the caller. The target comes from the configuration as an
 * action name, a value and an extra value, which ProcessNavigation carries out.
 */
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ECMProductProvider } from "~/provider/product/ECMProductProvider";
import { ListStore } from "~/provider/store/ListStore";
import { navigator } from "~/ui/navigator/Navigator";
import { ProcessNavigation } from "~/views/navigation/ProcessNavigation";
import { ProductSlider } from "./ProductSlider";

/** What members pay less for, where the remote configuration shows it and the store sells online. */
export const MemberPriceSlider = observer(function MemberPriceSlider({ source }: { source: string }) {
  const zone = GlobalConfig.appInfo?.memberPriceConfig;
  // A missing configuration counts as switched off. Past this line zone is known to exist, which
  // viewAll relies on.
  if (!zone?.enable || !read(ListStore).enableOrderOnline()) return null;
  const viewAll = () => {
    // Goes back to the home page first, so that the target opens from there and not on top of the
    // page that held the slider.
    navigator.popUntil("/home");
    void ProcessNavigation.onHandleAction(zone.linkTo, zone.value, { extraValue: zone.extraValue });
  };
  return (
    <ProductSlider
      title={text("product_member_price")}
      icon={<img src="/assets/images/ecommerce/member-price-icon.svg" width={25} height={25} alt="" />}
      of={read(ECMProductProvider).memberPriceProducts}
      source={source}
      onViewAll={viewAll}
    />
  );
});
