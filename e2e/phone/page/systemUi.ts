/*
 * Plays the phone's system dialogs, file pickers, bars and keyboard with plain browser elements.
 * Requests that expect a reply carry a question number, which goes back with the result through
 * one shared helper; null means the user dismissed or closed what was shown. The bars have to be
 * added before the first keyboard height arrives, because both use the same keyboard element.
 */
import type { ChosenFile, OutputOf } from "../messages";
import { BARS } from "../phoneProperties";
import { send } from "./appConnection";
import { openPage } from "./browserAndWebViews";

const answer = (question: number, value: number | ChosenFile | null) =>
  send({ type: "answer", question, answer: value });

export function ask({ question, title, text, buttons }: OutputOf<"ask">): void {
  const dialog = document.createElement("dialog");
  dialog.ariaLabel = title;
  const close = (button: number | null) => {
    // The back button looks for a dialog in the document, so a closed one must leave it, or it
    // would keep catching presses.
    dialog.remove();
    answer(question, button);
  };
  const words = document.createElement("p");
  words.textContent = text;
  dialog.append(title, words);
  for (const [index, label] of buttons.entries()) {
    const button = document.createElement("button");
    button.textContent = label;
    button.onclick = () => close(index);
    dialog.append(button);
  }
  // Also runs for the cancel event that the back button dispatches.
  dialog.oncancel = () => close(null);
  document.documentElement.append(dialog);
  dialog.showModal();
}

export function chooseFile({ question, accept }: OutputOf<"choose">): void {
  const input = document.createElement("input");
  Object.assign(input, { type: "file", accept });
  input.oncancel = () => answer(question, null);
  input.onchange = () => {
    const file = input.files?.[0] ?? new File([], "");
    const reader = new FileReader();
    reader.onload = () => {
      const { name, type, size } = file;
      // Keeps what follows the comma: "data:text/plain;base64,SGk=" gives "SGk=". Without a comma,
      // the content is empty.
      const content = String(reader.result).split(",")[1] ?? "";
      answer(question, { name, mimeType: type, size, content });
    };
    reader.readAsDataURL(file);
  };
  input.click();
}

export function viewFile({ question, mimeType, content }: OutputOf<"view">): void {
  // atob returns one character per byte, so each character code is a byte value.
  const bytes = Uint8Array.from(atob(content), (letter) => letter.charCodeAt(0));
  const url = URL.createObjectURL(new Blob([bytes], { type: mimeType }));
  openPage(url, { onClose: () => answer(question, null) });
}

export function saveFile({ name, content }: OutputOf<"save">): void {
  const link = document.createElement("a");
  Object.assign(link, { download: name, href: `data:application/octet-stream;base64,${content}` });
  link.click();
}

/** Adds a system bar or the keyboard on top of the app, so that the user can't press anything that it covers. */
function addBar(style: string): HTMLElement {
  const bar = document.createElement("aside");
  bar.style.cssText = `position: fixed; left: 0; right: 0; z-index: 1; background: #8884; ${style}`;
  document.documentElement.append(bar);
  return bar;
}

let keyboard: HTMLElement;

export function addSystemBars(): void {
  addBar(`top: 0; height: ${BARS.top}px`);
  addBar(`bottom: 0; height: ${BARS.bottom}px`);
  // Added last, so at equal z-index it covers the bottom bar. Its later background overrides the
  // one from addBar.
  keyboard = addBar("bottom: 0; height: 0; background: #ccc");
}

export function setKeyboardHeight({ height }: OutputOf<"keyboard">): void {
  keyboard.style.height = `${height}px`;
}
