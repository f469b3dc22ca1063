import type { ReactNode } from "react";
import { Indicator } from "../Indicator";
import styles from "./PrimaryButton.module.css";

interface Props {
  children: ReactNode;
  /** Without it, the button submits the form that it stands in. */
  onPress?: () => void;
  disabled?: boolean;
  /** Whether it can't be used yet, but will be by itself. */
  isWaiting?: boolean;
  /** For what stands back behind another button, or behind the rest of the page. */
  isPale?: boolean;
}

/** The button of the app. It is as wide as its place; a page has one that isn't pale, the step that leads on. */
export function PrimaryButton({ children, onPress, disabled, isWaiting, isPale }: Props) {
  return (
    <button
      type={onPress ? "button" : "submit"}
      className={isPale ? styles.pale : styles.button}
      disabled={disabled || isWaiting}
      onClick={onPress}
    >
      {isWaiting && <Indicator radius={8} />}
      {children}
    </button>
  );
}
