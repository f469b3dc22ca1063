import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { DeliveryType } from "~/model/checkout/BookingTimes";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { AddressProvider } from "~/provider/address/AddressProvider";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { DistanceFeeProvider } from "~/provider/checkout/DistanceFeeProvider";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { OrderPrices } from "~/provider/checkout/OrderPrices";
import { ask } from "~/ui/dialog/ask";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { dialogIcons } from "~/ui/dialog/customGeneralDialog";
import { AppSnackBar } from "~/ui/message/AppSnackBar";

/** The ways of delivery as vouchers name them. */
const CODES: Record<string, number> = {
  NVSTGH: DeliveryType.standard,
  NHTST: DeliveryType.pickUp,
  GH1H: DeliveryType.instant,
};

/** Whether there is anything to deliver, to an address within reach. The member is told why not. */
export async function canBeDelivered(): Promise<boolean> {
  const [cart, way] = [read(ECMProvider), read(DistanceFeeProvider)];
  if (way.fee === undefined) {
    await behindLoading(async () => {
      await read(AddressProvider).listAddress.get();
      // The fee depends on what is in the cart.
      await cart.settled();
      await way.getDistanceFee();
    });
  }
  const isEmpty = cart.cartProducts.length === 0;
  const isTooFar =
    way.answer?.isInReach === false && !read(ECMTimeProvider).isPickupAtStore && feeOfWay() === undefined;
  if (isEmpty || isTooFar)
    AppSnackBar.showFlushbar(text(isEmpty ? "voucher_needs_products" : "warning_exceed_distance"));
  return !isEmpty && !isTooFar;
}

/** Whether a delivery voucher fits the way in which the order comes. The member is told why not. */
export async function goWithDelivery({ deliveryList }: VoucherLoyalty): Promise<boolean> {
  const time = read(ECMTimeProvider);
  const type = time.selectedDeliveryProvider?.type;
  const isNamed = type === undefined || Object.values(CODES).includes(type);
  if (deliveryList.length > 0 && isNamed && !deliveryList.some(code => CODES[code] === type)) {
    await warningDialog(deliveryList, type !== undefined);
    return false;
  }
  if (time.isPickupAtStore) return true;
  const fee = feeOfWay();
  if (!fee)
    AppSnackBar.showFlushbar(text(fee === 0 ? "voucher_delivery_not_for_free_delivery" : whyUnknown()));
  return Boolean(fee);
}

const feeOfWay = () => read(OrderPrices).wayFee;

/** Without an address there is no way, and at times the back end doesn't tell what it costs. */
const whyUnknown = () =>
  read(AddressProvider).currentAddress ? "some_thing_wrong" : "please_choose_delivery_address";

async function warningDialog(codes: string[], isSelected: boolean): Promise<void> {
  const names = codes.filter(code => code in CODES).map(code => text(`e_delivery_type${CODES[code]}`));
  const message = (
    <>
      {!isSelected && <p>{text("no_delivery_method_selected")}</p>}
      <p>{text("invalid_delivery_method_selected")}</p>
      {names.map(name => (
        <p key={name}>- {name}</p>
      ))}
      <p>{text("please_choose_delivery_method")}</p>
    </>
  );
  const answers = { ok: text("k_personalize_got_it") };
  await ask({ icon: dialogIcons.warning, title: text("condition_apply_promotion"), message, answers });
}
