/*
 * Checks how chosen regions and searched lists keep in step with answers that come late, fail or
 * arrive out of order. The repository's look-up is replaced by a spy whose behaviour each test
 * sets for itself, while the form is a real one, made anew each time.
 */
import { beforeEach, expect, test, vi } from "vitest";

const { showFlushbar } = vi.hoisted(() => ({ showFlushbar: vi.fn() }));
vi.mock("~/ui/message/AppSnackBar", () => ({ AppSnackBar: { showFlushbar } }));

import { JsonReader } from "~/core/JsonReader";
import { FormGroup } from "~/form/FormGroup";
import { type Region, readRegion } from "~/model/address/Region";
import { AddressRepository } from "~/repository/address/AddressRepository";
import { ChosenRegions } from "./ChosenRegions";
import { RegionList } from "./RegionList";

const region = (id: number, name: string) =>
  readRegion(new JsonReader({ id, name, code: `${id}`, type: "" }));
const [hanoi, hue, longBien, boDe] = ["Hà Nội", "Huế", "Long Biên", "Bồ Đề"].map((name, i) =>
  region(i + 1, name),
);

const loadListRegion = vi.spyOn(AddressRepository, "loadListRegion");
let form: FormGroup<"province" | "district" | "ward">;
let regions: ChosenRegions;
const names = () => Object.values(form.getAllValue());

beforeEach(() => {
  form = new FormGroup(["province", "district", "ward"]);
  regions = new ChosenRegions(form);
});

test("a level is chosen in the one above it, and goes when that changes", async () => {
  expect(await regions.parentOf("province")).toBe("");
  expect(await regions.parentOf("district")).toBeUndefined();
  expect(await regions.parentOf("wards")).toBeUndefined();
  expect(showFlushbar.mock.calls).toEqual([["province_first"], ["district_first"]]);

  regions.choose("province", hanoi);
  regions.choose("district", longBien);
  regions.choose("wards", boDe);
  expect(await regions.parentOf("wards")).toBe(longBien.code);
  // Even the same district chosen again clears the ward, since choosing empties its own level and
  // all below before it fills in the name.
  regions.choose("district", longBien);
  expect(names()).toEqual(["Hà Nội", "Long Biên", ""]);
  regions.choose("province", hue);
  expect(names()).toEqual(["Huế", "", ""]);
  expect(await regions.parentOf("wards")).toBeUndefined();
});

test("regions known by name are looked up from the top, and what is chosen meanwhile stays", async () => {
  const lists = { province: [hue, hanoi], district: [longBien], wards: [boDe] };
  loadListRegion.mockImplementation(async level => lists[level as keyof typeof lists]);
  form.setValues({ province: "Hà Nội", district: "Long Biên", ward: "Bồ Đề" });

  await regions.find();
  const parents = loadListRegion.mock.calls.map(([, options]) => options?.parent);
  // Each look-up needs the code found one level up, so the calls run in sequence and the province
  // has no parent.
  expect(parents).toEqual([undefined, hanoi.code, longBien.code]);
  expect(regions.regionOf("wards")).toBe(boDe);

  // Shares the filled form but knows no regions yet, so it has to look up all three names again.
  const others = new ChosenRegions(form);
  const found = others.find();
  // The look-up has already read "Hà Nội". When its answer comes the field says "Huế", so the
  // answer is dropped and the search ends there.
  others.choose("province", hue);
  await found;
  expect(await others.parentOf("district")).toBe(hue.code);
  expect(names()).toEqual(["Huế", "", ""]);
});

test("a region that couldn't be looked up is looked up again when one in it is chosen", async () => {
  form.getFormControl("province").setValue("Hà Nội");
  // The first look-up gives nothing, so the province stays a mere name. Asking for the parent of a
  // district then starts a second one, which finds it.
  loadListRegion.mockResolvedValueOnce(undefined).mockResolvedValue([hanoi]);
  await regions.find();
  expect(await regions.parentOf("district")).toBe(hanoi.code);
});

test("of several searches the last one asked for counts, and a failed one leaves the list", async () => {
  const answers: ((regions: Region[] | undefined) => void)[] = [];
  loadListRegion.mockImplementation(() => new Promise(answer => answers.push(answer)));
  // A timer fires only after the pending promise callbacks have run, so the answers have been
  // taken in by then.
  const settle = () => new Promise(resolve => setTimeout(resolve));

  const list = new RegionList("province", "");
  void list.regions.get();
  list.find("h");
  list.find("hu");
  // Answers come in reverse: 2 belongs to "hu", 1 to "h" and 0 to the first load. The later
  // arrivals must not replace the list of "hu".
  answers[2]([hue]);
  answers[1]([hanoi, hue]);
  answers[0]([hanoi, hue, longBien]);
  await settle();
  expect(list.regions.data).toEqual([hue]);

  list.find("huế");
  answers[3](undefined);
  await settle();
  expect(list.regions.data).toEqual([hue]);
  expect(loadListRegion.mock.calls.at(-1)).toEqual(["all-province", { parent: undefined, search: "huế" }]);
});
