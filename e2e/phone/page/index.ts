import type { Output, OutputOf } from "../messages";
import { closeApp, isAppClosed, markInputHandled, send, startApp } from "./appConnection";
import { forwardLinkToOpener, openBrowser, returnToApp, sendWindowState } from "./browserAndWebViews";
import { draw, runViewCommand } from "./draw";
import { exposeNavigatorsToDevTools } from "./exposeNavigatorsToDevTools";
import { listenToUserInput } from "./listenToUserInput";
import { addSystemBars, ask, chooseFile, saveFile, setKeyboardHeight, viewFile } from "./systemUi";

// This browser page is the screen of the simulated phone. It draws what the phone tells it to, and reports what the
// user does.

const reactions: { [Type in Output["type"]]: (output: OutputOf<Type>) => void } = {
  draw,
  command: runViewCommand,
  ask,
  choose: chooseFile,
  view: viewFile,
  save: saveFile,
  keyboard: setKeyboardHeight,
  where: exposeNavigatorsToDevTools,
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

/** Receives push messages. If the app has ended, the first message starts it again. */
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
  addSystemBars();
  listenToUserInput();
  addEventListener("focus", returnToApp);
  document.addEventListener("visibilitychange", sendWindowState);
  addEventListener("resize", () => send({ type: "resize", width: innerWidth, height: innerHeight }));
  // Flows dispatch these events to simulate other apps and the system. "link" is also dispatched when an external page
  // redirects to a link of the app.
  addEventListener("link", async (event) => {
    // Wait, so that an app that is still starting receives the link, too.
    await start;
    send({ type: "link", link: String((event as CustomEvent).detail) });
  });
  addEventListener("notificationPress", () => send({ type: "pressNotification" }));
  addEventListener("end", closeApp);
  const start = startApp(run, { isHidden: false });
}
