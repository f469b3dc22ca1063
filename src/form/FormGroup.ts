import { FormControl } from "./FormControl";

/** The fields that only a business fills in. */
const B2B_NAMES = ["value", "businessAddress", "b2bAuthorizer"];

/** The fields of a form, in their order. One that is asked for and missing is added. */
export class FormGroup {
  private readonly controls = new Map<string, FormControl>();

  /** A text is the name of an empty field. */
  constructor(list: (string | FormControl)[]) {
    for (const item of list) {
      const control = typeof item === "string" ? new FormControl(item) : item;
      this.controls.set(control.name, control);
    }
  }

  getFormControl(name: string): FormControl {
    const control = this.controls.get(name) ?? new FormControl(name);
    this.controls.set(name, control);
    return control;
  }

  getValue(name: string): string {
    return this.getFormControl(name).value;
  }

  getAllValue(): Record<string, string> {
    return this.valuesOf(() => true);
  }

  getAllValueNotB2B(): Record<string, string> {
    return this.valuesOf(name => !B2B_NAMES.includes(name));
  }

  /** What registers a business, with its consent. */
  getValueB2B(): Record<string, string | boolean> {
    return { ...this.valuesOf(name => B2B_NAMES.includes(name)), b2bConsent: true };
  }

  private valuesOf(isAsked: (name: string) => boolean): Record<string, string> {
    const controls = [...this.controls.values()].filter(control => isAsked(control.name));
    return Object.fromEntries(controls.map(control => [control.name, control.value]));
  }
}
