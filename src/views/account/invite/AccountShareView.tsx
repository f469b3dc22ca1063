/*
 * Has an invitation link made when the page opens, then shows it as text to copy, as a QR code and
 * as a message to share. AccountShareView owns the request, and Loaded hands the finished address
 * to Invitation, which therefore never has to deal with a missing link.
 */
import { Copy, Share2 } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ApiResponse } from "~/core/ApiResponse";
import { settings } from "~/core/settings";
import { text } from "~/locale/AppTranslations";
import { attribution } from "~/platform/attribution";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { copy } from "~/ui/copy";
import { Loaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { PageFoot } from "~/ui/PageFoot";
import { Section } from "~/ui/Section";
import { share } from "~/ui/share";
import { Barcode } from "~/views/voucher/Barcode";
import styles from "./AccountShareView.module.css";

/** Gives a member the link by which friends come to the app. */
export const AccountShareView = observer(function AccountShareView() {
  // Made once for each opened page. Built in the body instead, each render would start with a new
  // request and ask for another link.
  const [link] = useState(() => new ApiResponse(makeLink));
  return (
    <>
      <AppBar title={text("invite_friends_title")} />
      <Loaded of={link}>{address => <Invitation link={address} />}</Loaded>
    </>
  );
});

/**
 * The text, the QR code and the shared message all carry this same link, so a friend gets to the
 * same place by each way.
 */
const Invitation = observer(function Invitation({ link }: { link: string }) {
  // Handed to copy as a callback, so that it is copy that decides when the member is told.
  const tellCopied = () => AppSnackBar.showFlushbar(text("invite_link_copied"));
  return (
    <>
      <ScrollView>
        <Section title={text("invite_link")}>
          <button type="button" className={styles.link} onClick={() => copy(link, tellCopied)}>
            <span>{link}</span>
            <Copy size={20} />
          </button>
        </Section>
        <Section title={text("invite_qr_code")}>
          <div className={styles.code}>
            <Barcode code={link} format="QRCode" />
            <img src="/assets/images/ui/qr_icon.svg" width={25} height={25} alt="" />
          </div>
        </Section>
      </ScrollView>
      <PageFoot>
        <PrimaryButton onPress={() => share({ text: `${text("invite_words")}\r\n${link}` })}>
          <Share2 size={20} /> {text("share")}
        </PrimaryButton>
      </PageFoot>
    </>
  );
});

/**
 * The template has to be set before the link is generated from it, so the order of the two calls
 * matters.
 */
async function makeLink(): Promise<string> {
  attribution.setAppInviteOneLinkID(settings.attributionInviteTemplate);
  return attribution.generateInviteLink();
}
