import { text } from "~/locale/AppTranslations";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { AppBar } from "~/ui/AppBar";
import { VoucherProducts } from "./VoucherProducts";

/** All products for which a voucher can be used. */
export function LoyatyVoucherProductListingView({ voucher }: { voucher: VoucherLoyalty }) {
  return (
    <>
      <AppBar title={text("apply_products")} />
      <VoucherProducts voucher={voucher} />
    </>
  );
}
