import { appAnalytics } from "~/core/analytics/AppAnalytics";
import type { AddFromStall } from "~/core/analytics/shopEventsKit";
import { currentStore } from "~/core/currentStore";
import { oncePerRun, read } from "~/core/read";
import { remoteSwitches } from "~/core/remoteSwitches";
import { text, textFormat } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { isStockLimited } from "~/model/product/productFacts";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { confirmAge } from "../product/age/confirmAge";
import { isDeliveredNow } from "./isDeliveredNow";
import { isGiftAllowed } from "./isGiftAllowed";
import { popupWarningProductMessage } from "./popupWarningProductMessage";

/**
 * What has come of a change: it wasn't asked for, the back end refused it, or all but what a shopper may buy, or had
 * less of it, or it holds. Whatever the shopper must know of it they have been told.
 */
export type Outcome = "stopped" | "refused" | "limited" | "lowered" | "done";

interface HowToPut {
  /** Asks also for more of what is in the cart already. */
  asksAgain?: boolean;
  /** What the page has of its own for what is added there. */
  events?: AddFromStall[];
}

/** Asks what a product wants to have asked, sets how many of it are in the cart, and waits for the back end. */
export async function putIntoCart(
  product: ECMProduct,
  quantity: number,
  { asksAgain, events }: HowToPut = {},
): Promise<Outcome> {
  const cart = read(ECMProvider);
  const isNew = cart.availableInShoppingList(product) === 0;
  if (isNew && !(await confirmAge(product))) return "stopped";
  if ((isNew || asksAgain) && !(await agree(product))) return "stopped";
  const before = cart.availableInShoppingList(product);
  if (cart.checkOutOfStock(product) || cart.addNewProduct(product, quantity)) return "stopped";
  const answer = await behindLoading(() => cart.saveTemporaryCart());
  if ("refusal" in answer && answer.refusal.limits.length > 0) return "limited";
  if (!("data" in answer)) return "refused";
  return quantity === 0 ? "done" : tellAdded(product, before, quantity, events);
}

/** Tells the reports what was added, or the shopper what the back end has made of it. */
export function tellAdded(
  product: ECMProduct,
  before: number,
  quantity: number,
  events?: AddFromStall[],
): Outcome {
  const outcome = lookAtLine(product, before);
  if (outcome === "done") logAdded(product, quantity - before, events);
  return outcome;
}

/** The last change of each product that waits for its save, and how many there were before the first. */
const steps = oncePerRun(() => new Map<number, { before: number }>());

/**
 * Sets at once how many of a product are in the cart. What is changed within a second is saved together. Some pages
 * have an event of their own for what is added there.
 */
export async function stepInCart(product: ECMProduct, quantity: number, event?: AddFromStall): Promise<void> {
  const cart = read(ECMProvider);
  const { before } = steps().get(product.id) ?? { before: cart.availableInShoppingList(product) };
  if (!isDeliveredNow(product) || !isGiftAllowed(product)) return;
  if (cart.addNewProduct(product, quantity)) return;
  const step = { before };
  const latest = steps().set(product.id, step);
  const answer = await cart.saveSoon();
  // Who has changed it again meanwhile hears of all that once it is saved too.
  if (latest.get(product.id) !== step) return;
  latest.delete(product.id);
  const isLowered = "data" in answer && quantity > 0 && lookAtLine(product, before) !== "done";
  const now = cart.availableInShoppingList(product);
  if (quantity === 0 && now === 0 && before > 0) appAnalytics.logOrderOnlineRemoveFromCart(product);
  if (now <= before || isLowered) return;
  logAdded(product, now - before, event && [event]);
  sayAdded();
}

/** For who takes a product out, whatever its last steps were to make of it. */
export const forgetSteps = ({ id }: ECMProduct) => steps().delete(id);

/** The chain counts what is added, and not how many there are then: advertising is paid by it. */
function logAdded(product: ECMProduct, added: number, events: AddFromStall[] = []): void {
  if (added <= 0) return;
  appAnalytics.logOrderOnlineAddToCart(product, added);
  for (const event of events) appAnalytics.logEventAddToCartStall(event, product, added);
}

/** Tells that something lies in the cart now. */
export function sayAdded(): void {
  if (remoteSwitches.isOn("showAddToCartSuccess")) AppSnackBar.showSimpleTopFlash("k_added_to_list");
}

async function agree({ warningMessage, warningMessageID }: ECMProduct): Promise<boolean> {
  // The message of what is for adults only is the question for the age.
  return !warningMessage || warningMessageID === 1 || popupWarningProductMessage(warningMessage);
}

/** Compares what the back end has made of a product's line, if there still is one, with what was asked for. */
function lookAtLine(product: ECMProduct, before: number): "lowered" | "done" {
  const cart = read(ECMProvider);
  const line = cart.cartProducts.find(({ barcode }) => barcode === product.barcode);
  if (!line) {
    // The back end leaves out without a word what the store doesn't sell now. What was there another phone has ordered.
    const notSold = text("e_product_remove_from_store") + currentStore.getCurrentStore().name;
    const message = before > 0 ? textFormat("e_line_gone", [product.name]) : notSold;
    if (!cart.checkOutOfStock(product)) AppSnackBar.showFlushbar(message);
    return "lowered";
  }
  if (!isStockLimited(line) || line.count >= line.countOld) return "done";
  const hotline = currentStore.hotline.replaceAll(" ", "");
  const message = textFormat("e_max_stock_can_order", [product.name, line.stock, hotline]);
  AppSnackBar.showFlushbar(message, { duration: 4000 });
  return "lowered";
}
