import styles from "./tray.module.css";

/** The milliseconds after which a message goes by itself. */
const SHOWN = 10_000;

export interface TrayNotice {
  title: string;
  body: string;
}

/** Shows a message as a phone's own tray would, over the app. It goes with a tap, or by itself after a while. */
export function showInTray({ title, body }: TrayNotice, onTap: () => void): void {
  const notice = document.createElement("div");
  notice.className = styles.notice;
  notice.append(
    button(notice, [element("strong", title), element("span", body)], onTap),
    button(notice, ["✕"], () => {}),
  );
  openTray().append(notice);
  setTimeout(() => notice.remove(), SHOWN);
}

function openTray(): Element {
  const open = document.querySelector(`.${styles.tray}`);
  if (open) return open;
  const tray = document.createElement("div");
  tray.className = styles.tray;
  document.body.append(tray);
  return tray;
}

function button(notice: Element, content: (Node | string)[], onTap: () => void): Element {
  const button = document.createElement("button");
  button.append(...content);
  button.onclick = () => {
    notice.remove();
    onTap();
  };
  return button;
}

function element(tag: string, content: string): Element {
  const made = document.createElement(tag);
  made.textContent = content;
  return made;
}
