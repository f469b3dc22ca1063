/*
 * Holds the text pages of the web site as plain data, in Vietnamese and English. `termsRoutes`
 * walks the list and registers a route per language and page, so nine entries give eighteen
 * routes, and `drawTermsPage` turns the chosen terms into HTML. `linkTerms` walks the same list
 * for the entries with a key and hands out their full addresses under that key. Because routes and
 * links are built from the same `path`, renaming a keyed page here moves both together.
 */
import type { Language } from "../core/Devices";
import type { Terms } from "./drawTermsPage";

/**
 * Three pages have no key, so `linkTerms` skips them and their addresses are written elsewhere.
 * `createConfiguration` appends `survey/order` and `registration` to its site address, the same
 * for both languages, so those paths must change in both places. Paths have no leading slash,
 * because the prefix from `siteOf` and a slash are put before them: `delivery-policy` in English
 * is served at `/files/site/en/delivery-policy`, and `chinh-sach-giao-hang` in Vietnamese at
 * `/files/site/chinh-sach-giao-hang`.
 */
interface SitePage {
  /** The text of the app that holds the page's address, where one does. */
  key?: string;
  /** Where the page lies on the site of its language. */
  path: Record<Language, string>;
  /**
   * Both languages are required by the type, so a page cannot be added in one alone. Nothing
   * compares the two versions: a section added to one has to be added to the other by hand.
   * Numbers such as "2." are part of the heading text, so taking out or moving a section means
   * renumbering the rest. Sections appear on the page in the order of the list.
   */
  terms: Record<Language, Terms>;
}

/** The pages of text on the chain's web site. */
export const sitePages: SitePage[] = [
  {
    key: "acc_account_terms_service_link",
    path: { vi: "dieu-khoan-su-dung", en: "terms-of-use" },
    terms: {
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
            "3. Mua sắm online",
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
        title: "Zu! terms of use",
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
            "We use your data only as the personal data notice says. You can ask to see, correct or delete it at any time.",
          ],
          ["5. Changes", "When these terms change, the app tells you before the new ones apply."],
        ],
      },
    },
  },
  {
    key: "acc_support_privacy_policy_link",
    path: { vi: "chinh-sach-bao-mat", en: "privacy-policy" },
    terms: {
      vi: {
        title: "Chính sách bảo mật",
        sections: [
          [
            "1. Dữ liệu được lưu",
            "Họ tên, số điện thoại, email, địa chỉ giao hàng và các đơn hàng của Quý khách.",
          ],
          [
            "2. Mục đích sử dụng",
            "Chúng tôi dùng dữ liệu để giao hàng, tích điểm và gửi những ưu đãi mà Quý khách đồng ý nhận.",
          ],
          [
            "3. Quyền của Quý khách",
            "Quý khách có thể xem, sửa hoặc xóa dữ liệu của mình trong mục Tài khoản.",
          ],
        ],
      },
      en: {
        title: "Privacy policy",
        sections: [
          ["1. What we keep", "Your name, phone number, email, delivery addresses and orders."],
          [
            "2. What we use it for",
            "We use your data to deliver orders, to count points and to send the offers that you agreed to.",
          ],
          ["3. Your rights", "You can see, correct or delete your data under Account."],
        ],
      },
    },
  },
  {
    key: "acc_support_purchase_and_payment_link",
    path: { vi: "mua-hang-va-thanh-toan", en: "purchase-and-payment" },
    terms: {
      vi: {
        title: "Mua hàng và thanh toán",
        sections: [
          ["1. Đặt hàng", "Chọn cửa hàng, thêm sản phẩm vào giỏ, rồi chọn cách giao và giờ giao."],
          ["2. Thanh toán", "Quý khách trả khi nhận hàng, hoặc trả trước bằng thẻ, mã QR hay ví điện tử."],
        ],
      },
      en: {
        title: "Purchase and payment",
        sections: [
          ["1. Ordering", "Choose a store, add products to your cart, then choose how and when they come."],
          ["2. Payment", "Pay on delivery, or in advance by card, QR code or e-wallet."],
        ],
      },
    },
  },
  {
    key: "acc_support_delivery_policy_link",
    path: { vi: "chinh-sach-giao-hang", en: "delivery-policy" },
    terms: {
      vi: {
        title: "Chính sách giao hàng",
        sections: [
          ["1. Khu vực giao hàng", "Mỗi cửa hàng giao trong phạm vi 20 km."],
          ["2. Phí giao hàng", "Phí hiện ra trước khi Quý khách đặt hàng."],
        ],
      },
      en: {
        title: "Delivery policy",
        sections: [
          ["1. Where we deliver", "Each store delivers within 20 km."],
          ["2. Delivery fee", "You see the fee before you order."],
        ],
      },
    },
  },
  {
    key: "acc_support_return_policy_link",
    path: { vi: "chinh-sach-doi-tra", en: "return-policy" },
    terms: {
      vi: {
        title: "Chính sách đổi trả",
        sections: [
          ["1. Thời hạn", "Quý khách đổi hoặc trả sản phẩm trong 7 ngày, thực phẩm tươi sống trong 24 giờ."],
          ["2. Cách đổi trả", "Mang sản phẩm và hóa đơn đến cửa hàng, hoặc gửi yêu cầu trong ứng dụng."],
        ],
      },
      en: {
        title: "Return policy",
        sections: [
          ["1. How long", "You can exchange or return products within 7 days, fresh food within 24 hours."],
          [
            "2. How to return",
            "Bring the product and its receipt to the store, or send a request in the app.",
          ],
        ],
      },
    },
  },
  {
    key: "acc_support_quy_che_hoat_dong_link",
    path: { vi: "quy-che-hoat-dong", en: "operating-rules" },
    terms: {
      vi: {
        title: "Quy chế hoạt động",
        sections: [
          ["1. Phạm vi", "Quy chế áp dụng cho mọi đơn hàng đặt trong ứng dụng My Zu!."],
          ["2. Giải quyết khiếu nại", "Chúng tôi trả lời mỗi khiếu nại trong 3 ngày làm việc."],
        ],
      },
      en: {
        title: "Operating rules",
        sections: [
          ["1. Scope", "These rules apply to all orders placed in My Zu!."],
          ["2. Complaints", "We answer each complaint within 3 working days."],
        ],
      },
    },
  },
  {
    path: { vi: "chinh-sach-bao-mat-game.html", en: "game-privacy-policy.html" },
    terms: {
      vi: {
        title: "Thể lệ và chính sách trò chơi",
        sections: [
          ["1. Lượt chơi", "Mỗi thành viên có một lượt chơi mỗi ngày. Mời bạn bè để có thêm lượt."],
          ["2. Quà tặng", "Phiếu ưu đãi trúng thưởng nằm trong ví phiếu ưu đãi của Quý khách."],
          ["3. Dữ liệu cá nhân", "Trò chơi chỉ dùng số điện thoại của Quý khách để trao quà."],
        ],
      },
      en: {
        title: "Game rules and policy",
        sections: [
          ["1. Turns", "Each member has one turn a day. Invite friends to get more."],
          ["2. Prizes", "Vouchers that you win are in your voucher wallet."],
          ["3. Personal data", "Games use your phone number only to give you your prizes."],
        ],
      },
    },
  },
  {
    path: { vi: "survey/order", en: "survey/order" },
    terms: {
      vi: {
        title: "Đơn hàng của Quý khách",
        sections: [["Cảm ơn Quý khách!", "Khảo sát này đã kết thúc. Hẹn gặp Quý khách ở khảo sát sau."]],
      },
      en: {
        title: "Your order",
        sections: [["Thank you!", "This survey has ended. See you at the next one."]],
      },
    },
  },
  {
    path: { vi: "registration", en: "registration" },
    terms: {
      vi: {
        title: "Thông tin đăng ký",
        sections: [["My Zu!", "Ứng dụng đã được đăng ký với cơ quan quản lý thương mại điện tử."]],
      },
      en: {
        title: "Registration",
        sections: [["My Zu!", "The app is registered with the authority for online trade."]],
      },
    },
  },
];
