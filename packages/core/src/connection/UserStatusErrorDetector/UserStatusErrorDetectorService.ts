import { CommonErrorCode } from "api";
import { batchDisposers, type Disposer, TUNNEL_INCOMING_MESSAGE } from "common";
import { action, actionBound, makeObservable, observableRef, reaction } from "mobx";
import type { AccountStoreService } from "../../account";
import { getServerError } from "../getServerError";
import type { StringToJsonTunnelAdapter } from "../JsonTunnel";

/** A problem with the account. The phone shows it above the wallet list, and the wide layout above every main page. */
export const UserStatusError = {
  Verification: "Verification",
  Suspended: "Suspended",
  Banned: "Banned",
} as const;
export type UserStatusError = (typeof UserStatusError)[keyof typeof UserStatusError];

export class UserStatusErrorDetectorServiceImpl {
  private _isBanned = false;

  constructor(
    private readonly root: { readonly accountStore: Pick<AccountStoreService, "account"> },
    private readonly _tunnel: Pick<StringToJsonTunnelAdapter, "io">,
  ) {
    makeObservable<this, "_isBanned" | "_ban">(this, {
      _isBanned: observableRef,
      _ban: action,
      reset: actionBound,
    });
  }

  get userStatusError(): UserStatusError | undefined {
    if (this._isBanned) {
      return UserStatusError.Banned;
    }
    const settings = this.root.accountStore.account?.settings;
    if (settings?.is_suspended) {
      return UserStatusError.Suspended;
    }
    return settings?.verification_required && !settings.is_verified
      ? UserStatusError.Verification
      : undefined;
  }

  subscribe(): Disposer {
    return batchDisposers(
      this._tunnel.io.listen(TUNNEL_INCOMING_MESSAGE, (message) => {
        // Detect a ban from failed calls, because the server doesn't send the account of a banned user.
        if (getServerError(message)?.code === CommonErrorCode.UserBanned) {
          this._ban();
        }
      }),
      // Forget the ban when a new connection has been authorized, because the server doesn't authorize banned users.
      reaction(() => this.root.accountStore.account?.connectionId, this.reset),
    );
  }

  reset(): void {
    this._isBanned = false;
  }

  private _ban(): void {
    this._isBanned = true;
  }
}
