/*
 * Holds the store's departments as a tree of two levels, with names in both languages. Departments
 * carry their shelves as children, and shelves have none. It is plain data built once when the
 * module loads, so whoever imports it shares the same objects.
 */
import type { Language } from "../core/Devices";

export interface Category {
  /**
   * Has to be unique across both levels; 1 is a department and 11 its first shelf.
   */
  id: number;
  /**
   * A picture's slug, not a key of the category: "kitchen" serves 7, 71, 8 and 81. Each value used
   * below is also a key of the product lists in shortcuts.ts, which gives it a matching tile.
   */
  picture: string;
  name: Record<Language, string>;
  /**
   * Empty for a shelf, so code that walks the tree needs no check for undefined.
   */
  children: Category[];
}

/**
 * Leaving out the children makes a shelf, and each call gets its own new empty array.
 */
const category = (id: number, picture: string, vi: string, en: string, children: Category[] = []) => ({
  id,
  picture,
  name: { vi, en },
  children,
});

/** The departments of a store and what stands in them. The id of a shelf begins with that of its department. */
export const categories: Category[] = [
  category(1, "vegetables", "Thực phẩm tươi", "Fresh food", [
    category(11, "fruit", "Trái cây", "Fruit"),
    category(12, "vegetables", "Rau củ", "Vegetables"),
    category(13, "meat", "Thịt, trứng, đậu hũ", "Meat, eggs, tofu"),
    category(14, "seafood", "Hải sản", "Seafood"),
  ]),
  category(2, "drinks", "Sữa và đồ uống", "Milk and drinks", [
    category(21, "dairy", "Sữa", "Milk"),
    category(22, "drinks", "Nước giải khát", "Soft drinks"),
    category(23, "beer", "Bia, rượu", "Beer and wine"),
  ]),
  category(3, "grains", "Gạo, mì, gia vị", "Rice, noodles, sauces", [
    category(31, "grains", "Gạo, bún khô", "Rice and dried noodles"),
    category(32, "instant-food", "Đồ ăn liền", "Instant food"),
    category(33, "sauces", "Dầu ăn, gia vị", "Oils and sauces"),
  ]),
  category(4, "snacks", "Bánh kẹo, đông lạnh", "Snacks and frozen food", [
    category(41, "snacks", "Bánh kẹo", "Snacks and sweets"),
    category(42, "bakery", "Bánh tươi", "Bakery"),
    category(43, "frozen", "Đông lạnh", "Frozen food"),
  ]),
  category(5, "cleaning", "Giặt giũ, dọn nhà", "Laundry and cleaning", [
    category(51, "laundry", "Giặt giũ", "Laundry"),
    category(52, "cleaning", "Lau dọn", "Cleaning"),
    category(53, "paper", "Giấy, khăn giấy", "Paper goods"),
  ]),
  category(6, "care", "Chăm sóc cá nhân", "Personal care", [
    category(61, "care", "Tóc và cơ thể", "Hair and body"),
    category(62, "baby", "Mẹ và bé", "Mother and baby"),
    category(63, "pets", "Thú cưng", "Pets"),
  ]),
  category(7, "kitchen", "Đồ gia dụng", "Home", [
    category(71, "kitchen", "Đồ bếp", "Kitchenware"),
    category(72, "appliances", "Điện gia dụng", "Appliances"),
    category(73, "textiles", "Chăn gối, khăn", "Bedding and towels"),
  ]),
  category(8, "kitchen", "Quà tặng", "Gifts", [category(81, "kitchen", "Quà tặng", "Gifts")]),
];
