import { type Disposer, StoredJson } from "../basics";

const MOST_IDS = 20;

/**
 * What pressed notifications lead to, on its way to a screen. There is one for the whole process, since a press may be
 * reported while no screen runs, or twice: to the background and to the app that it started.
 */
export class PressedLinksImpl {
  private _waitingLink?: string;
  private _receiver?: (link: string) => void;
  private readonly _ids = new Set<string>();
  private readonly _stored = new StoredJson("common.pressedMessages");
  private _storedIds?: Promise<unknown[]>;

  /** Whoever is first to ask for a message opens its link; nobody else does, not even after a restart. */
  async claim(messageId: string): Promise<boolean> {
    if (this._ids.has(messageId)) {
      return false;
    }
    this._ids.add(messageId);
    this._storedIds ??= this._readIds();
    const storedIds = await this._storedIds;
    if (storedIds.includes(messageId)) {
      return false;
    }
    void this._stored.write([...storedIds, ...this._ids].slice(-MOST_IDS));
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

  private async _readIds(): Promise<unknown[]> {
    const ids = await this._stored.read();
    return Array.isArray(ids) ? ids : [];
  }
}
