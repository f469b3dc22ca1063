import { FormControl } from "./FormControl";

/** The fields that only a business fills in. */
const B2B_NAMES = ["value", "businessAddress", "b2bAuthorizer"];

/**
 * The fields of a form, in their order. Only those in `Name` can be asked for, and one of them that is missing is added.
 * A form that has more of them serves where fewer are asked for (`in`).
 */
export class FormGroup<in Name extends string> {
  private readonly controls = new Map<string, FormControl>();

  /** A text is the name of an empty field. */
  constructor(list: (Name | FormControl<Name>)[]) {
    for (const item of list) {
      const control = typeof item === "string" ? new FormControl(item) : item;
      this.controls.set(control.name, control);
    }
  }

  getFormControl(name: Name): FormControl {
    const control = this.controls.get(name) ?? new FormControl(name);
    this.controls.set(name, control);
    return control;
  }

  getValue(name: Name): string {
    return this.getFormControl(name).value;
  }

  setValues(values: Partial<Record<Name, string>>): void {
    for (const [name, value] of Object.entries(values) as [Name, string][]) {
      this.getFormControl(name).setValue(value);
    }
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
