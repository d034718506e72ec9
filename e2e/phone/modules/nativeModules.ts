import { createPrivateKey, generateKeyPairSync, sign } from "node:crypto";
import WebSocket from "ws";
import type { Phone } from "../Phone";
import { ANDROID, BARS } from "../traits";

/** A native module: functions, and the constants that it tells at the start. */
type NativeModule = Record<string, unknown>;

const SECRET = "secret.";
/** The code of a socket that nobody closed. */
const BROKEN = 1006;

/** The modules of React Native and its libraries, as their Kotlin answers. */
export function createNativeModules(phone: Phone): Record<string, NativeModule> {
  const { start } = phone;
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
    BlobModule: constants({ BLOB_URI_SCHEME: "content", BLOB_URI_HOST: "app" }),
    UIManager: constants({ customBubblingEventTypes: {}, customDirectEventTypes: {} }),
    Appearance: { getColorScheme: () => start.theme, setColorScheme() {} },
    AppState: {
      ...constants({ initialAppState: phone.isInFront ? "active" : "background" }),
      getCurrentAppState: (tell: (state: unknown) => void) =>
        tell(phone.hand({ app_state: phone.isInFront ? "active" : "background" })),
    },
    IntentAndroid: {
      getInitialURL: async () => start.link || null,
      canOpenURL: async () => true,
      openURL: async (url: string) => phone.show({ type: "open", url }),
      openSettings: async () => void phone.visit("Settings"),
    },
    ShareModule: {
      async share({ message = "" }: { message?: string }) {
        void phone.visit("Share this", message);
        return { action: "sharedAction" };
      },
    },
    DialogManagerAndroid: {
      ...constants({
        buttonClicked: "buttonClicked",
        dismissed: "dismissed",
        buttonPositive: -1,
        buttonNegative: -2,
        buttonNeutral: -3,
      }),
      async showAlert(
        options: Record<string, string>,
        _onError: unknown,
        tell: (action: string, button?: number) => void,
      ) {
        const keys = ["buttonPositive", "buttonNegative", "buttonNeutral"].filter((key) => options[key]);
        const labels = keys.map((key) => options[key] ?? "");
        const pressed = await phone.ask(options.title ?? "", options.message ?? "", labels);
        if (pressed === null) {
          tell("dismissed");
        } else {
          tell(
            "buttonClicked",
            { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 }[keys[pressed] ?? ""],
          );
        }
      },
    },
    RNCAsyncStorage: createPreferences(phone),
    ReactNativeBiometrics: createBiometrics(phone),
    WebSocketModule: {
      connect(url: string, protocols: string[] | null, _options: unknown, id: number) {
        const socket = new WebSocket(phone.toAddress(url), protocols ? [...protocols] : []);
        sockets.set(id, socket);
        socket.on("open", () => phone.emit("websocketOpen", { id, protocol: socket.protocol }));
        socket.on("message", (data) =>
          phone.emit("websocketMessage", { id, type: "text", data: String(data) }),
        );
        socket.on("error", () => {});
        socket.on("close", (code, reason) =>
          code === BROKEN
            ? phone.emit("websocketFailed", { id, message: "The connection broke" })
            : phone.emit("websocketClosed", { id, code, reason: String(reason) }),
        );
      },
      send: (text: string, id: number) => sockets.get(id)?.send(text),
      ping: (id: number) => sockets.get(id)?.ping(),
      close: (code: number, reason: string, id: number) => sockets.get(id)?.close(code, reason),
    },
    NativeMicrotasksCxx: { queueMicrotask: (run: () => void) => queueMicrotask(run) },
  };
}

function constants(values: object): NativeModule {
  return { ...values, getConstants: () => values };
}

function createPreferences(phone: Phone): NativeModule {
  const getNames = () => Object.keys(phone.start.stored).filter((name) => !name.startsWith(SECRET));
  const tellLater = (tell: (...args: unknown[]) => void, ...args: unknown[]) =>
    void setImmediate(() => tell(...args.map((value) => phone.hand(value))));
  return {
    multiGet: (names: string[], tell: () => void) =>
      tellLater(
        tell,
        null,
        [...names].map((name) => [name, phone.read(name)]),
      ),
    multiSet(entries: [string, string][], tell: () => void) {
      for (const [name, value] of entries) {
        phone.store(name, value);
      }
      tellLater(tell, null);
    },
    multiRemove(names: string[], tell: () => void) {
      for (const name of names) {
        phone.store(name, null);
      }
      tellLater(tell, null);
    },
    getAllKeys: (tell: () => void) => tellLater(tell, null, getNames()),
    clear(tell: () => void) {
      for (const name of getNames()) {
        phone.store(name, null);
      }
      tellLater(tell, null);
    },
  };
}

/** Milliseconds until the system shows its question, and until a finger lies on the sensor. */
const PROMPT_DELAY = 450;
const TOUCH = 300;
const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Real keys, used after a question in place of a fingerprint. They lie where those of a browser do. */
function createBiometrics(phone: Phone): NativeModule {
  const KEYS = `${SECRET}biometricKeys`;
  const readKeys = () =>
    JSON.parse(phone.read(KEYS) ?? "null") as { publicKey: string; privateKey: string } | null;
  const touch = async (title: string, cancel: string) => {
    await wait(PROMPT_DELAY);
    const answer = phone.read(`${SECRET}biometricAnswer`);
    if (answer === null) {
      return (await phone.ask(title, "", ["Touch the sensor", cancel])) === 0;
    }
    phone.emit("appStateFocusChange", false);
    await wait(TOUCH);
    phone.emit("appStateFocusChange", true);
    return answer === "finger";
  };
  const cancelled = { success: false, error: "Cancelled by the user" };
  return {
    isSensorAvailable: async () => ({ available: true, isDeviceSecure: true }),
    getAllKeys: async (alias: string) => {
      const publicKey = readKeys()?.publicKey;
      return { keys: publicKey ? [{ alias, publicKey }] : [] };
    },
    async createKeys() {
      const { publicKey, privateKey } = generateKeyPairSync("ec", {
        namedCurve: "P-256",
        publicKeyEncoding: { type: "spki", format: "der" },
        privateKeyEncoding: { type: "pkcs8", format: "der" },
      });
      const keys = { publicKey: publicKey.toString("base64"), privateKey: privateKey.toString("base64") };
      phone.store(KEYS, JSON.stringify(keys));
      return { publicKey: keys.publicKey };
    },
    async deleteKeys() {
      phone.store(KEYS, null);
      return { success: true };
    },
    async verifyKeySignatureWithOptions(
      _alias: string,
      data: string,
      title: string,
      _subtitle: string,
      cancel: string,
    ) {
      const keys = readKeys();
      if (!keys || !(await touch(title, cancel))) {
        return cancelled;
      }
      const key = createPrivateKey({
        key: Buffer.from(keys.privateKey, "base64"),
        type: "pkcs8",
        format: "der",
      });
      return { success: true, signature: sign("sha256", Buffer.from(data), key).toString("base64") };
    },
    authenticateWithOptions: async ({ title = "", cancelLabel = "" }: Record<string, string>) =>
      (await touch(title, cancelLabel)) ? { success: true } : cancelled,
  };
}
