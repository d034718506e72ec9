import { createPrivateKey, generateKeyPairSync, sign } from "node:crypto";
import { type Phone, SECRET } from "../Phone";
import type { Members } from "./createModuleRegistry";

/** Milliseconds. The system shows its prompt after `PROMPT_DELAY`, and then needs `TOUCH` to recognize the finger. */
const PROMPT_DELAY = 450;
const TOUCH = 300;
const CANCELLED = "Cancelled by the user";
const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Simulates the fingerprint sensor with a dialog, unless a flow has stored the answer in advance. */
export function createBiometrics(phone: Phone): Members {
  // Flows can save a key pair under this name in advance. The app uses the same name in a browser.
  const KEYS = `${SECRET}biometricKeys`;
  const readKeys = () =>
    JSON.parse(phone.read(KEYS) ?? "null") as { publicKey: string; privateKey: string } | null;
  const touch = async (title: string, cancel: string) => {
    await wait(PROMPT_DELAY);
    if (!phone.isInForeground) {
      // In the background, Android neither shows the prompt nor answers the call.
      return new Promise<boolean>(() => {});
    }
    const answer = phone.read(`${SECRET}biometricAnswer`);
    if (answer === null) {
      return (await phone.ask(title, "", ["Touch the sensor", cancel])) === 0;
    }
    phone.emit("appStateFocusChange", false);
    await wait(TOUCH);
    phone.emit("appStateFocusChange", true);
    return answer === "finger";
  };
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
        return { success: false, error: keys ? CANCELLED : "Key not found" };
      }
      const key = createPrivateKey({
        key: Buffer.from(keys.privateKey, "base64"),
        type: "pkcs8",
        format: "der",
      });
      return { success: true, signature: sign("sha256", Buffer.from(data), key).toString("base64") };
    },
    async authenticateWithOptions({ title = "", cancelLabel = "" }: Record<string, string>) {
      if (!(await touch(title, cancelLabel))) {
        throw new Error(CANCELLED);
      }
      return { success: true };
    },
  };
}
