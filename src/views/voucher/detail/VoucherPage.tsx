/*
 * Lays out the voucher page shared by LoyaltyVoucherDetailView and LoyaltyVoucherInfo: title bar,
 * scrolling content and a foot that stays out of the scrolling. What follows from the voucher
 * alone, such as picture, description and conditions, is drawn here; what depends on the situation
 * is passed in ready-made. So the page neither saves nor exchanges anything itself.
 */
import { CalendarRange, ChevronRight, Info } from "lucide-react";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { text } from "~/locale/AppTranslations";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { isOfProgramme, pictureOf } from "~/model/voucher/voucherFacts";
import { AppBar } from "~/ui/AppBar";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { ScrollView } from "~/ui/list/ScrollView";
import { PageFoot } from "~/ui/PageFoot";
import { VoucherChannelChip } from "../VoucherChannelChip";
import { showCondition } from "../VoucherCondition";
import { VoucherDescription } from "./VoucherDescription";
import styles from "./VoucherPage.module.css";

/**
 * LoyaltyVoucherInfo leaves out price, note and children; React draws nothing for them, nor for
 * the false that LoyaltyVoucherDetailView passes as the price of a free voucher.
 */
interface Props {
  voucher: VoucherLoyalty;
  /** What it costs. */
  price?: ReactNode;
  /** What must be known before all else. */
  note?: ReactNode;
  /** When it can be used. */
  period: string;
  /** What follows the conditions. */
  children?: ReactNode;
  /** The button. */
  foot: ReactNode;
}

/** All there is to know of a voucher, whether the member has it already or not. */
export const VoucherPage = observer(function VoucherPage(props: Props) {
  const { voucher, price, note, period, children, foot } = props;
  // An empty period drops its row, and an empty description its card. The children stand outside
  // the content box, so its styles don't wrap them, yet they scroll with it.
  return (
    <>
      <AppBar title={text("vc_voucher_detail")} />
      <ScrollView>
        <div className={isOfProgramme(voucher) ? styles.programme : styles.top}>
          <div className={styles.summary}>
            <div className={styles.picture}>
              <CustomNetworkImage image={pictureOf(voucher)} />
            </div>
            {voucher.partners && <p>{voucher.partners}</p>}
            <h2>{voucher.title}</h2>
            {price}
            <VoucherChannelChip voucher={voucher} />
          </div>
        </div>
        <div className={styles.content}>
          {note}
          {period && (
            <p className={styles.row}>
              <CalendarRange size={20} /> {period}
            </p>
          )}
          <VoucherDescription>{voucher.description}</VoucherDescription>
          <button type="button" className={styles.row} onClick={() => showCondition(voucher)}>
            <Info size={20} /> {text("use_condition")} <ChevronRight size={20} />
          </button>
        </div>
        {children}
      </ScrollView>
      <PageFoot>{foot}</PageFoot>
    </>
  );
});
