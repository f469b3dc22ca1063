interface Pictured {
  /** What it is for, where it isn't for everything. */
  picture?: string;
  discount: number;
  percent?: number;
}

/** A voucher's picture has what it takes off. */
export function pictureOf({ picture, discount, percent }: Pictured): string {
  const worth = percent ? `${percent}pc` : `${discount}d`;
  return `/pictures/voucher/${picture ? `${picture}-` : ""}${worth}`;
}
