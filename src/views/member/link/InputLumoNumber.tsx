/*
 * Takes a card number by scanner or keyboard into one control and links the card with it. The page
 * is pushed as a view with its props, through openLumoNumber, rather than by a route name. A
 * linked card leads to the personal data page with the holder that came back; a failure shows a
 * message and leaves the number where it was.
 */
import { ScanLine } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { wordsOf } from "~/core/Answer";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { FormControl } from "~/form/FormControl";
import { text } from "~/locale/AppTranslations";
import { linkCard } from "~/provider/member/linkCard";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { Form } from "~/ui/form/Form";
import { TextField } from "~/ui/form/TextField";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { LumoSkip } from "../LumoSkip";
import styles from "./InputLumoNumber.module.css";
import { scanCard } from "./scanCard";

/** How the number stands on the card. Its blanks may be typed too. */
const HINT = "XXX XXXX XXX XXX";

interface Props {
  /** Whether the sign-in was started on a product's page. */
  productDetail: boolean;
}

export function openLumoNumber(props: Props): void {
  void navigator.pushView(<InputLumoNumber {...props} />);
}

/** Takes the number of the points card that the customer has in hand. */
const InputLumoNumber = observer(function InputLumoNumber({ productDetail }: Props) {
  // The control lives as long as the page, so a number survives a failed check and can be
  // corrected.
  const [number] = useState(
    () => new FormControl("card", { isNeeded: true, missingKey: "lx_input_your_lumo" }),
  );
  useEffect(() => appAnalytics.logAccountRegister("input_lumo_number"), []);

  const scan = async () => {
    const scanned = await scanCard();
    // A scan that gives nothing, or just blanks, leaves a typed number alone; any other replaces
    // the whole value.
    if (scanned?.trim()) number.setValue(scanned);
  };
  const submit = async () => {
    // Blanks are taken out here and not in the field: "880 0001 000 017" is sent as
    // "8800001000017". The field's limit of 16 characters comes from the hint, which has 13
    // without its blanks.
    const answer = await behindLoading(() => linkCard(number.value.replace(/\s/g, "")));
    // This page is replaced, so going back from the personal data skips the number that is already
    // linked.
    if ("data" in answer) void navigator.replace("/account_personal", { linked: answer.data, productDetail });
    else AppSnackBar.showFlushbar(text(wordsOf(answer)));
  };
  return (
    <>
      <AppBar title={text("view_title_lumo")} actions={<LumoSkip />} />
      <Form guide={text("lx_scan_your_lumo")} button={text("lx_confirm")} onSubmit={submit}>
        <p className={styles.hint}>{text("lx_hold_your_card")}</p>
        <div className={styles.card}>
          <img src="/assets/images/lumo/empty-card.svg" alt="" />
          <div>
            <PrimaryButton isPale onPress={scan}>
              <ScanLine size={20} />
              {text("lx_Scan_lumo")}
            </PrimaryButton>
          </div>
        </div>
        <h3>{text("lx_hard_to_input_card_title")}</h3>
        <TextField
          control={number}
          label={text("lx_hard_to_input_card")}
          hint={HINT}
          inputMode="numeric"
          maxLength={HINT.length}
        />
      </Form>
    </>
  );
});
