/*
 * Lists the offered payment types as radio rows and keeps the choice in ECMBankProvider, not in
 * local state, so the rows follow the provider. A tap goes through pick, which logs it, turns away
 * what the cart rules out, and otherwise stores the type. The type "vnpay" needs a second step,
 * the sheet of banks, and what came of that stands below its row.
 */
import { ChevronDown } from "lucide-react";
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { type PaymentType, paymentBy, paymentTypes } from "~/model/checkout/payments";
import { titleOf } from "~/model/start/appInfoParts";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ECMBankProvider } from "~/provider/checkout/ECMBankProvider";
import { OrderPrices } from "~/provider/checkout/OrderPrices";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { RadioRow } from "~/ui/RadioRow";
import { Section } from "~/ui/Section";
import { ServerWords } from "~/ui/ServerWords";
import { CheckOutFlowSlider } from "../CheckOutFlowSlider";
import { StatusBox } from "../fee/StatusBox";
import { chooseBank } from "./ListBankView";
import styles from "./OnePagePaymentMethods.module.css";

/** The ways to pay that the store takes. Where the points leave next to nothing, there is nothing to choose. */
export const OnePagePaymentMethods = observer(function OnePagePaymentMethods() {
  const bank = read(ECMBankProvider);
  const { isTooLittleLeft } = read(OrderPrices);
  // Filtering keeps the order of paymentTypes, so that list decides which row comes first.
  const offered = paymentTypes.filter(type => bank.isOffered(type));
  return (
    <Section id="checkout-payment" title={text("e_order_payment_choose")}>
      <div>
        {offered.map(type => {
          const { titleKey, picture, note } = paymentBy(type);
          // Stays empty while there is no appInfo, or where the type has no note; the row then
          // goes without that line.
          const words = GlobalConfig.appInfo && note?.(GlobalConfig.appInfo);
          return (
            <RadioRow
              key={type}
              isChosen={type === bank.paymentType}
              disabled={isTooLittleLeft}
              onPress={() => pick(type)}
              detail={
                <>
                  {type === "vnpay" && <ChosenBank />}
                  {words && <ServerWords className={styles.note}>{titleOf(words)}</ServerWords>}
                </>
              }
            >
              <img src={`/assets/images/ecommerce/${picture}.svg`} width={32} height={32} alt="" />
              <span className={isRefused(type) ? styles.refused : undefined}>{text(titleKey)}</span>
              {type === "vnpay" && <ChevronDown size={18} />}
            </RadioRow>
          );
        })}
      </div>
      <CheckOutFlowSlider label={`${text("e_promotion")} 2`} />
    </Section>
  );
});

/** Beer and wine aren't paid at the door. */
const isRefused = (type: PaymentType) => type === "cod" && read(ECMProvider).hasBeerWine;

/**
 * The step is logged before the check, so a refused tap is logged too. With wine in the cart, a
 * tap on "cod" logs its step if it has one, shows the warning for 3000 ms and leaves the earlier
 * type chosen.
 */
function pick(type: PaymentType): void {
  const { step } = paymentBy(type);
  if (step) appAnalytics.logOPC(...step);
  if (isRefused(type)) {
    AppSnackBar.showFlushbar(text("e_warning_payment_beer_wine"), { duration: 3000 });
    return;
  }
  // Stored before the sheet opens. Whoever closes the sheet without ever having picked a bank has
  // "vnpay" chosen and no bank, which is when ChosenBank warns.
  read(ECMBankProvider).updatePaymentType(type);
  if (type === "vnpay") void chooseBank();
}

/** Stands below the domestic card: the bank that it is of, or that one is missing. */
const ChosenBank = observer(function ChosenBank() {
  const { currentBankSelected, paymentType } = read(ECMBankProvider);
  // A known bank is shown whichever type is chosen. The warning needs "vnpay" to be the chosen
  // type, so until then nothing stands here.
  if (currentBankSelected) return <StatusBox state="good">{currentBankSelected.name}</StatusBox>;
  return paymentType === "vnpay" && <StatusBox state="warning">{text("opc_vnpay_note")}</StatusBox>;
});
