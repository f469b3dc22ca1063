import { makeAutoObservable, observableRef, runInAction } from "mobx";
import type { Status } from "~/core/ApiResponse";
import { type Card, engagementCards } from "~/platform/engagementCards";

/** What happened to a card. */
export type CardActionEvent = "CLICK" | "DELETE" | "SHOWN";

/** The element is that of the card that was tapped; -1 for the card itself. */
export type CardActionCallback = (event: CardActionEvent, card: Card, elementId: number) => void;

const ALL = "All";

/** The cards of the engagement service, as long as the shopper looks at them. */
export class CardInbox {
  status: Status = "loading";
  cards: Card[] = [];
  /** The names of the tabs. */
  categories: string[] = [];

  constructor() {
    makeAutoObservable(this, { cards: observableRef, categories: observableRef }, { autoBind: true });
  }

  /** Returns how to close it. */
  open(): () => void {
    const close = engagementCards.inboxShown(({ hasUpdates }) => hasUpdates && this.fetchCards());
    void this.fetchCards();
    engagementCards.initialise();
    return close;
  }

  cardsOf(category: string): Card[] {
    return category === ALL ? this.cards : this.cards.filter(card => card.category === category);
  }

  /** Cards that are there already stay when no new ones can be had. */
  async fetchCards(): Promise<void> {
    if (this.status === "error") this.status = "loading";
    const info = await engagementCards.getInfo();
    runInAction(() => {
      this.status = info ? "success" : "error";
      if (!info) return;
      this.cards = info.cards;
      this.categories =
        info.showAll && info.categories.length > 0 ? [ALL, ...info.categories] : info.categories;
    });
  }

  async refresh(): Promise<void> {
    const { hasUpdates } = await engagementCards.refresh();
    engagementCards.delivered();
    if (hasUpdates) await this.fetchCards();
  }

  /** Tells the service what happened to a card. */
  onCardAction(event: CardActionEvent, card: Card, elementId: number): void {
    if (event === "SHOWN") engagementCards.shown(card);
    if (event === "CLICK") engagementCards.clicked(card, elementId);
    if (event !== "DELETE") return;
    engagementCards.delete(card);
    this.cards = this.cards.filter(it => it !== card);
    void this.fetchCards();
  }
}
