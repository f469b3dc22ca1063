import { makeAutoObservable } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import { type Card, engagementCards } from "~/platform/engagementCards";

/** What happened to a card. */
export type CardActionEvent = "CLICK" | "DELETE" | "SHOWN";

/** The element is that of the card that was tapped; -1 for the card itself. */
export type CardActionCallback = (event: CardActionEvent, card: Card, elementId: number) => void;

const ALL = "All";

/** The cards of the engagement service, as long as the shopper looks at them. */
export class CardInbox {
  readonly info = new ApiResponse(engagementCards.getInfo);

  constructor() {
    makeAutoObservable(this, { info: false }, { autoBind: true });
  }

  /** The names of the tabs. */
  get categories(): string[] {
    const { showAll, categories = [] } = this.info.data ?? {};
    return showAll && categories.length > 0 ? [ALL, ...categories] : categories;
  }

  /** Returns how to close it. */
  open(): () => void {
    const close = engagementCards.inboxShown(({ hasUpdates }) => hasUpdates && this.info.load());
    void this.info.get();
    engagementCards.initialise();
    return close;
  }

  cardsOf(category: string): Card[] {
    const { cards = [] } = this.info.data ?? {};
    return category === ALL ? cards : cards.filter(card => card.category === category);
  }

  async refresh(): Promise<void> {
    const { hasUpdates } = await engagementCards.refresh();
    engagementCards.delivered();
    if (hasUpdates) await this.info.load();
  }

  /** Tells the service what happened to a card. */
  onCardAction(event: CardActionEvent, card: Card, elementId: number): void {
    if (event === "SHOWN") engagementCards.shown(card);
    if (event === "CLICK") engagementCards.clicked(card, elementId);
    if (event !== "DELETE") return;
    engagementCards.delete(card);
    const { data } = this.info;
    if (data) this.info.completed({ ...data, cards: data.cards.filter(it => it !== card) });
    void this.info.load();
  }
}
