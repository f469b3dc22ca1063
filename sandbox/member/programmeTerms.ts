/*
 * Holds the programme's terms in Vietnamese and English, in the shape that drawTermsPage takes: a
 * title and sections, each a heading followed by its text. programmeRoutes serves one page for
 * each language from it. The amounts are plain prose that no code reads, so they have to be kept
 * in step by hand with the minimum in pointRoutes.
 */
import type { Language } from "../core/Devices";
import type { Terms } from "../site/drawTermsPage";

/**
 * The record type makes the compiler demand both languages, but not that they agree: a section
 * added to one needs its counterpart, and the numbers in the headings are typed by hand. By these
 * terms, 2,000,000đ paid earns 10,000 points, the least that can be used at a time.
 */
export const programmeTerms: Record<Language, Terms> = {
  vi: {
    title: "Điều khoản chương trình Quill One",
    sections: [
      [
        "1. Thành viên",
        "Chương trình dành cho khách hàng cá nhân từ 15 tuổi và khách hàng doanh nghiệp mua sắm tại Zu! và Vemo. Mỗi khách hàng có một thẻ thành viên.",
      ],
      [
        "2. Tích điểm",
        "Mỗi 200đ thanh toán được 1 điểm. Quý khách xuất trình thẻ thành viên trước khi thanh toán tại quầy, hoặc đăng nhập khi mua sắm online.",
      ],
      [
        "3. Dùng điểm",
        "1 điểm có giá trị 1đ. Quý khách dùng điểm để thanh toán đơn hàng hoặc đổi phiếu ưu đãi, từ 10,000 điểm mỗi lần.",
      ],
      ["4. Hạn sử dụng", "Điểm hết hạn vào ngày ghi trong ứng dụng. Điểm đã hết hạn không được hoàn lại."],
      [
        "5. Bảo mật thẻ",
        "Quý khách không chia sẻ mã thẻ cho người khác. Điểm đã dùng bằng mã thẻ của Quý khách không được hoàn lại.",
      ],
    ],
  },
  en: {
    title: "Quill One programme terms",
    sections: [
      [
        "1. Members",
        "The programme is open to shoppers from the age of 15 and to businesses that shop at Zu! and Vemo. Each has one membership card.",
      ],
      [
        "2. Earning points",
        "Every 200đ paid earns 1 point. Show your membership card before you pay in store, or sign in when you shop online.",
      ],
      [
        "3. Using points",
        "A point is worth 1đ. Pay for orders with points or exchange them for vouchers, from 10,000 points at a time.",
      ],
      ["4. Expiry", "Points expire on the date shown in the app. Expired points are not given back."],
      [
        "5. Keeping your card safe",
        "Do not share the code of your card. Points that were spent with it are not given back.",
      ],
    ],
  },
};
