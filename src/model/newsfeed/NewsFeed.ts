import type { JsonReader } from "~/core/JsonReader";

/** A page of the chain's news. */
export class NewsFeed {
  /** The brands and kinds of store that its items name. */
  readonly bu: Bu[];
  readonly message: NewsFeedItem[];

  constructor(json: JsonReader) {
    this.bu = json.list("bu", unit => new Bu(unit));
    this.message = json.list("message", item => new NewsFeedItem(item));
  }

  /** The business unit that an item shows. The chain as a whole, 1, gives way to a unit of its own. */
  parseBU({ bu }: NewsFeedItem): Bu | undefined {
    const shown = bu.find(id => id !== 1) ?? bu[0];
    return this.bu.find(({ id }) => id === shown);
  }
}

/** A business unit: one of the chain's brands or kinds of store. */
export class Bu {
  readonly id: number;
  readonly title: string;

  constructor(json: JsonReader) {
    this.id = json.int("id");
    this.title = json.text("title");
  }
}

export class NewsFeedItem {
  readonly id: number;
  readonly ctas: Cta[];
  /** The ids of the business units that it is about. */
  readonly bu: number[];
  readonly articleUrl?: string;

  constructor(json: JsonReader) {
    this.id = json.int("id");
    this.ctas = json.list("ctas", cta => new Cta(cta));
    this.bu = json.ints("bu");
    this.articleUrl = json.text("articleUrl", undefined);
  }
}

/** A button below an article. */
export class Cta {
  /** 1 shares, 2 leads into the app, 3 leads to the offers that the article is about. */
  readonly type: number;
  readonly title: string;
  readonly value?: string;

  constructor(json: JsonReader) {
    this.type = json.int("type");
    this.title = json.text("title", "");
    this.value = json.text("value", undefined);
  }
}
