/*
 * Draws highlight messages as a row of picture buttons and leaves the meaning of a tap to the
 * caller. A second component draws three empty boxes for the time before the tiles are there.
 */
import { ArrowRight } from "lucide-react";
import type { HighLightMessage } from "~/model/campaign/HighLightMessage";
import { FittedText } from "~/ui/FittedText";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import styles from "./TileRow.module.css";

/**
 * The index is the tile's position in tiles, counted from 0; callers may choose by it.
 */
interface Props {
  tiles: HighLightMessage[];
  onTap: (tile: HighLightMessage, index: number) => void;
}

/** Square tiles side by side, each with its call. */
export function TileRow({ tiles, onTap }: Props) {
  // The title is drawn only as the picture's alternative text. A tile without a ctaName has no
  // call, but can still be tapped.
  return (
    <ul className={styles.tiles} data-one-size>
      {tiles.map((tile, index) => (
        <li key={tile.id}>
          <button type="button" className={styles.tile} onClick={() => onTap(tile, index)}>
            <span className={styles.picture}>
              <CustomNetworkImage image={tile.image} alt={tile.title} />
            </span>
            {tile.ctaName && (
              <span className={styles.call}>
                <FittedText>{tile.ctaName}</FittedText>
                <ArrowRight size={14} strokeWidth={3} />
              </span>
            )}
          </button>
        </li>
      ))}
    </ul>
  );
}

/** Keeps the place of such a row. */
export function TileRowPlace() {
  return (
    <div className={styles.place}>
      {[0, 1, 2].map(i => (
        <div key={i} />
      ))}
    </div>
  );
}
