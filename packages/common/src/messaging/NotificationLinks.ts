import { type Disposer, StoredJson } from "../basics";

const MAX_IDS = 20;

/**
 * Passes the links of pressed notifications to the app's user interface. The whole process shares one instance, because
 * the system can report a press while there is no user interface. It can also report the same press twice: to the
 * background handler and to the app that the press has started.
 */
export class NotificationLinksImpl {
  private _waitingLink?: string;
  private _receiver?: (link: string) => void;
  private readonly _ids = new Set<string>();
  private readonly _stored = new StoredJson("common.pressedMessages");
  private _storedIds?: Promise<unknown[]>;

  /**
   * Whether the caller has to open the message's link. Only returns `true` for the first call with this message id. The
   * latest ids are remembered across restarts.
   */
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
    void this._stored.write([...storedIds, ...this._ids].slice(-MAX_IDS));
    return true;
  }

  /** Delivers the link as soon as there is a user interface. */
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
