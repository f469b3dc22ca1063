/** An administrative area. The code of one is the parent of the areas in it. */
export interface Region {
  /**
   * Number of the code with a 1 put before it, so that a leading zero isn't lost: "0101" gives
   * 10101.
   */
  id: number;
  /**
   * Two digits for each step down: "01" for a province, "0101" for a district in it, "010101" for
   * a ward in that.
   */
  code: string;
  type: string;
  name: string;
  /**
   * Empty for a province, which is what isPlace starts its search from.
   */
  parent: string;
}

/** Province: its districts, each with its wards. The word before the bar tells the kind of area. */
const areas: Record<string, Record<string, string[]>> = {
  "Thành phố|Hà Nội": {
    "Quận|Long Biên": ["Phường|Gia Thụy", "Phường|Bồ Đề", "Phường|Việt Hưng"],
    "Quận|Hà Đông": ["Phường|Mộ Lao", "Phường|Văn Quán", "Phường|Yết Kiêu"],
    "Quận|Cầu Giấy": ["Phường|Dịch Vọng Hậu", "Phường|Nghĩa Đô", "Phường|Trung Hòa"],
    "Huyện|Gia Lâm": ["Thị trấn|Trâu Quỳ", "Xã|Đa Tốn", "Xã|Bát Tràng"],
  },
  "Thành phố|Hải Phòng": {
    "Quận|Lê Chân": ["Phường|Trại Cau", "Phường|An Biên", "Phường|Hồ Nam"],
    "Quận|Ngô Quyền": ["Phường|Máy Tơ", "Phường|Cầu Đất", "Phường|Lạch Tray"],
  },
  "Tỉnh|Quảng Ninh": {
    "Thành phố|Hạ Long": ["Phường|Hồng Gai", "Phường|Bãi Cháy", "Phường|Cao Xanh"],
    "Thành phố|Cẩm Phả": ["Phường|Cẩm Trung", "Phường|Cẩm Thành"],
  },
  "Tỉnh|Thừa Thiên Huế": {
    "Thành phố|Huế": ["Phường|Phú Nhuận", "Phường|Vĩnh Ninh", "Phường|Thuận Hòa"],
    "Thị xã|Hương Thủy": ["Phường|Phú Bài", "Phường|Thủy Dương"],
  },
  "Thành phố|Đà Nẵng": {
    "Quận|Thanh Khê": ["Phường|Vĩnh Trung", "Phường|Chính Gián", "Phường|Xuân Hà"],
    "Quận|Hải Châu": ["Phường|Hải Châu I", "Phường|Thạch Thang", "Phường|Hòa Cường Bắc"],
    "Quận|Sơn Trà": ["Phường|An Hải Bắc", "Phường|Phước Mỹ", "Phường|Mân Thái"],
  },
  "Tỉnh|Bình Định": {
    "Thành phố|Quy Nhơn": ["Phường|Thị Nại", "Phường|Ghềnh Ráng", "Phường|Nguyễn Văn Cừ"],
  },
  "Tỉnh|Khánh Hòa": {
    "Thành phố|Nha Trang": ["Phường|Phương Sài", "Phường|Lộc Thọ", "Phường|Vĩnh Hải"],
    "Thành phố|Cam Ranh": ["Phường|Cam Linh", "Phường|Ba Ngòi"],
  },
  "Thành phố|Hồ Chí Minh": {
    "Quận|Tân Phú": ["Phường|Sơn Kỳ", "Phường|Tây Thạnh", "Phường|Hòa Thạnh"],
    "Quận|Bình Thạnh": ["Phường|Thanh Đa", "Phường|Bình Quới", "Phường|Thị Nghè"],
    "Thành phố|Thủ Đức": ["Phường|Bình Thọ", "Phường|Linh Chiểu", "Phường|Thảo Điền"],
    "Huyện|Nhà Bè": ["Thị trấn|Nhà Bè", "Xã|Phước Kiển", "Xã|Phú Xuân"],
  },
  "Tỉnh|Đồng Nai": {
    "Thành phố|Biên Hòa": ["Phường|Tân Mai", "Phường|Thống Nhất", "Phường|Quyết Thắng"],
    "Thành phố|Long Khánh": ["Phường|Xuân An", "Phường|Xuân Hòa"],
  },
  "Tỉnh|Bà Rịa - Vũng Tàu": {
    "Thành phố|Vũng Tàu": ["Phường|Thắng Tam", "Phường|Rạch Dừa", "Phường|Nguyễn An Ninh"],
    "Thành phố|Bà Rịa": ["Phường|Phước Hưng", "Phường|Long Toàn"],
  },
  "Thành phố|Cần Thơ": {
    "Quận|Ninh Kiều": ["Phường|Xuân Khánh", "Phường|An Cư", "Phường|Tân An"],
    "Quận|Cái Răng": ["Phường|Lê Bình", "Phường|Hưng Phú"],
  },
};

/**
 * The position among its siblings, counted from 1, makes the code. An area inserted before others
 * therefore changes the codes and ids of those after it, and of what lies in them. Two digits are
 * enough for 99 siblings.
 */
const describe = (label: string, index: number, parent: string): Region => {
  const [type, name] = label.split("|");
  const code = `${parent}${`${index + 1}`.padStart(2, "0")}`;
  return { id: Number(`1${code}`), code, type, name, parent };
};

export const provinces = Object.keys(areas).map((label, index) => describe(label, index, ""));

/**
 * The index of a province's districts finds the province itself, since Object.keys and
 * Object.values go through the table in the same order.
 */
export const districts = Object.values(areas).flatMap((inProvince, index) =>
  Object.keys(inProvince).map((label, position) => describe(label, position, provinces[index].code)),
);

/**
 * Flattened to one list of wards for each district, in the order of the districts, so that the
 * index finds the parent. The fifth list, at index 4, belongs to Lê Chân with the code "0201", so
 * its Trại Cau becomes "020101".
 */
export const wards = Object.values(areas)
  .flatMap(inProvince => Object.values(inProvince))
  .flatMap((inDistrict, index) =>
    inDistrict.map((label, position) => describe(label, position, districts[index].code)),
  );

/** Whether there is such a ward in such a district of such a province. */
export function isPlace(province: string, district: string, ward: string): boolean {
  // Names are compared exactly and without the kind of area. The parents keep apart areas of the
  // same name in different places.
  const codesOf = (regions: Region[], name: string, parents: string[]) =>
    regions.filter(region => region.name === name && parents.includes(region.parent)).map(({ code }) => code);
  // For Hồ Chí Minh and Nhà Bè this goes from "08" to "0804", under which the ward Phú Xuân is
  // then found as "080403".
  const inProvince = codesOf(districts, district, codesOf(provinces, province, [""]));
  // An unknown province or district leaves no parents to match, so the answer is false without a
  // check of its own.
  return codesOf(wards, ward, inProvince).length > 0;
}
