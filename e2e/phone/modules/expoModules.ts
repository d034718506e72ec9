/*
 * Answers the app's calls to Expo's native modules, mostly with fixed values or values from the
 * phone's start settings. Storage, clipboard, dialogs and browser pages go through `phone`. A
 * fetch takes two objects: the request receives its response object when it is constructed,
 * `start` puts the answer into it, and only then do the status, headers and text have content.
 */
import { randomFillSync, randomUUID } from "node:crypto";
import { type Phone, SECRET } from "../Phone";
import { ANDROID, BARS } from "../phoneProperties";
import type { Members } from "./createModuleRegistry";

const PHONE = 1;
const TABLET = 2;

class EventEmitter {
  addListener() {
    return { remove() {} };
  }
}
class SharedObject extends EventEmitter {}
class SharedRef extends SharedObject {}
class NativeModule extends EventEmitter {}

/** The classes and functions that Expo's native code adds to the engine. */
export const EXPO = { EventEmitter, SharedObject, SharedRef, NativeModule, uuidv4: randomUUID };

/** Simulates native modules of Expo, and answers like their Kotlin code. */
export function createExpoModules(phone: Phone, manifest: string): Record<string, Members> {
  const { language, width, height } = phone.start;
  // The shorter side decides, so turning the screen doesn't change the type: 412 × 915 is a phone,
  // 1280 × 800 is a tablet.
  const deviceType = Math.min(width, height) < 600 ? PHONE : TABLET;

  class NativeResponse extends SharedObject {
    answer?: Response;
    get status() {
      return this.answer?.status;
    }
    get statusText() {
      return this.answer?.statusText;
    }
    get _rawHeaders() {
      // Spreading the headers gives pairs of name and value. Before `start` has an answer, the
      // list is empty.
      return phone.toEngineValue([...(this.answer?.headers ?? [])]);
    }
    async text() {
      const parts: Uint8Array[] = [];
      try {
        for await (const part of this.answer?.body ?? []) {
          parts.push(part);
        }
      } catch {
        // If the connection breaks off, Expo's native code returns the text that has arrived so far, as if it were
        // complete.
      }
      // Decode only after joining, because a character of several bytes can be split between two
      // parts.
      return Buffer.concat(parts).toString();
    }
  }

  class NativeRequest extends SharedObject {
    /**
     * Belongs to one request and can't be reset. Aborting also breaks off a body that is still
     * arriving, and `text` then returns the part received before that.
     */
    private readonly ending = new AbortController();
    constructor(private readonly response: NativeResponse) {
      super();
    }
    async start(url: string, { method, headers }: RequestInit, body: Uint8Array | null) {
      const { signal } = this.ending;
      const sent = body && Buffer.from(body);
      // This resolves once the headers are there, while the body may still be arriving. If the
      // connection fails, `start` rejects and the response stays without an answer.
      this.response.answer = await fetch(phone.toAddress(url), { method, headers, body: sent, signal });
    }
    cancel() {
      this.ending.abort();
    }
  }

  const copy = (text: string) => phone.show({ type: "copy", text });

  return {
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExponentConstants: { manifest, statusBarHeight: BARS.top, executionEnvironment: "bare" },
    ExpoDevice: {
      osVersion: ANDROID.version,
      platformApiLevel: ANDROID.level,
      modelName: "Pixel",
      deviceType,
      getDeviceTypeAsync: async () => deviceType,
    },
    ExpoLocalization: {
      // For "pt-BR", the code is "pt" and the tag is "pt-BR".
      getLocales: () => [{ languageCode: language.split("-")[0], languageTag: language }],
    },
    ExpoSecureStore: {
      // The prefix separates these entries from those of `RNCAsyncStorage`, which share the
      // phone's storage.
      getValueWithKeyAsync: async (name: string) => phone.read(SECRET + name),
      // The value comes first here, but second in `phone.store`.
      setValueWithKeyAsync: async (value: string, name: string) => phone.store(SECRET + name, value),
      deleteValueWithKeyAsync: async (name: string) => phone.store(SECRET + name, null),
    },
    ExpoCrypto: { getRandomValues: (array: Uint8Array) => void randomFillSync(array) },
    ExpoSplashScreen: {
      preventAutoHideAsync: async () => true,
    },
    ExpoApplication: { getInstallReferrerAsync: async () => "utm_source=google-play&utm_medium=organic" },
    StoreUpdates: {
      isAvailable: async () => phone.read("storeVersion") !== null,
      async download() {
        // Resolves when the dialog is over, whichever way it ended.
        await phone.ask("Update", "A real phone would install it when you leave the app.", ["OK"]);
      },
    },
    ExpoLocalAuthentication: { getEnrolledLevelAsync: async () => 3 },
    ExpoWebBrowser: {
      async openBrowserAsync(url: string, { createTask = true, useProxyActivity = true }) {
        // Without `createTask`, the page belongs to the app's own task, whatever
        // `useProxyActivity` says. With `createTask` but no proxy activity, the task is
        // `undefined`, so `openBrowser` doesn't keep track of the page.
        const newTask = useProxyActivity ? "proxy" : undefined;
        phone.show({ type: "open", url, task: createTask ? newTask : "app" });
        return { type: "opened" };
      },
    },
    ExpoClipboard: {
      // Android lets an app read the clipboard only while it has the focus.
      getStringAsync: async () => (phone.hasFocus ? phone.paste() : ""),
      async setStringAsync(text: string) {
        copy(text);
        return true;
      },
    },
    SecretClipboard: { write: async (text: string) => copy(text) },
  };
}
