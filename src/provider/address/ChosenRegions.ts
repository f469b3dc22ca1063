import { runInAction } from "mobx";
import type { FormControl } from "~/form/FormControl";
import type { FormGroup } from "~/form/FormGroup";
import { text } from "~/locale/AppTranslations";
import type { AddressLevel, Region } from "~/model/address/Region";
import { AddressRepository } from "~/repository/address/AddressRepository";
import { LEFT, untilLeft } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";

/** The fields that hold the names of the regions, from the top. */
const FIELDS = { province: "province", district: "district", wards: "ward" } as const;
type Field = (typeof FIELDS)[AddressLevel];
const LEVELS = Object.keys(FIELDS) as AddressLevel[];

/** What a level is chosen in, and what the member reads while that is missing. */
const ABOVE = {
  district: { level: "province", hint: "province_first" },
  wards: { level: "district", hint: "district_first" },
} as const;

/** The regions that the address of a form names. */
export class ChosenRegions {
  private readonly known: Partial<Record<AddressLevel, Region>> = {};
  /** The look-up that is on its way. */
  private finding?: Promise<void>;

  constructor(private readonly form: FormGroup<Field>) {}

  control(level: AddressLevel): FormControl {
    return this.form.getFormControl(FIELDS[level]);
  }

  regionOf(level: AddressLevel): Region | undefined {
    return this.known[level];
  }

  /**
   * The code of the region in which one of this level is chosen. Where only its name is known yet, it is looked up.
   * Without one, the member is told what comes first.
   */
  async parentOf(level: AddressLevel): Promise<string | undefined> {
    if (level === "province") return "";
    const above = ABOVE[level];
    const isNamed = !this.known[above.level] && this.control(above.level).value !== "";
    if (isNamed && (await untilLeft(() => this.find())) === LEFT) return undefined;
    const region = this.known[above.level];
    if (!region) AppSnackBar.showFlushbar(text(above.hint));
    return region?.code;
  }

  /** Takes a region. What was chosen within another one before goes. */
  choose(level: AddressLevel, region: Region): void {
    runInAction(() => {
      for (const each of LEVELS.slice(LEVELS.indexOf(level))) {
        this.known[each] = undefined;
        this.control(each).setValue("");
      }
      this.known[level] = region;
      this.control(level).setValue(region.name);
    });
  }

  /** Looks up the regions whose names the form was filled with. What the member chooses meanwhile stays. */
  find(): Promise<void> {
    this.finding ??= this.findEach().finally(() => (this.finding = undefined));
    return this.finding;
  }

  private async findEach(): Promise<void> {
    let parent: string | undefined;
    for (const level of LEVELS) {
      const region = this.known[level] ?? (await this.findByName(level, parent));
      if (!region) return;
      parent = region.code;
    }
  }

  private async findByName(level: AddressLevel, parent: string | undefined): Promise<Region | undefined> {
    const name = this.control(level).value;
    const regions = name ? await AddressRepository.loadListRegion(level, { parent }) : undefined;
    if (this.control(level).value !== name) return undefined;
    this.known[level] ??= regions?.find(region => region.name === name);
    return this.known[level];
  }
}
