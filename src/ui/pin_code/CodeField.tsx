import { reaction } from "mobx";
import { observer } from "mobx-react-lite";
import {
  type FormEvent,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useReducer,
  useRef,
} from "react";
import { Fault } from "~/ui/form/Fault";
import { EntryContext } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import type { CodeController, ErrorAnimationController } from "./CodeController";
import styles from "./CodeField.module.css";

interface Props {
  controller: CodeController;
  /** What assistive technology calls it. */
  label: string;
  length?: number;
  /** Whether the digits are a secret that is hidden right now. */
  masked?: boolean;
  /** Whether the phone may fill it with a code that it has just received. A PIN never is one. */
  oneTimeCode?: boolean;
  /** Why the last code wasn't taken. */
  error?: string;
  errorAnimationController?: ErrorAnimationController;
  onChanged?: (text: string) => void;
  /** Runs when the last digit is in. */
  onCompleted?: (text: string) => void;
}

const DOT = "•";

/**
 * A row of single-digit cells over one transparent input. While the digits are masked, the input holds dots in their
 * place: the browser can't offer to save them and no screen reader speaks them.
 */
export const CodeField = observer(function CodeField(props: Props) {
  const { controller, label, length = 6, masked = false, error } = props;
  const input = useRef<HTMLInputElement>(null);
  const cells = useRef<HTMLDivElement>(null);
  const id = useId();
  const { text } = controller;
  const [, redraw] = useReducer(count => count + 1, 0);

  // Set here and not by React, which would copy the digits into an attribute.
  useLayoutEffect(() => {
    const shown = masked ? DOT.repeat(text.length) : text;
    if (input.current && input.current.value !== shown) input.current.value = shown;
  });
  const entry = use(EntryContext);
  const isOnTop = !entry || entry === navigator.stack.at(-1);
  // Ready for the first try, and for the next one after a refusal or its dialog. The page may still be sliding in: it
  // must not be scrolled to.
  useEffect(() => {
    if (isOnTop && controller.text === "") input.current?.focus({ preventScroll: true });
  }, [controller, controller.clears, isOnTop]);
  useShake(cells, props.errorAnimationController);

  const report = useEffectEvent((changed: string) => {
    props.onChanged?.(changed);
    if (changed.length === length) props.onCompleted?.(changed);
  });
  useEffect(
    () =>
      reaction(
        () => controller.text,
        changed => report(changed),
      ),
    [controller],
  );

  const take = ({ currentTarget }: FormEvent<HTMLInputElement>) => {
    const typed = [...currentTarget.value].map((sign, i) => (sign === DOT ? text[i] : sign)).join("");
    const digits = typed.replace(/\D/g, "");
    // What comes after a code that was refused begins the next one.
    const start = error && digits.length > length ? length : 0;
    controller.setText(digits.slice(start, start + length));
    // What was typed may have changed nothing and must go all the same.
    redraw();
  };

  return (
    <div>
      <div className={styles.field}>
        <div ref={cells} className={styles.cells} aria-hidden>
          {Array.from({ length }, (_, i) => (
            <span
              key={i}
              className={styles.cell}
              data-cell={i >= text.length ? "empty" : masked ? "hidden" : "shown"}
              data-cursor={i === text.length || undefined}
            >
              {!masked && text[i]}
            </span>
          ))}
        </div>
        <input
          ref={input}
          className={styles.input}
          aria-label={label}
          aria-invalid={Boolean(error)}
          aria-describedby={id}
          inputMode="numeric"
          autoComplete={props.oneTimeCode ? "one-time-code" : "off"}
          spellCheck={false}
          onInput={take}
          onSelect={keepCursorAtEnd}
        />
      </div>
      <div id={id} className={styles.error}>
        {error && <Fault>{error}</Fault>}
      </div>
    </div>
  );
});

/** A tap would put the cursor between digits, where it can't be seen. */
function keepCursorAtEnd({ currentTarget: input }: { currentTarget: HTMLInputElement }) {
  const end = input.value.length;
  if (input.selectionStart === input.selectionEnd && input.selectionEnd !== end) {
    input.setSelectionRange(end, end);
  }
}

function useShake(cells: React.RefObject<HTMLElement | null>, controller?: ErrorAnimationController) {
  useEffect(() => {
    let shake: Animation | undefined;
    return controller?.listen(event => {
      shake?.cancel();
      const transform = ["none", "translateX(-8px)", "translateX(8px)", "translateX(-8px)", "none"];
      if (event === "shake") shake = cells.current?.animate({ transform }, 400);
    });
  }, [cells, controller]);
}
