import { wards } from "./regions";

export interface Address {
  id: number;
  /** The house and the street. */
  address: string;
  /** The id of its ward, from which its district and province follow. */
  ward: number;
  lat: number;
  lng: number;
  default: boolean;
}

/** Where the members have their orders delivered, by username: the phone number may change. */
export const addressBooks = (): Record<string, Address[]> => ({
  zu100001: [
    { id: 1, address: "12 Nguyễn Sơn", ward: wardNamed("Gia Thụy"), ...longBien, default: true },
    { id: 2, address: "35 Xuân Thủy", ward: wardNamed("Dịch Vọng Hậu"), ...cauGiay, default: false },
  ],
  zu100002: [{ id: 3, address: "88 Tân Thắng", ward: wardNamed("Sơn Kỳ"), ...tanPhu, default: true }],
  zu100004: [{ id: 4, address: "17 Tô Hiệu", ward: wardNamed("Trại Cau"), ...leChan, default: true }],
});

const longBien = { lat: 21.0462, lng: 105.8831 };
const cauGiay = { lat: 21.0368, lng: 105.7846 };
const tanPhu = { lat: 10.8032, lng: 106.6169 };
const leChan = { lat: 20.8497, lng: 106.6802 };

const wardNamed = (name: string) => wards.find(ward => ward.name === name)?.id ?? 0;
