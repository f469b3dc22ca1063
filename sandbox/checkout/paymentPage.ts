/*
 * Draws a payment service's page as one string of HTML. Without an outcome it shows the bill and a
 * form with a button for each outcome, which posts to the page's own address; with one it shows
 * the result and, 600 milliseconds later, posts a message to the app or window that opened it. The
 * names of the outcomes serve as button values and as keys of the texts and messages, so a new one
 * needs an entry in each of these.
 */
import type { Language } from "../core/Devices";
import { WEB_FONT } from "../site/webFont";

export const outcomes = ["paid", "cancelled", "failed"] as const;
export type Outcome = (typeof outcomes)[number];

interface Page {
  language: Language;
  order: number;
  total: number;
  isPaid: boolean;
  /** What the shopper has chosen here. */
  outcome?: Outcome;
}

const texts = {
  vi: {
    title: "Thanh toán",
    order: "Đơn hàng",
    buttons: { paid: "Thanh toán", cancelled: "Hủy giao dịch", failed: "Không đủ số dư" },
    results: {
      paid: "Thanh toán thành công",
      cancelled: "Giao dịch đã hủy",
      failed: "Thanh toán không thành công",
    },
    back: "Mời Quý khách quay lại ứng dụng My Zu!",
  },
  en: {
    title: "Payment",
    order: "Order",
    buttons: { paid: "Pay", cancelled: "Cancel payment", failed: "Not enough money" },
    results: { paid: "Payment completed", cancelled: "Payment cancelled", failed: "Payment failed" },
    back: "Please go back to the My Zu! app.",
  },
};
/** What such a page tells the app that shows it. */
const messages: Record<Outcome, string> = { paid: "success", cancelled: "cancel", failed: "error" };

/**
 * The first button is the filled one, so the order of the outcomes decides which of them stands
 * out.
 */
const STYLE =
  "body{display:grid;gap:12px;align-content:center;min-height:100vh;margin:0;padding:24px;box-sizing:border-box;color:#323232;font:17px/1.5 system-ui,sans-serif;text-align:center}h1{margin:0;font-size:30px}p{margin:0}form{display:grid;gap:12px;margin-top:24px}button{min-height:52px;font:inherit;font-weight:700;border:1px solid #0a5cb8;border-radius:10px;background:#fff;color:#0a5cb8}button:first-child{color:#fff;background:#0a5cb8}";

/** A payment service's page: first the bill, then what came of it. */
export function drawPaymentPage({ language, order, total, isPaid, outcome }: Page): string {
  const words = texts[language];
  // The buttons of a paid order are still drawn, but can't be pressed.
  const choice = outcomes.map(
    name =>
      `<button name="outcome" value="${name}"${isPaid ? " disabled" : ""}>${words.buttons[name]}</button>`,
  );
  // The total gets commas whatever the language: 150000 reads 150,000đ.
  const body = outcome
    ? `<h1>${words.results[outcome]}</h1><p>${words.back}</p>`
    : `<p>${words.order} ${order}</p><h1>${total.toLocaleString("en-US")}đ</h1><form method="post">${choice.join("")}</form>`;
  // Within the app it has a channel, which a frame's parent stands for.
  const script = outcome
    ? `<script>setTimeout(()=>(window.VNPay??(parent===window?opener:parent))?.postMessage(${JSON.stringify(messages[outcome])},"*"),600)</script>`
    : "";
  return `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${words.title}</title>
<style>${STYLE}${WEB_FONT}</style>
${body}${script}
</html>`;
}
