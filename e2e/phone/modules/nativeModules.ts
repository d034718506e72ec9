/*
 * Answers the app's calls to the native modules of React Native and its libraries. Constants are
 * fixed when the modules are created, while methods ask `phone` at the time of the call and answer
 * by callback or promise, as each module requires. Sockets are the only state kept here: `connect`
 * reports everything through events, and `send` and `close` find the socket by the id that the app
 * gave it.
 */
import WebSocket from "ws";
import { type Phone, SECRET } from "../Phone";
import { ANDROID, BARS } from "../phoneProperties";
import { createBiometrics } from "./biometrics";
import type { Members } from "./createModuleRegistry";

/** The close code of a socket that has lost its connection. */
const BROKEN = 1006;
/** Android's codes for the buttons of a dialog. The keys are the options that contain the buttons' texts. */
const DIALOG_BUTTONS = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };

/** Simulates native modules of React Native and its libraries, and answers like their Kotlin code. */
export function createNativeModules(phone: Phone): Record<string, Members> {
  const { start } = phone;
  // Contains a socket only after it has opened. Until then, `send` and `close` find nothing under
  // its id and do nothing.
  const sockets = new Map<number, WebSocket>();
  const { width, height } = start;
  return {
    PlatformConstants: constants({
      isTesting: false,
      reactNativeVersion: { major: 0, minor: 86, patch: 3, prerelease: null },
      Version: ANDROID.level,
      Release: ANDROID.version,
      Model: "Pixel",
      Brand: "google",
      Manufacturer: "Google",
      uiMode: "normal",
    }),
    DeviceInfo: constants({
      Dimensions: phone.getDimensions(start),
      isEdgeToEdge: true,
    }),
    SourceCode: constants({ scriptURL: "file:///data/app.bundle" }),
    I18nManager: constants({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: start.language }),
    StatusBarManager: constants({ HEIGHT: BARS.top, DEFAULT_BACKGROUND_COLOR: 0 }),
    RNCSafeAreaContext: constants({
      initialWindowMetrics: { insets: BARS, frame: { x: 0, y: 0, width, height } },
    }),
    AccessibilityInfo: { isTouchExplorationEnabled: (callback: (isOn: boolean) => void) => callback(false) },
    Appearance: { getColorScheme: () => start.theme },
    AppState: {
      ...constants({ initialAppState: phone.isInForeground ? "active" : "background" }),
      // Reads the state at each call, unlike `initialAppState`, which keeps the state from when
      // the modules were created.
      getCurrentAppState: (callback: (state: unknown) => void) =>
        callback(phone.toEngineValue({ app_state: phone.isInForeground ? "active" : "background" })),
    },
    HeadlessJsTaskSupport: { notifyTaskFinished: (task: number) => phone.endTask(task) },
    IntentAndroid: {
      // When the page has no path, `link` is empty. The app gets `null` then, which means that no
      // link opened it.
      getInitialURL: async () => start.link || null,
      canOpenURL: async () => true,
      // Names no task, so `openBrowser` doesn't remember the page and `returnToApp` leaves it
      // open.
      openURL: async (url: string) => phone.show({ type: "open", url }),
      openSettings: async () => void phone.visit("Settings"),
    },
    ShareModule: {
      async share({ message = "" }: { message?: string }) {
        // Reports success without waiting to see how the visit ends.
        void phone.visit("Share this", message);
        return { action: "sharedAction" };
      },
    },
    DialogManagerAndroid: {
      ...constants({ buttonClicked: "buttonClicked", dismissed: "dismissed", ...DIALOG_BUTTONS }),
      async showAlert(
        options: Record<string, string>,
        _onError: unknown,
        callback: (action: string, button?: number) => void,
      ) {
        // Keeps only the buttons that have a text. `ask` returns a position in this shorter list,
        // so the code must be looked up here too: with a positive and a neutral button, position 1
        // is -3, not -2.
        const buttons = Object.entries(DIALOG_BUTTONS).filter(([name]) => options[name]);
        const labels = buttons.map(([name]) => options[name] ?? "");
        const pressed = await phone.ask(options.title ?? "", options.message ?? "", labels);
        if (pressed === null) {
          // Closing the dialog without pressing a button has no button code.
          callback("dismissed");
        } else {
          callback("buttonClicked", buttons[pressed]?.[1]);
        }
      },
    },
    RNCAsyncStorage: createPreferences(phone),
    ReactNativeBiometrics: createBiometrics(phone),
    WebSocketModule: {
      connect(url: string, protocols: string[] | null, _options: unknown, id: number) {
        // `null` means that the app requests no protocols.
        const socket = new WebSocket(phone.toAddress(url), protocols ? [...protocols] : []);
        socket.on("open", () => {
          // Add the socket only once it is open, because closing a socket before that has no effect on Android.
          sockets.set(id, socket);
          phone.emit("websocketOpen", { id, protocol: socket.protocol });
        });
        socket.on("message", (data) =>
          phone.emit("websocketMessage", { id, type: "text", data: String(data) }),
        );
        // Without a listener, Node.js would throw the error and end the process. Nothing needs to
        // be done here, because a `close` event with the code 1006 follows and reports the
        // failure.
        socket.on("error", () => {});
        socket.on("close", (code, reason) =>
          code === BROKEN
            ? phone.emit("websocketFailed", { id, message: "The connection was lost" })
            : phone.emit("websocketClosed", { id, code, reason: String(reason) }),
        );
      },
      send: (text: string, id: number) => sockets.get(id)?.send(text),
      close: (code: number, reason: string, id: number) => sockets.get(id)?.close(code, reason),
    },
    NativeMicrotasksCxx: { queueMicrotask: (run: () => void) => queueMicrotask(run) },
  };
}

/**
 * Wraps values in the method through which React Native reads a module's constants. Modules that
 * also have methods spread the result into their own members.
 */
function constants(values: object): Members {
  return { getConstants: () => values };
}

function createPreferences(phone: Phone): Members {
  // Leaves out the entries of `ExpoSecureStore`, so `getAllKeys` doesn't list them and `clear`
  // doesn't delete them.
  const getNames = () => Object.keys(phone.start.stored).filter((name) => !name.startsWith(SECRET));
  /**
   * Answers before any timer fires. Otherwise, an app that starts slowly would assume that the storage doesn't answer.
   */
  const answerSoon = (callback: (...args: unknown[]) => void, ...args: unknown[]) =>
    queueMicrotask(() => callback(...args.map((value) => phone.toEngineValue(value))));
  return {
    // The first argument of the callback is the error, so `null` means success. The pairs have the
    // same order as the requested names.
    multiGet: (names: string[], callback: () => void) =>
      answerSoon(
        callback,
        null,
        [...names].map((name) => [name, phone.read(name)]),
      ),
    // Stores everything before answering, so the app can read the new values in its callback. If a
    // name occurs twice, its last value is written last.
    multiSet(entries: [string, string][], callback: () => void) {
      for (const [name, value] of entries) {
        phone.store(name, value);
      }
      answerSoon(callback, null);
    },
    multiRemove(names: string[], callback: () => void) {
      for (const name of names) {
        // Storing `null` deletes the entry, as in `ExpoSecureStore`.
        phone.store(name, null);
      }
      answerSoon(callback, null);
    },
    getAllKeys: (callback: () => void) => answerSoon(callback, null, getNames()),
    clear(callback: () => void) {
      // The list of names is complete before the first deletion, so deleting entries can't make
      // the loop skip any.
      for (const name of getNames()) {
        phone.store(name, null);
      }
      answerSoon(callback, null);
    },
  };
}
