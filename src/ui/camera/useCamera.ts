import { useCallback, useEffect, useState } from "react";

export interface CameraView {
  /** Goes to the video element that shows the picture. */
  show: (video: HTMLVideoElement | null) => void;
  video: HTMLVideoElement | null;
  /** Whether the picture is there. */
  isOn: boolean;
  /** The key of what to say when there is no picture. */
  faultKey?: string;
  /** Switches the lamp; nothing where the phone has none that the app may use. */
  toggleTorch?: () => void;
}

/** The picture of the phone's back camera, while it is wanted and the app is in sight. */
export function useCamera(isWanted: boolean): CameraView {
  const [video, show] = useState<HTMLVideoElement | null>(null);
  const [stream, setStream] = useState<MediaStream>();
  const [faultKey, setFaultKey] = useState<string>();
  const [isOn, setOn] = useState(false);
  const isSeen = useIsSeen();

  useEffect(() => {
    if (!video || !isWanted || !isSeen) return;
    let isCurrent = true;
    let opened: MediaStream | undefined;
    const open = async () => {
      try {
        opened = await navigator.mediaDevices.getUserMedia({
          video: { facingMode: "environment", width: { ideal: 1920 }, height: { ideal: 1080 } },
        });
        if (!isCurrent) return close(opened);
        video.srcObject = opened;
        await video.play();
        setFaultKey(undefined);
        setStream(opened);
        setOn(true);
      } catch (error) {
        if (isCurrent) setFaultKey(faultKeyOf(error));
      }
    };
    void open();
    return () => {
      isCurrent = false;
      close(opened);
      video.srcObject = null;
      setOn(false);
      setStream(undefined);
    };
  }, [video, isWanted, isSeen]);

  const [track] = stream?.getVideoTracks() ?? [];
  const [hasLight, setLight] = useState(false);
  const toggleTorch = useCallback(() => {
    const torch = !hasLight;
    // The browsers' types don't know the lamp.
    void track
      .applyConstraints({ advanced: [{ torch } as MediaTrackConstraintSet] })
      .then(() => setLight(torch));
  }, [track, hasLight]);
  const hasTorch = track && "torch" in track.getCapabilities();
  return { show, video, isOn, faultKey, toggleTorch: hasTorch ? toggleTorch : undefined };
}

function close(stream?: MediaStream): void {
  for (const track of stream?.getTracks() ?? []) track.stop();
}

/** The shopper doesn't allow it, there is no camera, or it fails. */
function faultKeyOf(error: unknown): string {
  const name = error instanceof Error ? error.name : "";
  if (name === "NotAllowedError") return "scan_camera_denied";
  return name === "NotFoundError" ? "scan_camera_missing" : "scan_camera_failed";
}

/** False while another app or the phone's own screen lies over this one: the camera is theirs then. */
function useIsSeen(): boolean {
  const [isSeen, setSeen] = useState(!document.hidden);
  useEffect(() => {
    const follow = () => setSeen(!document.hidden);
    document.addEventListener("visibilitychange", follow);
    return () => document.removeEventListener("visibilitychange", follow);
  }, []);
  return isSeen;
}
