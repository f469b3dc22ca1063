import { GlobalConfig } from "~/core/GlobalConfig";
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

/** A moment as "05 May,24 08:30 AM", in the words of the app's language. */
export function getDateFromMillis(milliseconds: number): string {
  const format = new Intl.DateTimeFormat(GlobalConfig.languageCode || undefined, {
    day: "2-digit",
    month: "short",
    year: "2-digit",
    hour: "2-digit",
    minute: "2-digit",
    hour12: true,
  });
  const parts = format.formatToParts(milliseconds).map(({ type, value }) => [type, value]);
  const { day, month, year, hour, minute, dayPeriod } = Object.fromEntries(parts);
  return `${day} ${month},${year} ${hour}:${minute} ${dayPeriod}`;
}
