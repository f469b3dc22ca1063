/*
 * Opens a sheet with the banks and stores the one that the shopper confirms. A tap marks a bank in
 * local state only; the button at the foot writes it to ECMBankProvider and closes the sheet. A
 * sheet that is closed otherwise therefore leaves the earlier bank as it was.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ECMBankProvider } from "~/provider/checkout/ECMBankProvider";
import { BottomSheet } from "~/ui/BottomSheet";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { Loaded } from "~/ui/Loaded";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./ListBankView.module.css";

/** Lets the shopper say of which bank their card is. */
export async function chooseBank(): Promise<void> {
  // Gives nothing back: whoever needs the choice reads it from ECMBankProvider.
  await navigator.open(<ListBankView />, { kind: "sheet", label: text("e_order_payment_atm") });
}

const ListBankView = observer(function ListBankView() {
  const bank = read(ECMBankProvider);
  const close = useClose();
  // Begins with the bank chosen before, so that it is marked and can be confirmed without a tap.
  // It is undefined where there was none.
  const [code, setCode] = useState(bank.currentBankSelected?.bankcode);
  const goOn = () => {
    // Without a bank nothing is stored and the sheet stays open.
    if (!code) return AppSnackBar.showFlushbar(text("e_select_bank_require"));
    bank.updateBankCode(code);
    close();
  };
  return (
    <BottomSheet
      title={text("e_order_payment_atm")}
      foot={bank.listBank.isLoadFinish && <PrimaryButton onPress={goOn}>{text("continue")}</PrimaryButton>}
    >
      <Loaded of={bank.listBank}>
        {banks => (
          <div className={styles.banks}>
            {banks.map(({ bankcode, name, src }) => (
              <button
                key={bankcode}
                type="button"
                className={styles.bank}
                aria-pressed={bankcode === code}
                onClick={() => setCode(bankcode)}
              >
                <span>
                  <CustomNetworkImage image={src} />
                </span>
                {name}
              </button>
            ))}
          </div>
        )}
      </Loaded>
    </BottomSheet>
  );
});
