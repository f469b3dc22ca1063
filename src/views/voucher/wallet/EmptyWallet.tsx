import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { text } from "~/locale/AppTranslations";
import styles from "./EmptyWallet.module.css";

/** Stands in where there are no vouchers, with the way to some. */
export const EmptyWallet = observer(function EmptyWallet({ children }: { children?: ReactNode }) {
  return (
    <div className={styles.empty}>
      <img src="/assets/images/voucher/empty_wallet.svg" width={150} height={150} alt="" />
      <h2>{text("empty_wallet")}</h2>
      <p>{text("see_more_wallet_zu")}</p>
      {children}
    </div>
  );
});
