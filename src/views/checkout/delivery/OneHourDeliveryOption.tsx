/*
 * Shows one line about instant delivery: the time window, or the first reason found against it.
 * What the back end says of the service comes from ECMTimeProvider, the distance from
 * DistanceFeeProvider and the sum from the cart. The checks go from missing data to the back end's
 * own refusal, and then to the limits on distance and sum.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { formatWindow } from "~/locale/formatTime";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { DistanceFeeProvider } from "~/provider/checkout/DistanceFeeProvider";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { getTimeShippingByDistance } from "~/provider/store/getTimeShippingByDistance";
import { LinkButton } from "~/ui/button/LinkButton";
import { useLoaded } from "~/ui/Loaded";
import { Placeholder } from "~/ui/Placeholder";
import { StatusBox } from "../fee/StatusBox";
import { instantError } from "./instantError";

/** When an order would come within the hour, or why it can't. */
export const OneHourDeliveryOption = observer(function OneHourDeliveryOption() {
  const { hourDeliveryInf, hasInstantOnlyProduct } = read(ECMTimeProvider);
  const { distance, status } = read(DistanceFeeProvider);
  const delivery = useLoaded(hourDeliveryInf);
  // Comes before the checks for missing data, which would otherwise show a placeholder with no way
  // to try again.
  if (hourDeliveryInf.status === "error") {
    return (
      <StatusBox state="bad">
        <LinkButton onPress={() => hourDeliveryInf.load()}>{text("hour_delivery_load_failed")}</LinkButton>
      </StatusBox>
    );
  }
  // Without an address, or an answer about it, there is nothing to wait for.
  if ((!status || status === "error") && delivery) return null;
  if (!delivery || distance === undefined) return <Placeholder rows={1} />;
  // Without it, who has such a product finds no way at all, and must know why.
  const only = hasInstantOnlyProduct && instantError("error_items_has_1_hour_delivery");
  const refuse = (key: string): ReactNode => (
    <StatusBox state="bad">
      {instantError(key)} {only}
    </StatusBox>
  );
  if (delivery.status === 0) return refuse(delivery.error);
  const { maxDistance = 0, totalMoneyApply = 0 } = delivery.terms ?? {};
  // The limit is in kilometres and the distance in metres: with a limit of 3, 2999 passes and 3000
  // is refused. Without terms the limit is 0, which refuses every distance.
  if (distance >= maxDistance * 1000) return refuse("max_distance_hour_delivery_not_valid");
  // A total equal to the minimum is enough: with 100000 asked, 99999 is refused and 100000 passes.
  if (read(ECMProvider).productsTotal < totalMoneyApply) return refuse("total_amount_order_not_valid");
  return (
    <StatusBox state="good">
      {text("e_estimate_time")}: {windowOf(distance)}
    </StatusBox>
  );
});

const windowOf = (distance: number) => formatWindow(getTimeShippingByDistance(distance), ` ${text("date")} `);
