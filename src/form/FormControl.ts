import { makeAutoObservable } from "mobx";
import { phoneDigits } from "./phoneNumber";
import { type Fault, Validators } from "./Validators";

type Demands = {
  initialValue?: string;
  /** An address and a number bring their rule along, and their field gets the right keyboard. */
  kind?: keyof typeof Validators;
  /** Whether the form waits for it. Its field is marked. */
  isNeeded?: boolean;
  /** What the field says where there is nothing. */
  missingKey?: string;
} & (
  | { accepts?: undefined; wrongKey?: string }
  /** A rule of its own, and what the field says about a value that breaks it. */
  | { accepts: (value: string) => boolean; wrongKey: string }
);

/** What a field says where its control has no words of its own. */
const WORDS: Record<keyof typeof Validators, { wrongKey?: string }> = {
  text: {},
  email: { wrongKey: "email_incorrect" },
  phone: { wrongKey: "lx_wrong_phone_number" },
};

/**
 * One value of a form, and the rule that it has to meet. The parts in `ui/form` show it, keep it up to date and say
 * what is wrong with it:
 *
 *     new FormControl("email", { kind: "email" })
 *     new FormControl("street", { isNeeded: true, missingKey: "street_invalid" })
 */
export class FormControl<Name extends string = string> {
  /** What counts: a text without the blanks around it, a phone number with its 0. */
  value: string;
  /** What stands in the field. */
  typed: string;
  /** Whether it can't be changed any more. Then nothing is wrong with it. */
  isFixed = false;
  readonly kind: keyof typeof Validators;
  readonly isNeeded: boolean;
  private isTouched = false;

  constructor(
    readonly name: Name,
    private readonly demands: Demands = {},
  ) {
    const { initialValue = "", kind = "text", isNeeded = false } = demands;
    this.value = initialValue;
    this.typed = initialValue;
    this.kind = kind;
    this.isNeeded = isNeeded;
    makeAutoObservable<this, "demands">(
      this,
      { name: false, kind: false, isNeeded: false, demands: false },
      { autoBind: true },
    );
  }

  /** Takes a value as it is: one that is known, or that was chosen. */
  setValue(value: string): void {
    this.value = value;
    this.typed = value;
  }

  /** Takes what the shopper types. */
  type(typed: string): void {
    this.isTouched = true;
    this.typed = this.kind === "phone" ? phoneDigits(typed) : typed;
    this.value = this.kind === "phone" ? this.typed.replace(/^(?=[1-9])/, "0") : typed.trim();
  }

  fix(): void {
    this.isFixed = true;
  }

  /** Whether the form can be sent with it. */
  get isRight(): boolean {
    return this.fault === undefined;
  }

  /**
   * The key of what the field says. It tells at once what is wrong, but not of a number that is still being typed, and
   * of nothing at all only when there was something or the form was sent.
   */
  faultKey(isSent: boolean): string | undefined {
    const { missingKey = "personal_account_require", wrongKey = WORDS[this.kind].wrongKey } = this.demands;
    if (this.fault === "empty") return isSent || this.isTouched ? missingKey : undefined;
    const isUnfinished = this.kind === "phone" && this.value.length < 10;
    return this.fault && (isSent || !isUnfinished) ? wrongKey : undefined;
  }

  private get fault(): Fault {
    if (this.isFixed) return undefined;
    const fault = Validators[this.kind](this.value);
    if (fault === "empty") return this.isNeeded ? fault : undefined;
    return fault ?? (this.demands.accepts?.(this.value) === false ? "not match" : undefined);
  }
}
