import { type AccountSettings, CommonErrorCode } from "api";
import { batchDisposers, type Disposer, TUNNEL_INCOMING_MESSAGE } from "common";
import { action, actionBound, makeObservable, observableRef, reaction } from "mobx";
import { type AccountIdStoreService, LOG_IN, LOG_OUT, SWITCH } from "../../auth/AccountIdStore";
import { getServerError } from "../getServerError";
import type { StringToJsonTunnelAdapter } from "../JsonTunnel";

/** A state of the account that the whole interface marks with a banner. */
export const UserStatusError = {
  Verification: "Verification",
  Suspended: "Suspended",
  Banned: "Banned",
} as const;
export type UserStatusError = (typeof UserStatusError)[keyof typeof UserStatusError];

export class UserStatusErrorDetectorServiceImpl {
  private _isBanned = false;
  private _settings?: AccountSettings;

  constructor(
    private readonly root: {
      readonly accountIdStore: Pick<AccountIdStoreService, "events">;
      readonly accountStore: { readonly state?: { readonly result?: { settings: AccountSettings } } };
    },
    private readonly _tunnel: Pick<StringToJsonTunnelAdapter, "io">,
  ) {
    makeObservable<this, "_isBanned" | "_settings" | "_ban" | "_setSettings" | "_forget">(this, {
      _isBanned: observableRef,
      _settings: observableRef,
      _ban: action,
      _setSettings: actionBound,
      _forget: actionBound,
    });
  }

  get userStatusError(): UserStatusError | undefined {
    if (this._isBanned) {
      return UserStatusError.Banned;
    }
    if (this._settings?.is_suspended) {
      return UserStatusError.Suspended;
    }
    return this._settings?.verification_required && !this._settings.is_verified
      ? UserStatusError.Verification
      : undefined;
  }

  subscribe(): Disposer {
    const { accountIdStore, accountStore } = this.root;
    return batchDisposers(
      this._tunnel.io.listen(TUNNEL_INCOMING_MESSAGE, (message) => {
        // Refused calls alone tell of a ban: there is no account record then.
        if (getServerError(message)?.code === CommonErrorCode.UserBanned) {
          this._ban();
        }
      }),
      reaction(() => accountStore.state?.result?.settings, this._setSettings, { fireImmediately: true }),
      accountIdStore.events.listen(LOG_IN, this._forget),
      accountIdStore.events.listen(LOG_OUT, this._forget),
      accountIdStore.events.listen(SWITCH, this._forget),
    );
  }

  private _ban(): void {
    this._isBanned = true;
  }

  /** The account is loaded anew on every connection; the banner stays meanwhile. */
  private _setSettings(settings?: AccountSettings): void {
    this._settings = settings ?? this._settings;
  }

  private _forget(): void {
    this._isBanned = false;
    this._settings = undefined;
  }
}
