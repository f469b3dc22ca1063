/** A name as a slug spells it. */
export const spell = (name: string) =>
  name.normalize("NFD").replace(/\p{M}/gu, "").replace(/đ/gi, "d").toLowerCase().replace(/ /g, "-");
