const env = import.meta.env;

const endpoint: string = env.VITE_ENDPOINT || location.origin;
/** Where the sandbox listens; without one the outside services are told nothing. */
const sandbox = env.VITE_ENDPOINT ? undefined : location.origin;

/** Reads what is written with commas between. */
const listOf = (words = "") =>
  words
    .split(",")
    .map(word => word.trim())
    .filter(Boolean);

/** What a deployment decides. `.env` names and explains each value. */
export const settings = {
  /** The built-in version, compared with the version that the back end requires. */
  version: env.VITE_VERSION,
  endpoint,
  loyaltyEndpoint: env.VITE_LOYALTY_ENDPOINT || endpoint,
  localeEndpoint: env.VITE_LOCALE_ENDPOINT || endpoint,
  imageEndpoint: env.VITE_IMAGE_ENDPOINT || endpoint,
  searchEndpoint: env.VITE_SEARCH_ENDPOINT || endpoint,
  voucherEndpoint: env.VITE_VOUCHER_ENDPOINT || `${endpoint}/voucher-service/`,
  programmeEndpoint: env.VITE_PROGRAMME_ENDPOINT || `${endpoint}/files`,
  mapsAddress: env.VITE_MAPS_ADDRESS,
  sandbox,
  appKey: env.VITE_APP_KEY,
  signingSalt: env.VITE_SIGNING_SALT,
  clientSecret: env.VITE_CLIENT_SECRET,
  voucherClient: env.VITE_VOUCHER_CLIENT,
  crashDsn: env.VITE_CRASH_DSN,
  hotline: env.VITE_HOTLINE,
  developerPhones: listOf(env.VITE_DEVELOPER_PHONES),
  brandingDomain: env.VITE_BRANDING_DOMAIN,
  ownHosts: listOf(env.VITE_OWN_HOSTS),
  storePage: env.VITE_STORE_PAGE,
  inAppGame: env.VITE_IN_APP_GAME,
  vnpayScheme: env.VITE_VNPAY_SCHEME,
  vnpayTerminal: env.VITE_VNPAY_TERMINAL,
  paidWords: listOf(env.VITE_PAID_WORDS),
  pushAppId: env.VITE_PUSH_APP_ID,
  attributionDevKey: env.VITE_ATTRIBUTION_DEV_KEY,
  attributionInviteTemplate: env.VITE_ATTRIBUTION_INVITE_TEMPLATE,
  attributionDomain: env.VITE_ATTRIBUTION_DOMAIN,
  engagementAppId: env.VITE_ENGAGEMENT_APP_ID,
  graphEndpoint: env.VITE_GRAPH_ENDPOINT || (sandbox && `${sandbox}/services/graph`),
  facebookAppId: env.VITE_FACEBOOK_APP_ID,
};
