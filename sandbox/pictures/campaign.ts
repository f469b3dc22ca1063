import type { Language } from "../core/Devices";
import { campaignOf, words } from "./banner";
import { at, inLines, picture, write } from "./drawing";
import { ground, spark, stand } from "./scenery";

/** The strip with which the home page announces a campaign, 1200 x 400. */
export function drawCampaign(slug: string, language: Language) {
  const { choice, colours, title, offer, products } = campaignOf(slug);
  return picture(
    1200,
    400,
    ground(choice, colours, 1200, 400) +
      // The app's dots lie on the lower edge.
      at(0, -110, words(title[language], offer[language], colours)) +
      stand(products, 900, 335, 270, colours) +
      spark(640, 60, 24, "#fff") +
      spark(1140, 70, 32, colours.accent),
  );
}

/** A square tile of the home page. Its lower edge is kept free for a button. */
export function drawHighlight(slug: string, language: Language) {
  const { choice, colours, title, products } = campaignOf(slug);
  return picture(
    400,
    400,
    ground(choice, colours, 400, 400) +
      inLines(title[language])
        .map((line, index) => write(line, 200, 62 + index * 48, 44, { width: 360 }))
        .join("") +
      stand(products, 200, 284, 176, colours),
  );
}
