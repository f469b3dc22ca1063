import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { oncePerRun } from "~/core/read";
import type { AccountFullInfo } from "~/model/account/AccountFullInfo";
import { PopupSpamRepository } from "~/repository/home/PopupSpamRepository";
import { shopperIsHome } from "../home/shopperIsHome";
import { showPopup } from "../home/showPopup";
import { promotions } from "./promotions";

/** The checks run one by one, since a promotion that is asked for counts as shown. */
const checks = oncePerRun(() => ({ last: Promise.resolve() }));

/** Each time the home shell starts, it is asked to. */
export async function startPopups(): Promise<void> {
  events.memberInformationLoaded.listen(onCheckPopupSpam);
  await showParkedPopup();
  await onCheckPopupSpam();
}

/** Shows a promotion, unless this run has had one, or a link that started it. What is known of the member may decide. */
function onCheckPopupSpam(information?: AccountFullInfo): Promise<void> {
  const run = checks();
  run.last = run.last.then(() => check(information)).catch(error => reportError(error));
  return run.last;
}

/** Shows the promotion that gave way to the release note. */
async function showParkedPopup(): Promise<void> {
  const { parked } = promotions();
  if (!parked) return;
  promotions().parked = undefined;
  await shopperIsHome();
  await showPopup(parked);
}

async function check(information?: AccountFullInfo): Promise<void> {
  if (!promotions().isOver) await shopperIsHome();
  if (promotions().isOver) return;
  const popup = await PopupSpamRepository.getPopupData();
  if (!popup || promotions().isOver) return;
  promotions().isOver = true;
  // Who has a points card is reminded of it only when something is missing there.
  if (popup.value === "lumo" && hasCard() && information?.isFullInfo !== false) return;
  if (promotions().isAfterReleaseNote) {
    promotions().parked = popup;
    return;
  }
  await showPopup(popup);
}

function hasCard(): boolean {
  const { isLogin, userInfoLoyalty } = GlobalConfig;
  return isLogin && Boolean(userInfoLoyalty?.cardNumber || userInfoLoyalty?.physicalCardId);
}
