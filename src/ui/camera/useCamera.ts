import { useCallback, useEffect, useState } from "react";

/** Why there is no picture: the shopper doesn't allow it, there is no camera, or it fails. */
export type CameraFault = "denied" | "missing" | "failed";

export interface CameraView {
  /** Goes to the video element that shows the picture. */
  show: (video: HTMLVideoElement | null) => void;
  video: HTMLVideoElement | null;
  /** Whether the picture is there. */
  isOn: boolean;
  fault?: CameraFault;
  /** Switches the lamp; nothing where the phone has none that the app may use. */
  toggleTorch?: () => void;
}

/** The picture of the phone's back camera, while it is wanted and the app is in sight. */
export function useCamera(isWanted: boolean): CameraView {
  const [video, show] = useState<HTMLVideoElement | null>(null);
  const [stream, setStream] = useState<MediaStream>();
  const [fault, setFault] = useState<CameraFault>();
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
        setFault(undefined);
        setStream(opened);
        setOn(true);
      } catch (error) {
        if (isCurrent) setFault(faultOf(error));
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
  return { show, video, isOn, fault, toggleTorch: hasTorch ? toggleTorch : undefined };
}

function close(stream?: MediaStream): void {
  for (const track of stream?.getTracks() ?? []) track.stop();
}

function faultOf(error: unknown): CameraFault {
  const name = error instanceof Error ? error.name : "";
  if (name === "NotAllowedError") return "denied";
  return name === "NotFoundError" ? "missing" : "failed";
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
