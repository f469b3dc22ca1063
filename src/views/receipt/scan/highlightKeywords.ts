interface Part {
  part: string;
  isKeyword: boolean;
}

/** Cuts a text at its keywords, which count only in the order in which they are given. */
export function highlightKeywords(text: string, keywords: string[]): Part[] {
  const parts: Part[] = [];
  let rest = text;
  for (const keyword of keywords) {
    // Every other piece is the keyword itself, as the text writes it.
    const pieces = rest.split(new RegExp(`(${keyword})`, "i"));
    rest = pieces.pop() ?? "";
    parts.push(...pieces.map((part, index) => ({ part, isKeyword: index % 2 === 1 })));
  }
  return [...parts, { part: rest, isKeyword: false }].filter(({ part }) => part);
}
