interface Address {
  id: number;
  address: string;
  /** Its district and province follow from it. */
  ward: string;
  lat: number;
  lng: number;
  default: boolean;
}

/** Where the members have their orders delivered, by phone number. */
export const addressBooks: Record<string, Address[]> = {
  "0912345678": [
    { id: 1, address: "12 Nguyễn Sơn", ward: "Gia Thụy", lat: 21.0462, lng: 105.8831, default: true },
    { id: 2, address: "35 Xuân Thủy", ward: "Dịch Vọng Hậu", lat: 21.0368, lng: 105.7846, default: false },
  ],
  "0987654321": [
    { id: 3, address: "88 Tân Thắng", ward: "Sơn Kỳ", lat: 10.8032, lng: 106.6169, default: true },
  ],
  "0971234567": [
    { id: 4, address: "17 Tô Hiệu", ward: "Trại Cau", lat: 20.8497, lng: 106.6802, default: true },
  ],
};
