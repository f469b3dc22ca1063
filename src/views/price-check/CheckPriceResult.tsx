/*
 * Runs one `PriceCheck` for a barcode and shows how far it has come. Its three parts load
 * separately: `outcome` decides what the page shows, `detail` can fill in the product while the
 * outcome is on its way, and `promotionPrice` is awaited only where the normal price is complete.
 * `Result` picks the notice or the product, `Product` picks what stands for the price, and
 * `Prices` joins the normal and the promotion price. The store's name comes from the provider's
 * `place`, which `enterStore` fills before this page opens on the usual path.
 */
import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { ConnectivityService } from "~/core/ConnectivityService";
import { currentStore } from "~/core/currentStore";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import type { ProductCheckPrice } from "~/model/price-check/ProductCheckPrice";
import { CheckPriceProductProvider } from "~/provider/price-check/CheckPriceProductProvider";
import { type Outcome, PriceCheck } from "~/provider/price-check/PriceCheck";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { Indicator } from "~/ui/Indicator";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { useLoaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { PageFoot } from "~/ui/PageFoot";
import styles from "./CheckPriceResult.module.css";

/** What a product costs in the store, or why that can't be told. */
export const CheckPriceResult = observer(function CheckPriceResult({ barcode }: { barcode: string }) {
  const close = useClose();
  // Kept in state so that renders share one check. The barcode is read at mounting only: a new one
  // needs a new page, not a changed prop.
  const [check] = useState(() => new PriceCheck(barcode));
  // Besides giving the value, this is shared with `Result`, so that the foot and the content
  // follow the same outcome.
  const outcome = useLoaded(check.outcome);
  return (
    <>
      <AppBar title={text("check_price_title")} />
      <ScrollView>
        <Result check={check} outcome={outcome} />
      </ScrollView>
      <PageFoot>
        {outcome === "limitCount" ? (
          <PrimaryButton onPress={() => navigator.popUntil("/home")}>{text("nav_home")}</PrimaryButton>
        ) : (
          <PrimaryButton onPress={() => close()}>{text("check_price_scan_another_button")}</PrimaryButton>
        )}
      </PageFoot>
    </>
  );
});

const Result = observer(function Result({ check, outcome }: { check: PriceCheck; outcome?: Outcome }) {
  // This must come before the switch: a failed check that left no outcome would fall into the
  // `undefined` case and seem to load forever.
  if (check.outcome.status === "error") {
    // Read while rendering an observer, so the reason can change with the connection while the
    // error is on the page.
    const reason = read(ConnectivityService).isOffline ? "checkprice_offline" : "check_price_error";
    return (
      <button type="button" className={styles.retry} onClick={() => check.outcome.load()}>
        <Note picture="error-somethings-went-wrong" title="check_price_error_title" message={text(reason)} />
      </button>
    );
  }
  // The detail may be there before the outcome, which lets the name and picture appear while the
  // price is still being found.
  const { data: detail } = check.detail;
  switch (outcome) {
    case undefined:
      // The type check leaves out a missing detail and one that is a string. A title of blanks,
      // such as `"  "`, trims to nothing and keeps the loading note.
      return typeof detail === "object" && detail.title.trim() ? (
        <Product check={check} outcome={detail} />
      ) : (
        <div className={styles.note}>
          <Indicator />
          {text("check_price_loading")}
        </div>
      );
    case "notFound":
      return <Note picture="error-price-not-found" message={text("check_price_not_found_product")} />;
    case "limitCount":
      return (
        <Note
          picture="error-limit-count"
          title="check_price_limit_count"
          message={text("check_price_limit_count_desc")}
        />
      );
    case "notSell":
      return (
        <Note
          picture="error-vemo-nor-sell"
          title="check_price_not_sell_product_title"
          message={text("check_price_not_sell_product")}
        >
          <PrimaryButton
            isPale
            onPress={() => navigator.push("/check-price-takephoto-not-sell-view", { barcode: check.barcode })}
          >
            {text("check_price_not_sell_button")}
          </PrimaryButton>
        </Note>
      );
    // The strings are dealt with above, so an object is left. A string newly added to `Outcome`
    // needs its own case, since `Product` takes objects only.
    default:
      return <Product check={check} outcome={outcome} />;
  }
});

interface NoteProps {
  picture: string;
  /** Its key. */
  title?: string;
  /**
   * Already translated, unlike `title`, because some callers add to it, such as the store's name.
   */
  message: string;
  children?: ReactNode;
}

function Note({ picture, title, message, children }: NoteProps) {
  return (
    <div className={styles.note}>
      <img src={`/assets/images/checkprice/${picture}.svg`} width={90} height={90} alt="" />
      {title && <h2>{text(title)}</h2>}
      <p>{message}</p>
      {children}
    </div>
  );
}

interface ProductProps {
  check: PriceCheck;
  /** What is known of it. Until it says how its price stands, that is on its way. */
  outcome: ProductCheckPrice & Partial<Exclude<Outcome, string>>;
}

const Product = observer(function Product({ check, outcome }: ProductProps) {
  const { title, thumbnails, price, priceStatus } = outcome;
  // Without a chosen store, as when the page is opened directly, -1 is looked up. The name is read
  // at once, so the lookup must return a store for that too.
  const { inStoreId = -1 } = read(CheckPriceProductProvider).place;
  const store = currentStore.getStoreByID(inStoreId).name;
  return (
    <div className={styles.product}>
      <div className={styles.picture}>
        {thumbnails ? (
          <CustomNetworkImage image={thumbnails} />
        ) : (
          <img src="/assets/images/checkprice/check-price-logo.svg" alt="" />
        )}
      </div>
      <p className={styles.store}>
        {text("check_price_price_at")} {store}
      </p>
      <h2>{title}</h2>
      {priceStatus === undefined && <Indicator />}
      {priceStatus === "error" && <NoPrice />}
      {priceStatus === "notFound" && (
        <Note
          picture="error-vemo-nor-sell"
          title="check_price_not_found_product_inline_title"
          message={text("check_price_not_found_product_inline_desc") + store}
        />
      )}
      {priceStatus === "complete" && <Prices check={check} price={price} />}
    </div>
  );
});

const Prices = observer(function Prices({ check, price }: { check: PriceCheck; price?: number }) {
  const promotion = useLoaded(check.promotionPrice);
  // A promotion that hasn't begun to load has no status and counts as loading, so that `NoPrice`
  // doesn't flash up before the request.
  const { status = "loading" } = check.promotionPrice;
  // One price is enough. With no normal price and a promotion of 69000, only the promotion row
  // shows; with neither, the page waits for the promotion to settle before it says so. A promotion
  // of 0 counts as none, while a normal price of 0 is shown.
  if (price === undefined && !promotion && status !== "loading") return <NoPrice />;
  return (
    <dl className={styles.prices}>
      {price !== undefined && <Price name="check_price_normal_price" price={price} />}
      {status === "loading" && <Indicator />}
      {promotion ? <Price name="check_price_promotion_price" price={promotion} isPromotion /> : null}
    </dl>
  );
});

function NoPrice() {
  return (
    <Note
      picture="error-price-not-found"
      title="check_price_not_found_product_inline_title"
      message={text("common_error_text")}
    />
  );
}

function Price({ name, price, isPromotion }: { name: string; price: number; isPromotion?: boolean }) {
  return (
    <div className={isPromotion ? styles.promotion : undefined}>
      <dt>{text(name)}</dt>
      <dd>{dong(price)}</dd>
    </div>
  );
}
