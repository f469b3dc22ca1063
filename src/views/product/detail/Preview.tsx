/*
 * Puts a heading over a section and a button under it that switches between the beginning and the
 * whole. The children are rendered in both states and only the class around them changes, so their
 * own state is kept.
 */
import { ChevronDown } from "lucide-react";
import { type ReactNode, useState } from "react";
import { text } from "~/locale/AppTranslations";
import styles from "./Preview.module.css";

interface Props {
  title: string;
  onOpen?: () => void;
  children: ReactNode;
}

/** A long section of which the beginning is shown, until the shopper wants it all. */
export function Preview({ title, onOpen, children }: Props) {
  const [isOpen, setOpen] = useState(false);
  const toggle = () => {
    setOpen(!isOpen);
    // isOpen still has its value from before the tap, so onOpen runs at every opening and at no
    // closing.
    if (!isOpen) onOpen?.();
  };
  return (
    <section className={styles.section}>
      <h2>{title}</h2>
      <div className={isOpen ? undefined : styles.preview}>{children}</div>
      <button type="button" className={styles.more} aria-expanded={isOpen} onClick={toggle}>
        {text(isOpen ? "view_less" : "product_detail_view_more")}
        <ChevronDown size={18} />
      </button>
    </section>
  );
}
