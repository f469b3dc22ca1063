/**
 * Holds a fixed list of banks and derives a shorter one from it by position, so inserting or
 * moving a bank changes which ones the second list has.
 */
interface Bank {
  bankcode: string;
  name: string;
}

/** The banks whose cards can pay. */
export const banks: Bank[] = [
  { bankcode: "HONGHA", name: "Hồng Hà" },
  { bankcode: "TRUONGSON", name: "Trường Sơn" },
  { bankcode: "SENVANG", name: "Sen Vàng" },
  { bankcode: "DONGNAI", name: "Đồng Nai" },
  { bankcode: "CUULONG", name: "Cửu Long" },
  { bankcode: "HALONG", name: "Hạ Long" },
  { bankcode: "PHUONGNAM", name: "Phương Nam" },
];

/** Banks whose apps read payment codes. */
export const codeBanks = banks.filter((_, i) => i % 2 === 0);

/**
 * The code ends the picture's path, as in /pictures/bank/HALONG.
 */
export const describeBank = ({ bankcode, name }: Bank) => ({
  bankcode,
  name,
  src: `/pictures/bank/${bankcode}`,
});
