import { expect, test } from "vitest";
import { JsonReader } from "~/core/JsonReader";
import { readCatalog } from "./Catalog";

test.each([
  ["https://my-zu.example/covers/7.jpg", "https://www.my-zu.example/covers/7.jpg"],
  ["https://www.my-zu.example/covers/7.jpg", "https://www.my-zu.example/covers/7.jpg"],
  ["https://pictures.my-zu.example/7.jpg", "https://pictures.my-zu.example/7.jpg"],
  ["/pictures/leaflet/7-cover", "/pictures/leaflet/7-cover"],
])("the cover %s is at %s", (bannerUrl, cover) => {
  const json = new JsonReader({ id: 7, bannerUrl, listURLimage: [] });
  expect(readCatalog(json).cover).toBe(cover);
});
