/*
 * Keeps the terms of use in both languages and draws terms as a complete HTML page. The drawing
 * takes its title and sections from its argument, so it works for other Terms than the ones kept
 * here. The language passed with them only sets the page's lang attribute, so the caller must hand
 * over a language and terms that belong together.
 */
import type { Language } from "../core/Devices";

export interface Terms {
  /**
   * Shown twice on the page, as the title element and as the main heading.
   */
  title: string;
  /** Each a heading and its text. */
  sections: [string, string][];
}

/**
 * The Record type makes a missing language a compile error, but doesn't compare the sections. The
 * two lists run in parallel, five sections in the same order. The numbers are part of the
 * headings, so a section put in between means renumbering the later ones by hand, in both
 * languages.
 */
export const termsOfUse: Record<Language, Terms> = {
  vi: {
    title: "Điều khoản sử dụng Zu!",
    sections: [
      [
        "1. Tài khoản thành viên",
        "Mỗi số điện thoại đăng ký được một tài khoản. Quý khách giữ bí mật mã PIN và báo ngay cho chúng tôi khi nghi ngờ có người khác sử dụng tài khoản của mình.",
      ],
      [
        "2. Tích điểm và đổi điểm",
        "Điểm được cộng khi Quý khách xuất trình thẻ thành viên trước khi thanh toán. Điểm không quy đổi thành tiền mặt và có hạn sử dụng ghi trong ứng dụng.",
      ],
      [
        "3. Mua sắm trực tuyến",
        "Giá và khuyến mãi áp dụng theo cửa hàng mà Quý khách chọn, tại thời điểm đặt hàng. Đơn hàng được xác nhận khi cửa hàng kiểm tra đủ hàng.",
      ],
      [
        "4. Dữ liệu cá nhân",
        "Chúng tôi chỉ dùng dữ liệu của Quý khách cho những mục đích nêu trong Thông báo xử lý dữ liệu cá nhân. Quý khách có thể yêu cầu xem, sửa hoặc xóa dữ liệu bất cứ lúc nào.",
      ],
      [
        "5. Thay đổi điều khoản",
        "Khi điều khoản thay đổi, ứng dụng thông báo cho Quý khách trước khi điều khoản mới có hiệu lực.",
      ],
    ],
  },
  en: {
    title: "Zu! Terms of Use",
    sections: [
      [
        "1. Your membership",
        "Each phone number can have one account. Keep your PIN secret, and tell us at once if you think that someone else uses your account.",
      ],
      [
        "2. Points",
        "You collect points when you show your membership card before you pay. Points cannot be paid out in cash, and expire on the date shown in the app.",
      ],
      [
        "3. Shopping online",
        "Prices and promotions are those of your chosen store at the time of your order. An order is confirmed once the store has checked that everything is in stock.",
      ],
      [
        "4. Personal data",
        "We use your data only as the Personal Data Notice says. You can ask to see, correct or delete it at any time.",
      ],
      ["5. Changes", "When these terms change, the app tells you before the new ones apply."],
    ],
  },
};

/**
 * Styles go inline and use system fonts, so the page needs no further request to look right.
 */
const STYLE =
  "body{margin:0;padding:8px 16px 32px;color:#323232;font:16px/1.55 system-ui,sans-serif}h1{font-size:22px}h2{margin:24px 0 4px;font-size:17px}p{margin:0}";

/** Terms as the chain's website shows them. */
export function drawTermsPage(language: Language, { title, sections }: Terms): string {
  // The pair ["5. Changes", "When these…"] becomes an h2 with "5. Changes" followed by a
  // paragraph. Texts enter the markup as they stand, so they must be written as HTML. An empty
  // list gives a page with its title alone.
  const body = sections.map(([heading, text]) => `<h2>${heading}</h2><p>${text}</p>`).join("\n");
  // The doctype has to stay the very first thing, or browsers fall back to quirks mode. The head
  // and body tags may be left out, since the HTML parser adds them itself.
  return `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>${STYLE}</style>
<h1>${title}</h1>
${body}
</html>`;
}
