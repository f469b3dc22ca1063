import { Hono } from "hono";
import { success } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import type { SignedRequest } from "../core/SandboxState";
import { addressBooks } from "./addressBooks";
import { districts, provinces, type Region, wards } from "./regions";

/** The areas that an address is made of, and the members' address books. */
export function addressRoutes() {
  const routes = new Hono<SignedRequest>();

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
      const search = plain(c.req.query("search") ?? "");
      const found = regions.filter(region => region.parent === parent && plain(region.name).includes(search));
      return success(c, found.map(describeRegion));
    });
  }

  routes.get("/api/loyalty/list-address/index", membersOnly, c => {
    const book = addressBooks[c.var.member.phone] ?? [];
    return success(
      c,
      book.map(({ ward: wardName, ...address }) => {
        const ward = wards.find(({ name }) => name === wardName);
        const district = districts.find(({ code }) => code === ward?.parent);
        const province = provinces.find(({ code }) => code === district?.parent);
        return {
          ...address,
          province: province && describeRegion(province),
          district: district && describeRegion(district),
          wards: ward && describeRegion(ward),
        };
      }),
    );
  });

  return routes;
}

/** Names are found without their accents too. */
const plain = (name: string) =>
  name.normalize("NFD").replace(/\p{M}/gu, "").toLowerCase().replaceAll("đ", "d").trim();

function describeRegion({ parent, ...region }: Region) {
  return region;
}
