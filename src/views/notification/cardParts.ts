import type { Card, CardContainer, CardElement } from "~/platform/engagementCards";

/** What a card shows stands in its first container, each part at a place of its own. */
export const cardParts = {
  container: ({ containers }: Card): CardContainer | undefined => containers[0],
  header: (card: Card) => findElement(card, "text", 1),
  message: (card: Card) => findElement(card, "text", 2),
  image: (card: Card) => findElement(card, "image"),
  button: (card: Card) => findElement(card, "button"),
};

function findElement(card: Card, kind: CardElement["kind"], id?: number): CardElement | undefined {
  const elements = cardParts.container(card)?.elements;
  return elements?.find(element => element.kind === kind && (id === undefined || element.id === id));
}

/** A colour of the service as one of the page. */
export function colorFromHex(text: string | undefined): string | undefined {
  return text && `#${text.replaceAll("#", "")}`;
}
