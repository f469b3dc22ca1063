/*
 * Serves what the home page is made of: shortcuts, banners, highlights and pop-ups. The content
 * lies in the neighbouring modules as plain lists, and the routes give it the keys the app reads,
 * add the picture folders and choose the language. Ids of shortcuts, banners and highlights come
 * from the order of those lists. Dates are counted from today, so nothing here runs out.
 */
import { Hono } from "hono";
import { day } from "../core/day";
import { success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import { BadRequest, refuse } from "../core/refuse";
import type { SignedRequest } from "../core/SandboxState";
import { say } from "../core/say";
import { stores } from "../store/stores";
import { banners } from "./banners";
import { highlights } from "./highlights";
import { promotions } from "./promotions";
import { shortcuts } from "./shortcuts";

export function homeRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/home-button/get-list", async c => {
    // The fields are read but not used: the shortcuts are the same for each store.
    await readBody(c, { sitecode: "number", storeID: "number" });
    // The place in the list gives the id, the priority and the tracking id. The tenth shortcut
    // gets 10, 10 and "1001_010".
    return success(
      c,
      shortcuts.map(({ vi, en, picture, action, value, extra = "0" }, index) => ({
        id: index + 1,
        name_button_vi: vi,
        name_button_en: en,
        image_button: `/pictures/shortcut/${picture}`,
        bg_color_button: "#FFFFFF",
        color_text: "#444444",
        priority: index + 1,
        linkto: action,
        value,
        extra_value: extra,
        tracking_id: `1001_${`${index + 1}`.padStart(3, "0")}`,
        status: 1,
      })),
    );
  });

  routes.post("/api/catalog/get-banner-by-store", async c => {
    const { storeID, platform } = await c.req.parseBody();
    // A form carries text, so the store's number is compared as text, and the platform with "1"
    // rather than 1.
    if (!stores.some(({ id }) => `${id}` === storeID) || platform !== "1")
      return refuse(c, 400, "storeID_invalid");
    // Banners of all positions go out in one list, and `position` tells them apart.
    const banner = banners.map(({ position, picture, name, action, value, extra = "0" }, index) => ({
      id: index + 1,
      action,
      // The place in the middle is higher.
      linkImage: `/pictures/${position === 20 ? "landing" : "banner"}/${picture}`,
      value,
      extra_value: extra,
      fromDate: day(-3),
      toDate: day(4),
      position,
      name,
    }));
    return success(c, { banner });
  });

  routes.post("/api/highlight-slider/get-list", async c => {
    const { type, platform } = await readBody(c, { type: "number", platform: "number" });
    const found = highlights[type];
    if (!found || platform !== 1) throw new BadRequest("type_invalid");
    // The type is part of the id: the second of type 3 is 10 * 3 + 2 = 32. An eleventh would be
    // 41, which is the first of type 4, so ten to a list is the limit.
    return success(
      c,
      found.map(({ title, call, picture, action, value, extra = "0" }, index) => ({
        id: 10 * type + index + 1,
        title: say(c, title),
        cta_name: call ? say(c, call) : "",
        image: `/pictures/${picture}`,
        linkto: action,
        value,
        extra_value: extra,
        sort: index + 1,
        status: 1,
        date_from: day(-3),
        date_to: day(4),
      })),
    );
  });

  routes.post("/api/popup/get-popup-info", c => {
    // What is not named here, such as `repeat` and `action`, is passed on as it is, so a field
    // added to a promotion reaches the app too.
    const popup_list = promotions.map(({ picture, title, description, visit, ...promotion }) => ({
      ...promotion,
      extra_value: "0",
      image: `/pictures/${picture}`,
      title: say(c, title),
      description: say(c, description),
      cancel_text: "",
      visit_text: say(c, visit),
    }));
    return success(c, { popup_list });
  });

  return routes;
}
