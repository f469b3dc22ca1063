import { runInAction } from "mobx";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Absences } from "~/core/Absences";
import { dataOf } from "~/core/Answer";
import { currentMember } from "~/core/currentMember";
import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { endRun, read } from "~/core/read";
import type { CartAnswer } from "~/model/cart/ResponseCart";
import { type ECMProduct, ProductType, readECMProduct } from "~/model/product/ECMProduct";
import { readVoucherLoyalty, type VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { stored } from "~/platform/__mocks__/preferences";
import { onLeave, onResume } from "~/platform/app";
import { AccountRepository } from "~/repository/account/AccountRepository";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { localCart } from "~/repository/cart/localCart";
import { sandbox } from "~/testing/sandbox";
import { signIn } from "~/testing/signIn";
import { startApp } from "~/testing/startApp";
import { timeSlots } from "../../../sandbox/flash-sale/timeSlots";
import { describeProduct, findProduct } from "../../../sandbox/product/describeProduct";
import { stocks, weeklyLimits } from "../../../sandbox/product/traits";
import { describeVoucher, vouchers } from "../../../sandbox/voucher/vouchers";
import { ListStore } from "../store/ListStore";
import { BackEndCarts } from "./BackEndCarts";
import { ECMProvider } from "./ECMProvider";

vi.mock("./showBuyLimitDialog", () => ({ showBuyLimitDialog: vi.fn() }));
// The device's own cipher takes real time, in which hours of the shopper's would pass.
vi.mock("~/core/aes", () => {
  const leave = async (...given: unknown[]) => given.at(-1);
  return { encryptGcm: leave, decryptGcm: leave, encryptCbc: leave };
});

const CART = "/api/loyalty/cart";
const STORES = [10, 12, 14];
const MEMBERS = ["0912345678", "0987654321"];

const productOf = (id: number) =>
  readECMProduct(new JsonReader(describeProduct(findProduct(id) as never, "vi")));
/** Some plain ones, one of which there are three, one of which two a week may be bought, and two with gifts. */
const PRODUCTS = [1101, 1102, 1103, 1104, 1302, 6202, 3101, 6101].map(productOf);
/** Those of them that nobody buys. */
const GIFTS = [3303, 3304, 6203];
const VOUCHERS = [vouchers[1], vouchers[2]].map(voucher =>
  readVoucherLoyalty(new JsonReader(describeVoucher(voucher, "vi", true))),
);
/** How many of a product there are after so many were asked for. */
const granted = (id: number, count: number) =>
  Math.min(count, stocks[id] ?? count, weeklyLimits[id] ?? count);

/** The same numbers for the same seed. */
function randomBy(seed: number) {
  let state = seed;
  return (below: number) => {
    state = (state * 1103515245 + 12345) % 2 ** 31;
    return Math.floor((state / 2 ** 31) * below);
  };
}

/** What can go wrong with a request, besides that it takes its time. */
const FAULTS = [
  { delay: 400 },
  { drop: true },
  { drop: "answer" as const },
  { delay: 700, status: 500, body: { message: "busy" } },
  { delay: 700, status: 500, body: { message: "unexpected_error_product" } },
];

let cart: ECMProvider;
const refusals: string[] = [];
events.cartRefused.listen(({ message }) => refusals.push(message));

// The seconds of a shopper pass at once, in the same order each time.
beforeEach(async () => {
  await startApp();
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "Date"] });
  vi.setTimerTickMode("nextTimerAsync");
});
afterEach(() => {
  // What has failed must not go on beside the next one.
  endRun();
  vi.useRealTimers();
  for (const id of GIFTS) delete stocks[id];
});

/** What there must be of each product in a cart: one number, or one of several where requests have failed. */
type Wanted = Map<number, Set<number>>;

/** Plays a shopper who does one thing after the other without waiting, and remembers what must come of it. */
class Shopper {
  private readonly wanted = new Map<string, Wanted>();
  private removed?: { line: ECMProduct; among: ECMProduct[] };
  /** The vouchers that were taken last, as long as nothing was said against them. */
  private vouchers?: VoucherLoyalty[];

  constructor(
    private readonly random: (below: number) => number,
    private readonly failsToo: boolean,
  ) {}

  async step(): Promise<void> {
    await new Promise(resolve => setTimeout(resolve, this.oneOf([0, 0, 10, 200, 900])));
    const action = this.random(100);
    if (action < 35) this.tap();
    else if (action < 45) this.remove();
    else if (action < 50) this.undo();
    else if (action < 55) this.chooseGift();
    else if (action < 60) this.takeOffer();
    else if (action < 65) this.chooseVoucher();
    else if (action < 75) void cart.saveTemporaryCart();
    else if (action < 77) void cart.viewCartOnlineBaseStore();
    else if (action < 78) await this.order();
    else if (action < 80) await this.pause();
    else if (action < 90) {
      const faults = this.failsToo ? FAULTS : FAULTS.slice(0, 1);
      await sandbox.fail({ path: CART, ...this.oneOf(faults) });
    } else if (action < 93) await this.changeStore(this.oneOf(STORES));
    else if (action < 95) await this.comeBack();
    else if (action < 98) await this.useOtherPhone();
    else if (action < 99) await this.signInOrOut();
    else await this.lookAround();
  }

  private oneOf<T>(things: readonly T[]): T {
    return things[this.random(things.length)];
  }

  private get here(): Wanted {
    const place = `${GlobalConfig.storeId}/${currentMember()}`;
    const wanted = this.wanted.get(place) ?? new Map(PRODUCTS.map(({ id }) => [id, new Set([0])]));
    this.wanted.set(place, wanted);
    return wanted;
  }

  private ask(product: ECMProduct, count: number, among?: ECMProduct[]): void {
    // What is put in and taken out again before the back end's cart was seen leaves what that one has of it.
    const isSeen = cart["seenAt"] !== undefined || cart["known"].lines.some(({ id }) => id === product.id);
    cart.addNewProduct(product, count, among);
    if (product.type === ProductType.pwp) return;
    const isCertain = !this.failsToo && cart.viewStatus !== "loading" && isSeen;
    const before = isCertain ? [] : (this.here.get(product.id) ?? []);
    this.here.set(product.id, new Set([...before, granted(product.id, count)]));
  }

  /** A product as it is, or as the flash sale that runs now shows it. */
  private get product(): ECMProduct {
    const product = this.oneOf(PRODUCTS);
    const sale = { type: ProductType.flashSale, schemeId: timeSlots()[0].id };
    return this.random(4) === 0 ? { ...product, ...sale } : product;
  }

  private tap(): void {
    const { product } = this;
    const before = cart.availableInShoppingList(product);
    const count = before > 0 && this.random(3) === 0 ? before - 1 : before + 1 + this.random(2);
    this.ask(product, count);
    // Every fourth tap was a mistake.
    if (this.random(4) === 0) this.ask(product, before);
    void cart.saveSoon();
  }

  /** Looks up from the phone. The cart must be one that can be ordered then, whatever came of the changes. */
  private async pause(): Promise<void> {
    let last: unknown;
    do {
      last = cart["requests"].done;
      await last;
      // What an answer takes out of the cart is saved a moment later.
      await new Promise(resolve => setTimeout(resolve, 1100));
    } while (last !== cart["requests"].done);
    expect(cart.isSettled, "the cart can be ordered").toBe(true);
  }

  /** What was ordered is gone from the cart, whatever fails, and the rest stays. */
  private async order(): Promise<void> {
    await sandbox.heal();
    await this.pause();
    if (!cart["isInStep"]) return;
    this.forgetWhatWasHere();
    const lines = cart.cartProducts.filter(() => this.random(3) > 0);
    // The others have been put in since.
    const ordered = lines.map(line => ({ ...line, count: line.count - this.random(line.count) }));
    // A cart that the back end never shows again is given up.
    const givenUp = this.failsToo ? [0] : [];
    lines.forEach(({ id, type, count }, i) => {
      if (type !== ProductType.pwp) this.here.set(id, new Set([count - ordered[i].count, ...givenUp]));
    });
    if (this.failsToo) await sandbox.fail({ path: CART, ...this.oneOf(FAULTS), times: 1 + this.random(8) });
    cart.onCheckOut(ordered);
  }

  private remove(): void {
    if (cart.cartProducts.length === 0) return;
    this.removed = { line: this.oneOf(cart.cartProducts), among: cart.cartProducts };
    this.ask(this.removed.line, 0);
    void cart.saveTemporaryCart();
  }

  private undo(): void {
    if (!this.removed || this.removed.line.type === ProductType.pwp) return;
    this.ask(this.removed.line, this.removed.line.count, this.removed.among);
    this.removed = undefined;
    void cart.saveTemporaryCart();
  }

  /** Any gift may run out meanwhile, and come in again. */
  private chooseGift(): void {
    const line = cart.cartProducts.find(({ gift }) => gift);
    if (!line?.gift) return;
    cart.changeGiftQuantity(line, this.oneOf(line.gift.list).id, this.random(3));
    const id = this.oneOf(GIFTS);
    if (id in stocks) delete stocks[id];
    else if (this.random(2) === 0) stocks[id] = 0;
  }

  private takeOffer(): void {
    const offer = cart.activePwpLevel?.listproduct[0];
    if (!offer) return;
    this.ask(offer, this.random(3));
    void cart.saveSoon();
  }

  private chooseVoucher(): void {
    if (!GlobalConfig.isLogin) return;
    refusals.length = 0;
    const chosen = VOUCHERS.slice(this.random(3));
    // Who wants none before the back end's cart was seen leaves what that one has.
    this.vouchers = chosen.length > 0 || cart["seenAt"] ? chosen : undefined;
    void cart.chooseVouchers(chosen);
  }

  private async changeStore(id: number): Promise<void> {
    if (id !== GlobalConfig.storeId) this.forgetWhatWasHere();
    await read(ListStore).saveStoreID(id);
  }

  /** The app is left, ended by the phone, and opened again. */
  private async comeBack(): Promise<void> {
    // Whether another store's cart has just lost a part of a line can't be told by who wasn't there for the answer.
    if (read(BackEndCarts).unsettled.some(id => id !== GlobalConfig.storeId)) return;
    vi.mocked(onLeave).mock.lastCall?.[0]();
    await written();
    const copy = new Map(stored);
    await cart["requests"].done;
    endRun();
    for (const [key, value] of copy) stored.set(key, value);
    cart = openCart();
    await cart["loaded"];
    if (GlobalConfig.isLogin) void cart.viewCartOnlineBaseStore();
  }

  /** Another phone of the member changes the cart while this one rests. This one then changes something else at once. */
  private async useOtherPhone(): Promise<void> {
    if (!GlobalConfig.isLogin) return;
    await sandbox.heal();
    // What was ordered has left the cart that the other one shows.
    await cart.viewCartOnlineBaseStore();
    await this.pause();
    const [line, count] = [this.product, this.random(3)];
    const { listProduct } = dataOf(await ECMRepository.loadCartOnlineBaseStore()) as CartAnswer;
    const others = listProduct.filter(({ id, type }) => id !== line.id && type !== ProductType.pwp);
    const lines = [...others, ...(count > 0 ? [{ ...line, count }] : [])];
    await ECMRepository.saveTempCartOnline({
      lines: lines.map(line => ({ ...line, gift: undefined })),
      vouchers: [],
    });
    this.forgetWhatWasHere();
    const had = this.failsToo ? (this.here.get(line.id) ?? []) : [];
    this.here.set(line.id, new Set([...had, granted(line.id, count)]));

    const lookAgain = [
      () => new Promise(resolve => setTimeout(resolve, 60_000)),
      () => vi.mocked(onResume).mock.lastCall?.[0](),
      () => void cart.viewCartOnlineBaseStore(),
    ];
    await this.oneOf(lookAgain)();
    const other = this.oneOf(PRODUCTS.filter(({ id }) => id !== line.id));
    this.ask(other, cart.availableInShoppingList(other) + 1);
    void cart.saveTemporaryCart();
  }

  private async signInOrOut(): Promise<void> {
    await cart.saveTemporaryCart();
    // Nobody can tell the back end of a member's cart any more who has signed out.
    await cart["requests"].done;
    this.forgetWhatWasHere();
    if (GlobalConfig.isLogin) {
      await AccountRepository.logout();
      runInAction(() => (GlobalConfig.userInfoLoyalty = undefined));
      return;
    }
    const chosen = this.here;
    await signIn(this.oneOf(MEMBERS));
    for (const [id, counts] of chosen) {
      const had = this.here.get(id) ?? [];
      const isCertain = !this.failsToo && !counts.has(0);
      if (!counts.has(0) || counts.size > 1)
        this.here.set(id, new Set([...(isCertain ? [] : had), ...counts]));
    }
    // The phone is another one for the back end, and a guest's carts belong to the phone.
    for (const place of this.wanted.keys()) if (place.endsWith("/undefined")) this.wanted.delete(place);
    void cart.syncLocalProductsWhenLogin({ skipReload: true });
  }

  private forgetWhatWasHere(): void {
    this.removed = undefined;
    this.vouchers = undefined;
  }

  /** Waits until all is quiet, and compares. */
  async lookAround(): Promise<void> {
    await sandbox.heal();
    do await cart.viewCartOnlineBaseStore();
    while (!cart.isSettled);

    const answer = dataOf(await ECMRepository.loadCartOnlineBaseStore()) as CartAnswer;
    const [screen, backEnd] = [cart.cartProducts, answer.listProduct].map(describe);
    expect(screen).toEqual(backEnd);
    await written();
    expect(countsIn((await localCart.load())?.lines ?? [])).toEqual(countsIn(cart.cartProducts));
    expect(codesOf(cart.vouchers)).toEqual(codesOf(answer.vouchers));
    if (this.vouchers && !this.failsToo && refusals.length === 0) {
      expect(codesOf(cart.vouchers)).toEqual(codesOf(this.vouchers));
    }
    for (const [id, counts] of this.here) {
      const line = cart.cartProducts.find(line => line.id === id && line.type !== ProductType.pwp);
      expect([...counts], `of ${id}`).toContain(line?.count ?? 0);
      this.here.set(id, new Set([line?.count ?? 0]));
    }
  }

  async lookEverywhere(): Promise<void> {
    for (const id of STORES) {
      await this.changeStore(id);
      await this.lookAround();
    }
  }
}

/** The cart of a run. It is the last to hear that the shopper leaves. */
function openCart(): ECMProvider {
  read(Absences);
  return read(ECMProvider);
}

/** The phone's copy is written a moment after a change. */
const written = () => new Promise(resolve => setTimeout(resolve, 100));

const codesOf = (vouchers: VoucherLoyalty[]) => vouchers.map(({ code }) => code).sort();
const countsIn = (lines: ECMProduct[]) => lines.map(({ id, type, count }) => [id, type, count]);
const describe = (lines: ECMProduct[]) =>
  lines.map(({ id, type, count, gift }) => ({
    id,
    type,
    count,
    gifts: gift?.list.map(({ count }) => count),
  }));

const seeds = process.env.CART_SEED
  ? process.env.CART_SEED.split(",").map(Number)
  : // The last one changes the store as soon as they have signed in.
    [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 116];

test.each(seeds)(
  "screen, phone and back end agree after 200 steps with the seed %i",
  async seed => {
    cart = openCart();
    const shopper = new Shopper(randomBy(seed), seed % 2 === 1);
    for (let step = 0; step < 200; step++) await shopper.step();
    await shopper.lookEverywhere();
  },
  60_000,
);
