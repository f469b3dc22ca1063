import { makeAutoObservable } from "mobx";
import type { ChangeEvent } from "react";

/** One field of a form: `<input {...control.field} />` shows it and keeps it up to date. */
export class FormControl {
  value: string;

  constructor(
    readonly name: string,
    { initialValue = "" } = {},
  ) {
    this.value = initialValue;
    makeAutoObservable(this, { name: false }, { autoBind: true });
  }

  setValue(value: string): void {
    this.value = value;
  }

  get field() {
    const onChange = (event: ChangeEvent<HTMLInputElement | HTMLTextAreaElement | HTMLSelectElement>) =>
      this.setValue(event.target.value);
    return { name: this.name, value: this.value, onChange };
  }
}
