/*
 * Finds and draws a product's picture, with its frame over or beside it as the styles have it. The
 * search runs in an ApiResponse, whose status keeps the picture back until there is an answer.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ApiResponse } from "~/core/ApiResponse";
import { GlobalConfig } from "~/core/GlobalConfig";
import { settings } from "~/core/settings";
import type { TrackingProductDetail } from "~/model/order/TrackingDetail";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { imageAddress } from "~/ui/image/imageAddress";
import { useLoaded } from "~/ui/Loaded";
import styles from "./OrderProductPicture.module.css";

/** The picture of what was ordered. The back end doesn't always say where it is. */
export const OrderProductPicture = observer(function OrderProductPicture(props: {
  item: TrackingProductDetail;
}) {
  const { item } = props;
  // One response is kept for as long as the row lives, so a new render doesn't start the search
  // over. It searches for the item of the first render.
  const [picture] = useState(() => new ApiResponse(() => findPicture(item), []));
  const image = useLoaded(picture);
  return (
    <span className={styles.picture}>
      {picture.status !== "loading" && <CustomNetworkImage image={image} />}
      {item.frame && <CustomNetworkImage image={item.frame} />}
    </span>
  );
});

/** The first that there is of the places where it may be. */
async function findPicture({ thumbnail, goldcode, barcode }: TrackingProductDetail): Promise<string> {
  if (thumbnail) return thumbnail;
  // The name is put straight behind this, so it has to end in a slash. An empty setting falls back
  // to the default as well.
  const base =
    GlobalConfig.appInfo?.ecmProductPhoto || `${settings.imageEndpoint}/thumb/80x80/sale-products/`;
  // They are tried one at a time, the best first. A `goldcode` of 123 asks for 123-1.png, then
  // 123-0.png, and only then for the barcode.
  for (const name of [`${goldcode}-1`, `${goldcode}-0`, barcode]) {
    const address = `${base}${name}.png`;
    // `decode` rejects when a picture can't be loaded or read, which here only means trying the
    // next name.
    const picture = new Image();
    picture.src = imageAddress(address);
    if (
      await picture.decode().then(
        () => true,
        () => false,
      )
    )
      return address;
  }
  return "";
}
