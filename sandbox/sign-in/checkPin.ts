import type { Member } from "../member/Member";

/** Whether the PIN is the member's; wrong ones are counted, and a locked account takes none. */
export function checkPin(member: Member, pin: string): boolean {
  if (member.pinTries.isLocked) return false;
  const isRight = member.pin !== undefined && member.pin === pin;
  if (isRight) member.pinTries.reset();
  else member.pinTries.addWrong();
  return isRight;
}

/** Six digits that are neither all the same nor rise or fall by one. */
export function isStrongPin(pin: string): boolean {
  if (!/^\d{6}$/.test(pin)) return false;
  const steps = new Set([...pin].slice(1).map((digit, index) => Number(digit) - Number(pin[index])));
  return steps.size > 1 || ![-1, 0, 1].includes([...steps][0]);
}
