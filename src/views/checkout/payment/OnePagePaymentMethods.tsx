import { ChevronDown } from "lucide-react";
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { PaymentType } from "~/model/checkout/PaymentType";
import { type BilingualText, titleOf } from "~/model/start/appInfoParts";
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

interface Method {
  titleKey: string;
  picture: string;
  note: () => BilingualText | undefined;
  /** Tells the reports that it was tapped. */
  log?: () => void;
}

const methods: Record<PaymentType, Method> = {
  cod: {
    titleKey: "e_order_payment_cod",
    picture: "payment_cod",
    note: () => undefined,
    log: () => appAnalytics.logOPC("005", "COD"),
  },
  zalo: {
    titleKey: "e_order_payment_zalopay",
    picture: "payment_zalopay",
    note: () => GlobalConfig.appInfo?.zaloPayNote,
  },
  momo: {
    titleKey: "e_order_payment_momo",
    picture: "payment_momo",
    note: () => both(GlobalConfig.appInfo?.momoPromotionText),
    log: () => appAnalytics.logOPC("006", "Momo"),
  },
  vnpayqr: {
    titleKey: "e_order_payment_vnpay_qr",
    picture: "payment_vnpay",
    note: () => GlobalConfig.appInfo?.vnPayQrNote,
    log: () => appAnalytics.logOPC("007", "VNPayQR"),
  },
  vnpay: {
    titleKey: "e_order_payment_atm",
    picture: "payment_vnpay",
    note: () => GlobalConfig.appInfo?.vnPayNote,
    log: () => appAnalytics.logOPC("007", "VNPay"),
  },
  vnpaycc: {
    titleKey: "e_order_payment_inter",
    picture: "payment_vnpaycc",
    note: () => GlobalConfig.appInfo?.vnPayCCNote,
    log: () => appAnalytics.logOPC("010", "VNPayCC"),
  },
};

/** It comes in the language of the device. */
const both = (words = "") => ({ vi: words, en: words });

/** The ways to pay that the store takes. Where the points leave next to nothing, there is nothing to choose. */
export const OnePagePaymentMethods = observer(function OnePagePaymentMethods() {
  const bank = read(ECMBankProvider);
  const { isTooLittleLeft } = read(OrderPrices);
  const offered = (Object.keys(methods) as PaymentType[]).filter(type => bank.isOffered(type));
  return (
    <Section id="checkout-payment" title={text("e_order_payment_choose")}>
      <div>
        {offered.map(type => {
          const { titleKey, picture, note } = methods[type];
          const words = note();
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

function pick(type: PaymentType): void {
  methods[type].log?.();
  if (isRefused(type)) {
    AppSnackBar.showFlushbar(text("e_warning_payment_beer_wine"), { duration: 3000 });
    return;
  }
  read(ECMBankProvider).updatePaymentType(type);
  if (type === "vnpay") void chooseBank();
}

/** Stands below the domestic card: the bank that it is of, or that one is missing. */
const ChosenBank = observer(function ChosenBank() {
  const { currentBankSelected, paymentType } = read(ECMBankProvider);
  if (currentBankSelected) return <StatusBox state="good">{currentBankSelected.name}</StatusBox>;
  return paymentType === "vnpay" && <StatusBox state="warning">{text("opc_vnpay_note")}</StatusBox>;
});
