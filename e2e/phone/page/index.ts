import type { Output, OutputOf } from "../messages";
import { closeApp, isAppClosed, markInputHandled, send, startApp } from "./appConnection";
import { command, draw } from "./draw";
import { forwardLinkToOpener, openBrowser, returnToApp, sendWindowState } from "./externalPages";
import { registerNavigators } from "./navigators";
import { addBars, ask, chooseFile, saveFile, setKeyboardHeight, viewFile } from "./systemUi";
import { listenToUserInput } from "./touches";

// The page that is the screen of a phone: it draws what it is told, and tells what is done to it.

const reactions: { [Type in Output["type"]]: (output: OutputOf<Type>) => void } = {
  draw,
  command,
  ask,
  choose: chooseFile,
  view: viewFile,
  save: saveFile,
  keyboard: setKeyboardHeight,
  where: registerNavigators,
  open: openBrowser,
  copy: ({ text }) => void navigator.clipboard.writeText(text),
  async paste({ question }) {
    send({ type: "answer", question, answer: await navigator.clipboard.readText() });
  },
  store: ({ name, value }) =>
    value === null ? localStorage.removeItem(name) : localStorage.setItem(name, value),
  register: ({ token }) => receiveMessages(token),
  calm: markInputHandled,
  error: ({ text }) => console.error(text),
};
const run = (output: Output) => (reactions[output.type] as (output: Output) => void)(output);

let messages: EventSource | undefined;

/** They come to the phone also when the app has ended: the first one starts it anew. */
function receiveMessages(token: string): void {
  messages?.close();
  messages = new EventSource(`/dev/v1/push_messages?token=${token}`);
  messages.onmessage = async ({ data }) => {
    if (isAppClosed()) {
      await startApp(run, { isHidden: true });
    }
    send({ type: "message", data: JSON.parse(data) });
  };
}

if (!forwardLinkToOpener()) {
  addBars();
  listenToUserInput();
  addEventListener("focus", returnToApp);
  document.addEventListener("visibilitychange", sendWindowState);
  addEventListener("resize", () => send({ type: "resize", width: innerWidth, height: innerHeight }));
  // What other apps and the system do, as a flow plays it.
  addEventListener("link", async (event) => {
    // It reaches an app that is only starting, too.
    await start;
    send({ type: "link", link: String((event as CustomEvent).detail) });
  });
  addEventListener("notificationPress", () => send({ type: "pressNotification" }));
  addEventListener("end", closeApp);
  const start = startApp(run, { isHidden: false });
}
