/** Choices that look random but are the same for the same name every time. */
export interface Choice {
  pick<T>(list: readonly T[]): T;
  between(least: number, most: number): number;
}

export function numberOf(name: string) {
  let number = 2166136261;
  for (const letter of name) number = Math.imul(number ^ (letter.codePointAt(0) ?? 0), 16777619);
  return number >>> 0;
}

export function chooseBy(name: string): Choice {
  let state = numberOf(name);

  const next = () => {
    state = Math.imul(state ^ (state >>> 15), 2246822519) + 0x9e3779b9;
    const mixed = Math.imul(state ^ (state >>> 13), 3266489917);
    return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
  };

  return {
    pick: list => list[Math.floor(next() * list.length)],
    between: (least, most) => least + next() * (most - least),
  };
}

/** The longest of these words that the slug holds between its hyphens. */
export const longestIn = (slug: string, words: string[], spelt = (word: string) => word) =>
  words.filter(word => `-${slug}-`.includes(`-${spelt(word)}-`)).sort((a, b) => b.length - a.length)[0];
