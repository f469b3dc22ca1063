/*
 * Tells the distance to the chosen address, or what stands in the way of it. DistanceFeeProvider
 * gives both the answer and the status of the request, and the current store gives the limits. The
 * problems are checked first, so a caller that wants only those still gets the retry box and the
 * note that the address is out of reach.
 */
import { observer } from "mobx-react-lite";
import { currentStore } from "~/core/currentStore";
import { read } from "~/core/read";
import { roundDouble } from "~/core/utility";
import { text, textFormat } from "~/locale/AppTranslations";
import { formatDistance } from "~/locale/format";
import { DistanceFeeProvider } from "~/provider/checkout/DistanceFeeProvider";
import { Placeholder } from "~/ui/Placeholder";
import { RetryBox, StatusBox } from "./StatusBox";

/** An address to which the distance doesn't matter. */
const ANY = 1;

interface Props {
  /** Whether only what is wrong is told. */
  onlyProblems?: boolean;
  /** Whether a tap explains what the store's deliveries cost. */
  hasInfo?: boolean;
}

/** How far the address is, and whether the store delivers there. */
export const ECMDistanceBoxMessage = observer(function ECMDistanceBoxMessage({
  onlyProblems = false,
  hasInfo = true,
}: Props) {
  const provider = read(DistanceFeeProvider);
  const { answer, status } = provider;
  if (status === "error") return <RetryBox onPress={() => provider.getDistanceFee()} />;
  if (answer && !answer.isInReach) return <OutOfReach distance={answer.distance} hasInfo={hasInfo} />;
  if (onlyProblems) return null;
  // No status means that nothing has been asked, so nothing shows; otherwise a placeholder holds
  // the line until the answer comes.
  if (!answer) return status && <Placeholder rows={1} />;
  const { distance, notFoundTime2 } = answer;
  if (!distance || notFoundTime2) return null;
  const { freeShipDistance } = currentStore.getCurrentStore();
  // Measured in kilometres and rounded as in conditionsOf, so that both agree at the edge. With a
  // free distance of 3, 3000 metres is still free and 5000 gets the warning.
  const isFree = roundDouble(distance / 1000) <= freeShipDistance;
  return (
    <StatusBox state={isFree ? "good" : "warning"} hasInfo={hasInfo && !isFree}>
      {distance === ANY ? text("e_ignore_distance") : distanceText(distance)}
    </StatusBox>
  );
});

const distanceText = (metres: number) => text("e_distance") + formatDistance(metres / 1000);

const OutOfReach = observer(function OutOfReach({
  distance,
  hasInfo,
}: {
  distance?: number;
  hasInfo: boolean;
}) {
  // Without a distance there are other words in the box, but the store's limit is told in both
  // cases.
  const { deliveryLimit } = currentStore.getCurrentStore();
  return (
    <>
      <StatusBox state="bad" hasInfo={hasInfo}>
        {distance === undefined ? text("e_distance_delivery_exception") : distanceText(distance)}
      </StatusBox>
      <p>{textFormat("e_distance_delivery_outside", [deliveryLimit])}</p>
    </>
  );
});
