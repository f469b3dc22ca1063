import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { AgeProvider } from "~/provider/product/AgeProvider";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { AgePanel } from "./AgePanel";

/** Whether the shopper may see and buy a product. Asks for the age when it is for adults only, once for good. */
export async function confirmAge(product: ECMProduct): Promise<boolean> {
  const age = read(AgeProvider);
  if (!age.mustConfirm(product)) return true;
  await navigator.open(<AgeSheet />, { kind: "sheet", label: text("e_warning_beer_wine_title") });
  return !age.mustConfirm(product);
}

function AgeSheet() {
  const close = useClose();
  return <AgePanel onConfirm={close} />;
}
