import { Shapes } from "lucide-react";
import type { CSSProperties } from "react";
import { useWhenBack } from "../useWhenBack";
import styles from "./NoImage.module.css";

interface Props {
  alt: string;
  style: CSSProperties;
}

/** Keeps the place of a picture that couldn't be had, which is tried again when there may be a connection. */
export function MissedImage({ onRetry, ...props }: Props & { onRetry: () => void }) {
  useWhenBack(onRetry);
  return <NoImage {...props} />;
}

/** Keeps the place of a picture that there isn't. */
export function NoImage({ alt, style }: Props) {
  return (
    <span className={styles.box} style={style} {...(alt && { role: "img", "aria-label": alt })}>
      <Shapes color="var(--primary)" />
    </span>
  );
}
