import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { PermissionRepository } from "~/provider/permission/PermissionRepository";
import { AppBar } from "~/ui/AppBar";
import { CodeScanner } from "~/ui/camera/CodeScanner";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./scanCard.module.css";

/** Reads the number of a points card with the camera. Nothing when the customer goes back. */
export async function scanCard(): Promise<string | undefined> {
  // Without the permission the page says what is missing.
  await PermissionRepository.checkCameraPermission();
  return navigator.pushView<string>(<CameraView />);
}

const CameraView = observer(function CameraView() {
  const close = useClose();
  return (
    <>
      <AppBar title={text("camera_view_title")} />
      <CodeScanner onFound={codes => close(codes.at(-1))}>
        <p className={styles.guide}>{text("camera_view_description")}</p>
      </CodeScanner>
    </>
  );
});
