/*
 * Shows the current store with its hours, directions, phone and services, or a page without a
 * store when none is chosen. The store is read from currentStore on each render, and the services
 * come from ServicesProvider through a Loaded wrapper, so the store's own details don't wait for
 * them. The handlers below the components log what the shopper does and then leave for a dialog,
 * the store picker, the phone or a map.
 */
import { ArrowLeftRight, ChevronRight, Clock, MapPin, Phone } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { settings } from "~/core/settings";
import { text, textFormat } from "~/locale/AppTranslations";
import type { Services } from "~/model/store/Services";
import type { Store } from "~/model/store/Store";
import { callPhone, openOutside } from "~/platform/app";
import { PermissionRepository } from "~/provider/permission/PermissionRepository";
import { ListStore } from "~/provider/store/ListStore";
import { ServicesProvider } from "~/provider/store/ServicesProvider";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { ask } from "~/ui/dialog/ask";
import { LEFT, untilLeft } from "~/ui/dialog/behindLoading";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { Loaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import { navigator } from "~/ui/navigator/Navigator";
import { shippingFeeInfoDialog } from "~/views/checkout/fee/shippingFeeInfoDialog";
import styles from "./MyStoreView.module.css";
import { NoStore } from "./NoStore";

/** The current store: when it is open, how to get there, and what else it offers. */
export const MyStoreView = observer(function MyStoreView() {
  // void keeps the promise from React, which would take a returned value for a cleanup function.
  useEffect(() => void read(ListStore).checkListStore(), []);
  // Read inside an observer, so a store chosen while this page is open brings up its details.
  if (GlobalConfig.storeId !== -1) return <ChosenStore />;
  return (
    <>
      <AppBar title={text("acc_setting_favorite_store")} />
      <NoStore />
    </>
  );
});

const ChosenStore = observer(function ChosenStore() {
  const { services } = read(ServicesProvider);
  const store = currentStore.getCurrentStore();
  // Runs one after the other: the pull to refresh ends when both the stores and the services are
  // in, and a rejected first step leaves the services as they were.
  const refresh = async () => {
    await read(ListStore).fetchListStore();
    await services.load();
  };
  return (
    <>
      <AppBar title={text("acc_setting_favorite_store")} />
      <ScrollView onRefresh={refresh}>
        <div className={styles.picture}>
          <CustomNetworkImage image={store.image} fit="cover" />
        </div>
        <div className={styles.content}>
          <h2 className={styles.name}>{store.name}</h2>
          <div className={styles.row}>
            <p className={styles.hours}>
              <Clock size={18} />
              {textFormat("k_form_to", [store.openTime, store.closeTime])}
            </p>
            <button type="button" className={styles.change} onClick={() => changeStore(store)}>
              <ArrowLeftRight size={18} />
              {text("s_changestore")}
            </button>
          </div>
          <div className={styles.buttons}>
            <PrimaryButton onPress={() => openMap(store)}>
              <MapPin size={20} /> {text("st_direction")}
            </PrimaryButton>
            {store.phoneNumber && (
              <PrimaryButton isPale onPress={() => call(store)}>
                <Phone size={20} /> {text("st_contact")}
              </PrimaryButton>
            )}
          </div>
          <Loaded of={services}>
            {({ services, brands }) => (
              <>
                {services.length > 0 && <ServicesList services={services} />}
                {brands.length > 0 && <MallTenants brands={brands} />}
              </>
            )}
          </Loaded>
        </div>
      </ScrollView>
    </>
  );
});

function ServicesList({ services }: { services: Services[] }) {
  return (
    <section>
      <h2>{text("st_services")}</h2>
      <ul className={styles.services}>
        {services.map(service => {
          const { id, icon, title, description } = service;
          // Delivery opens a dialog of its own, so it can be tapped even with an empty
          // description. Another service with an empty description gets a disabled button and no
          // arrow.
          const hasMore = id === DELIVERY || description !== "";
          return (
            <li key={id}>
              <button type="button" disabled={!hasMore} onClick={() => tellMore(service)}>
                <img src={`/assets/images/services/${icon}.svg`} width={25} height={25} alt="" />
                {title}
                {hasMore && <ChevronRight size={18} />}
              </button>
            </li>
          );
        })}
      </ul>
    </section>
  );
}

/** The brands that have a shop in the store. */
function MallTenants({ brands }: { brands: string[] }) {
  return (
    <section>
      <h2>{text("st_Brandcompany")}</h2>
      <ul className={styles.brands}>
        {brands.map(brand => (
          <li key={brand}>
            <CustomNetworkImage image={brand} />
          </li>
        ))}
      </ul>
    </section>
  );
}

/**
 * The id of the service that leads to the shipping fees. It is read when a component renders or a
 * handler runs, after the module has loaded, so it may stand below ServicesList.
 */
const DELIVERY = 1;

async function tellMore({ id, title, description }: Services): Promise<void> {
  // Returns early, as the fee dialog takes the place of the title and description shown for the
  // other services.
  if (id === DELIVERY) return shippingFeeInfoDialog();
  await ask({ title, message: description, answers: { exit: text("st_exit") } });
}

/**
 * The store is passed in rather than read again, because by the time chosen runs the current store
 * is already another one.
 */
function changeStore(before: Store): void {
  appAnalytics.logStore("store_change", before);
  const chosen = () => {
    appAnalytics.logStore("store_choose", before);
    // A picker that is given a callback doesn't close itself. Popping back to this page also
    // removes whatever lies above it.
    navigator.popUntil("/my-store");
  };
  void navigator.push("/choose-store", { callback: chosen });
}

/**
 * Relies on a phone number being there: the button for it isn't rendered when the number is empty.
 */
function call(store: Store): void {
  appAnalytics.logStore("store_call", store);
  callPhone(store.phoneNumber);
}

/** Shows the way from where the shopper is, or where that isn't known just the store. */
async function openMap(store: Store): Promise<void> {
  // Logged before the wait for a location, so the tap counts even if the shopper leaves meanwhile.
  appAnalytics.logStore("store_direction", store);
  const from = await untilLeft(() => PermissionRepository.getLocation());
  // Whoever left during the wait no longer expects a map. LEFT has to be told apart from
  // undefined, which means that no location was found and still opens the store.
  if (from === LEFT) return;
  // The name becomes a path segment or a query value, where "&" or "/" would split it: "A & B"
  // turns into "A%20%26%20B".
  const name = encodeURIComponent(store.name);
  // A position of 10.7769, 106.7009 gives /dir/10.7769,106.7009/ followed by the name; without a
  // position the map searches for the name.
  openOutside(
    from?.latitude
      ? `${settings.mapsAddress}/dir/${from.latitude},${from.longitude}/${name}`
      : `${settings.mapsAddress}/search/?api=1&query=${name}`,
  );
}
