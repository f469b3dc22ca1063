/*
 * Serves the cards and remembers in memory which were clicked or deleted. Clicks and deletions
 * just add ids to two sets, shared by whoever asks, and the list is built afresh from
 * describeCards and those sets.
 */
import { Hono } from "hono";
import type { CardInfo } from "../../src/platform/engagementCards";
import { readBody } from "../core/readBody";
import type { SignedRequest } from "../core/SandboxState";
import { describeCards } from "./cards";

/** The card inbox of the engagement service. */
export function cardRoutes() {
  const routes = new Hono<SignedRequest>();
  const clicked = new Set<string>();
  const deleted = new Set<string>();

  routes.get("/services/engagement/cards", c => {
    const sent = describeCards(c.req.query("language") === "en" ? "en" : "vi");
    const cards = sent
      .filter(({ id }) => !deleted.has(id))
      .map(card => ({ ...card, isClicked: card.isClicked || clicked.has(card.id) }));
    // Taken from the cards as sent, so the order holds when cards are deleted; a category goes
    // with its last card.
    const categories = [...new Set(sent.map(({ category }) => category))].filter(name =>
      cards.some(({ category }) => category === name),
    );
    return c.json<CardInfo>({ showAll: true, categories, cards });
  });

  routes.post("/services/engagement/cardClicked", async c => {
    clicked.add((await readBody(c, { id: "text", elementId: "number" })).id);
    return c.body(null, 204);
  });

  routes.post("/services/engagement/deleteCard", async c => {
    deleted.add((await readBody(c, { id: "text" })).id);
    return c.body(null, 204);
  });

  return routes;
}
