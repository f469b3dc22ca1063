/*
 * Serves the regions an address is chosen from, keeps the members' address books and finds a place
 * for an address. An address is stored with its ward alone; regionsOf derives district and
 * province from it, both to check what the app sends and to describe what it reads. The books live
 * in memory, one set for each call of addressRoutes, and a change replaces a member's list instead
 * of altering it.
 */
import { Hono } from "hono";
import { failure, success } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import { BadRequest } from "../core/refuse";
import type { SignedRequest } from "../core/SandboxState";
import { type Address, addressBooks } from "./addressBooks";
import { locate } from "./locate";
import { districts, provinces, type Region, wards } from "./regions";

/** The areas that an address is made of, and the members' address books. */
export function addressRoutes() {
  const routes = new Hono<SignedRequest>();
  const books = addressBooks();
  // Counts for all members together, so new ids start at 101 and stay clear of those in the
  // initial books.
  let lastId = 100;

  const lists: Record<string, Region[]> = {
    "get-list-province": provinces,
    "get-list-all-province": provinces,
    "get-list-district": districts,
    "get-list-wards": wards,
  };
  for (const [name, regions] of Object.entries(lists)) {
    routes.get(`/api/address/${name}`, c => {
      // The app writes a missing parent as the word.
      const parent = c.req.query("parent")?.replace("null", "") ?? "";
      // Both sides go through plain, so "cau" finds "Cầu Giấy". The letter đ is replaced by hand
      // there because normalizing does not split it. An empty search matches each name.
      const search = plain(c.req.query("search") ?? "");
      const found = regions.filter(region => region.parent === parent && plain(region.name).includes(search));
      return success(c, found.map(describeRegion));
    });
  }

  routes.get("/api/loyalty/list-address/index", membersOnly, c =>
    success(c, (books[c.var.member.username] ?? []).map(describeAddress)),
  );

  // Both actions share one handler: store must come without an id, edit with one.
  for (const action of ["store", "edit"]) {
    routes.post(`/api/loyalty/${action}-address/index`, membersOnly, async c => {
      const { phone, username } = c.var.member;
      const body = await readBody(c, {
        id: "number?",
        first_administration_id: "number",
        second_administration_id: "number",
        third_administration_id: "number",
        street: "text",
        lat: "number",
        lng: "number",
        default: "boolean",
        phone: "text",
      });
      // The ward decides, and the district and province sent along must be the ones it belongs to.
      // An unknown ward has neither and is refused as well.
      const regions = regionsOf(body.third_administration_id);
      const isPlace =
        regions.district?.id === body.second_administration_id &&
        regions.province?.id === body.first_administration_id;
      if (!isPlace || body.phone !== phone || (action === "edit") !== (body.id !== undefined))
        throw new BadRequest("address_invalid");
      if (body.street.trim() === "") return failure(c, "street_invalid");

      const book = books[username] ?? [];
      // The id is looked for only in the member's own book, so nobody can edit the address of
      // another.
      if (body.id !== undefined && book.every(({ id }) => id !== body.id)) return failure(c, "k_empty");
      if (body.id === undefined) lastId += 1;
      const { street: address, third_administration_id: ward, lat, lng, default: isDefault } = body;
      const saved: Address = { id: body.id ?? lastId, address, ward, lat, lng, default: isDefault };
      // A new default takes the mark from the others, which keeps a book at no more than one.
      // Saving an address that is not the default leaves the others as they are.
      const others = book.map(other => (isDefault ? { ...other, default: false } : other));
      const isKnown = book.some(({ id }) => id === saved.id);
      // An edited address keeps its place in the list, and a new one goes to the end.
      books[username] = isKnown
        ? others.map(other => (other.id === saved.id ? saved : other))
        : [...others, saved];
      return success(c, { id: saved.id });
    });
  }

  routes.post("/api/loyalty/remove-address/index", membersOnly, async c => {
    const { address_id } = await readBody(c, { address_id: "number" });
    const book = books[c.var.member.username] ?? [];
    // An id that is not in the book removes nothing, and the answer is still a success.
    books[c.var.member.username] = book.filter(({ id }) => id !== address_id);
    return success(c, null);
  });

  routes.post("/api/order2/geo-coding", async c => {
    const { address, debug } = await c.req.parseBody();
    if (typeof address !== "string" || debug !== "0") throw new BadRequest("address_invalid");
    const place = locate(address);
    return place ? success(c, "", { data: place }) : failure(c, "not_found");
  });

  return routes;
}

/** Names are found without their accents too. */
const plain = (name: string) =>
  name.normalize("NFD").replace(/\p{M}/gu, "").toLowerCase().replaceAll("đ", "d").trim();

/**
 * Climbs from the ward by way of the parent, which holds the code of the region above and not its
 * id. If a step finds nothing, those above it are undefined too.
 */
function regionsOf(wardId: number) {
  const ward = wards.find(({ id }) => id === wardId);
  const district = districts.find(({ code }) => code === ward?.parent);
  const province = provinces.find(({ code }) => code === district?.parent);
  return { ward, district, province };
}

/**
 * The ward's id gives way to the three regions themselves, with the ward under the name "wards".
 */
function describeAddress({ ward: wardId, ...address }: Address) {
  const { ward, district, province } = regionsOf(wardId);
  return {
    ...address,
    province: province && describeRegion(province),
    district: district && describeRegion(district),
    wards: ward && describeRegion(ward),
  };
}

/**
 * The parent serves only to link the regions here and is left out of the answer.
 */
function describeRegion({ parent, ...region }: Region) {
  return region;
}
