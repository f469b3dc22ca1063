import { ButtonClose } from "~/ui/button/ButtonClose";
import { AppNetworkImage } from "~/ui/image/AppNetworkImage";
import { useClose } from "~/ui/navigator/entryContext";
import styles from "./PictureDialog.module.css";

interface Props {
  image: string | undefined;
  /** What the picture says. */
  alt: string;
  /** Its own height without one. */
  height?: number;
  onPress?: () => void;
}

/** A picture of the back end in the middle of the screen, with a button to close it. */
export function PictureDialog({ image, alt, height, onPress }: Props) {
  const close = useClose();
  const picture = <AppNetworkImage image={image} alt={alt} height={height} fit="cover" />;
  return (
    <div className={styles.frame}>
      <div className={styles.picture}>
        {onPress ? (
          <button type="button" onClick={onPress}>
            {picture}
          </button>
        ) : (
          picture
        )}
      </div>
      <div className={styles.close}>
        <ButtonClose onPress={() => close()} />
      </div>
    </div>
  );
}
