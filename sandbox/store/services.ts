/*
 * Works out which services and tenant brands a store shows. Both lists are shared by the whole
 * chain; the store's name and id decide how much of them it gets.
 */
import type { Language } from "../core/Devices";
import type { Store } from "./stores";

interface Service {
  id: number;
  icon: string;
  title: Record<Language, string>;
  /**
   * Left out where the title says enough; the answer then carries an empty text.
   */
  description?: Record<Language, string>;
}

/**
 * The order counts: smaller stores get services by position, so an insertion changes what they
 * offer.
 */
const services: Service[] = [
  { id: 1, icon: "delivery", title: { vi: "Giao hàng tận nhà", en: "Home delivery" } },
  {
    id: 2,
    icon: "parking",
    title: { vi: "Bãi giữ xe", en: "Parking" },
    description: { vi: "Miễn phí cho hóa đơn từ 200.000đ.", en: "Free with a receipt of 200,000đ or more." },
  },
  {
    id: 3,
    icon: "exchange",
    title: { vi: "Đổi trả hàng", en: "Returns" },
    description: { vi: "Trong 7 ngày, kèm hóa đơn.", en: "Within 7 days, with the receipt." },
  },
  { id: 4, icon: "atm", title: { vi: "Máy ATM", en: "Cash machine" } },
  { id: 5, icon: "bakery", title: { vi: "Tiệm bánh", en: "Bakery" } },
  { id: 6, icon: "wifi", title: { vi: "Wi-Fi miễn phí", en: "Free Wi-Fi" } },
];

/**
 * Each entry is the last part of a picture path.
 */
const tenants = ["kuvinta", "nomikao", "tekomua", "sen-ngot", "song-trang", "belimoa"];

/** The smaller brand's stores offer less, and rent nothing out. */
export function describeServices({ id, name }: Store, language: Language) {
  // A store has no field for its brand, so the start of its name decides.
  const isLarge = name.startsWith("Zu!");
  // Positions count from 0. For Vemo store 3, i + 3 is even at 1, 3 and 5, which leaves services
  // 2, 4 and 6; an even id would leave 1, 3 and 5. Inside map, id means the service's id and hides
  // the store's.
  return {
    service: services
      .filter((_, i) => isLarge || (i + id) % 2 === 0)
      .map(({ id, icon, title, description }) => ({
        id: `${id}`,
        icon,
        title: title[language],
        subtitle: "",
        description: description?.[language] ?? "",
      })),
    brands: isLarge ? tenants.map(slug => `/pictures/brand/${slug}`) : [],
  };
}
