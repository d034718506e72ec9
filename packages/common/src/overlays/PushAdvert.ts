import type { Advert } from "api";
import { action, makeObservable, observableRef } from "mobx";
import { type Disposer, listenToServerEvent, type ServerNotificationSource } from "../basics";

/** An advert that the server wants the user to see now, on any screen. */
export class PushAdvertService {
  advert?: Advert;

  constructor(private readonly root: { readonly tovrinWalletJsonRpcServer: ServerNotificationSource }) {
    makeObservable<this, "_show">(this, { advert: observableRef, close: action, _show: action });
  }

  subscribe(): Disposer {
    return listenToServerEvent(this.root, "push_advert", (advert) => this._show(advert));
  }

  close(): void {
    this.advert = undefined;
  }

  private _show(advert: Advert): void {
    this.advert = advert;
  }
}
