/**
 * Turns a version text into comparable parts and back. `parse` is the only way to an instance: it
 * matches this pattern, whose groups 1, 3 and 5 hold the numbers, the pre-release and the build,
 * and throws on whatever doesn't fit. `compareTo` then works on the parsed numbers first and on
 * the pre-release last, and `isBelow` rests on it.
 */
const FORMAT = /^([\d.]+)(-([0-9A-Za-z\-.]+))?(\+([0-9A-Za-z\-.]+))?$/;

/** A semantic version: major.minor.patch, with a pre-release and a build where it has them. */
export class Version {
  readonly major: number;
  readonly minor: number;
  readonly patch: number;
  readonly preRelease: string[];
  readonly build: string;

  private constructor(numbers: number[], preRelease: string[], build: string) {
    [this.major, this.minor, this.patch] = numbers;
    this.preRelease = preRelease;
    this.build = build;
  }

  static parse(text: string): Version {
    if (text.trim() === "") throw new SyntaxError("Cannot parse empty string into version");
    const match = FORMAT.exec(text);
    if (!match) throw new SyntaxError("Not a properly formatted version string");

    const numbers = match[1].split(".").slice(0, 3);
    if (numbers.length < 3 || numbers.includes("")) {
      throw new SyntaxError("Not a properly formatted version string");
    }
    const preRelease = match[3]?.split(".") ?? [];
    if (preRelease.includes("")) throw new RangeError("preRelease semgents must not be null or empty");
    if (numbers.every(number => Number(number) === 0)) {
      throw new RangeError("At least one component of the version number must be greater than 0");
    }
    return new Version(numbers.map(Number), preRelease, match[5] ?? "");
  }

  /** Below 0 when this version comes before the other, above 0 when it comes after. The build plays no part. */
  compareTo(other: Version): number {
    // A difference of 0 is falsy and passes on to the next part, so the first part that differs
    // decides: 2.4.0 against 2.3.6 gives 0, then 1.
    return (
      this.major - other.major ||
      this.minor - other.minor ||
      this.patch - other.patch ||
      comparePreReleases(this.preRelease, other.preRelease)
    );
  }

  isBelow(other: Version): boolean {
    return this.compareTo(other) < 0;
  }

  toString(): string {
    const preRelease = this.preRelease.length > 0 ? `-${this.preRelease.join(".")}` : "";
    const build = this.build ? `+${this.build}` : "";
    return `${this.major}.${this.minor}.${this.patch}${preRelease}${build}`;
  }
}

function comparePreReleases(a: string[], b: string[]): number {
  // A release comes after its own pre-releases.
  if (a.length === 0 || b.length === 0) return b.length - a.length;
  // Runs to the longer length so that a missing part is noticed: "alpha" runs out before "alpha.1"
  // and comes first.
  for (let i = 0; i < Math.max(a.length, b.length); i++) {
    if (a[i] === b[i]) continue;
    if (a[i] === undefined || b[i] === undefined) return a[i] === undefined ? -1 : 1;
    const [aIsNumber, bIsNumber] = [a[i], b[i]].map(part => /^\d+$/.test(part));
    // Compared as numbers, 2 comes before 10; as texts, "10" would come first.
    if (aIsNumber && bIsNumber) return Number(a[i]) - Number(b[i]);
    // A numeric part comes before one with letters, so "alpha.1" is below "alpha.beta".
    if (aIsNumber !== bIsNumber) return aIsNumber ? -1 : 1;
    return a[i] < b[i] ? -1 : 1;
  }
  return 0;
}
