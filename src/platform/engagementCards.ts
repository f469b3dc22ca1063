import { ask, hear, tell } from "./service";

/** What a tap asks for: among others a "type", a "value" and an "extraValue". */
export type CardAction = Record<string, string>;

export interface CardElement {
  id: number;
  kind: "text" | "image" | "button";
  /** HTML, or the address of an image. */
  content: string;
  actions: CardAction[];
}

export interface CardContainer {
  /** Hexadecimal. */
  backgroundColor?: string;
  elements: CardElement[];
  actions: CardAction[];
}

/** A message that stays in the shopper's inbox. */
export interface Card {
  id: string;
  category: string;
  template: "basic" | "illustration";
  containers: CardContainer[];
  /** Whether the shopper has opened it. */
  isClicked: boolean;
  isPinned: boolean;
  /** In seconds since 1970. */
  updatedAt: number;
}

export interface CardInfo {
  /** Whether the cards of all categories also stand together. */
  showAll: boolean;
  categories: string[];
  cards: Card[];
}

/** The sync of the phone's cards with the service. */
interface CardSync {
  hasUpdates: boolean;
}

/** What the app was last given. */
let known = "";

/**
 * The card inbox of the engagement service. On a device: MoEngage's, with the workspace of `engagement`. On a
 * developer's machine the sandbox has some cards.
 */
export const engagementCards = {
  initialise(): void {
    tell("engagement", "initialiseCards");
  },
  /** The shopper looks at the inbox, which syncs the cards. Returns how to close it. */
  inboxShown(onSync: (sync: CardSync) => void): () => void {
    const stopHearing = hear("engagement", "cardSync", onSync);
    tell("engagement", "inboxShown");
    return () => {
      stopHearing();
      tell("engagement", "inboxClosed");
    };
  },
  /** Nothing when they can't be had. */
  async getInfo(): Promise<CardInfo | undefined> {
    const info = await askForCards();
    known = JSON.stringify(info);
    return info;
  },
  async refresh(): Promise<CardSync> {
    return { hasUpdates: JSON.stringify(await askForCards()) !== known };
  },
  delivered(): void {
    tell("engagement", "cardsDelivered");
  },
  shown({ id }: Card): void {
    tell("engagement", "cardShown", { id });
  },
  /** The element is that of the card that was tapped; -1 for the card itself. */
  clicked({ id }: Card, elementId: number): void {
    tell("engagement", "cardClicked", { id, elementId });
  },
  delete({ id }: Card): void {
    tell("engagement", "deleteCard", { id });
  },
};

function askForCards(): Promise<CardInfo | undefined> {
  return ask("engagement", `cards?language=${document.documentElement.lang}`);
}
