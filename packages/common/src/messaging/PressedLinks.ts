import { awaitStorage, type Disposer, device, reportUnexpectedError } from "../basics";

const STORAGE_KEY = "common.pressedMessages";
const MOST_IDS = 20;

/**
 * What pressed notifications lead to, on its way to a screen. There is one for the whole process, since a press may be
 * reported while no screen runs, or twice: to the background and to the app that it started.
 */
export class PressedLinksImpl {
  private _waitingLink?: string;
  private _receiver?: (link: string) => void;
  private readonly _ids = new Set<string>();
  private _storedIds?: Promise<string[]>;

  /** Whoever is first to ask for a message opens its link; nobody else does, not even after a restart. */
  async claim(messageId: string): Promise<boolean> {
    if (this._ids.has(messageId)) {
      return false;
    }
    this._ids.add(messageId);
    this._storedIds ??= readIds();
    const storedIds = await this._storedIds;
    if (storedIds.includes(messageId)) {
      return false;
    }
    void storeIds([...storedIds, ...this._ids].slice(-MOST_IDS));
    return true;
  }

  /** Waits for a screen where there is none. */
  send(link: string): void {
    if (this._receiver) {
      this._receiver(link);
    } else {
      this._waitingLink = link;
    }
  }

  receive(receiver: (link: string) => void): Disposer {
    this._receiver = receiver;
    const link = this._waitingLink;
    this._waitingLink = undefined;
    if (link !== undefined) {
      receiver(link);
    }
    return () => {
      if (this._receiver === receiver) {
        this._receiver = undefined;
      }
    };
  }
}

async function readIds(): Promise<string[]> {
  try {
    const ids: unknown = JSON.parse((await awaitStorage(device.storage.get(STORAGE_KEY))) ?? "[]");
    return Array.isArray(ids) ? ids.filter((id) => typeof id === "string") : [];
  } catch (thrown) {
    reportUnexpectedError(thrown);
    return [];
  }
}

async function storeIds(ids: string[]): Promise<void> {
  try {
    await awaitStorage(device.storage.set(STORAGE_KEY, JSON.stringify(ids)));
  } catch (thrown) {
    reportUnexpectedError(thrown);
  }
}
