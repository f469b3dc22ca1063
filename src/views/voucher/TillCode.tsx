import { Copy } from "lucide-react";
import { copy } from "~/ui/copy";
import { Barcode } from "./Barcode";
import styles from "./TillCode.module.css";

interface Props {
  code: string;
  onCopied?: () => void;
  /** Has a light run round the barcode, which no picture of it shows. */
  isMoving?: boolean;
}

/** A code in each form that a till can scan, and to be read out or copied. */
export function TillCode({ code, onCopied, isMoving }: Props) {
  return (
    <>
      <div className={styles.bars} data-moving={isMoving}>
        <Barcode code={code} format="Code128" />
      </div>
      <Barcode code={code} format="QRCode" />
      <button type="button" className={styles.code} onClick={() => copy(code, onCopied)}>
        {code} <Copy size={20} />
      </button>
    </>
  );
}
