/*
 * Lets the shopper choose photos for a request and shows them in the button that opens the
 * gallery. The list belongs to the parent: this component keeps no copy and hands a whole new list
 * to `onChange`.
 */
import { Camera, X } from "lucide-react";
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { choosePhotos } from "~/platform/gallery";
import { OwnPhoto } from "~/ui/image/OwnPhoto";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import styles from "./PhotoBox.module.css";

/** The back end takes no more. */
const MOST = 3;

interface Props {
  photos: Blob[];
  onChange: (photos: Blob[]) => void;
}

/** The photos that go with a request. */
export const PhotoBox = observer(function PhotoBox({ photos, onChange }: Props) {
  const choose = async () => {
    // A failure becomes undefined, to keep it apart from an empty list. The first shows a message,
    // the second leaves the earlier photos alone. A new choice replaces the old one: choosing one
    // photo where there were two leaves one.
    const chosen = await choosePhotos(MOST).catch(() => undefined);
    if (!chosen) AppSnackBar.showFlushbar(text("some_thing_wrong"));
    else if (chosen.length > 0) onChange(chosen);
  };
  // The button that removes the photos stands beside the other, not in it, so a click on it
  // doesn't open the gallery too.
  return (
    <div className={styles.box}>
      <button type="button" className={styles.choose} onClick={choose}>
        {photos.length === 0 ? (
          <span>
            <Camera size={20} /> <u>{text("acc_upload_image_leading")}</u>
            {text("acc_upload_image_trailing")}
          </span>
        ) : (
          <>
            <span className="visually-hidden">{text("acc_upload_image_leading")}</span>
            {photos.map((photo, i) => (
              <OwnPhoto key={i} photo={photo} width={77} height={77} />
            ))}
          </>
        )}
      </button>
      {photos.length > 0 && (
        <button
          type="button"
          className={styles.remove}
          aria-label={text("delete")}
          onClick={() => onChange([])}
        >
          <X size={16} />
        </button>
      )}
    </div>
  );
});
