import { batchDisposers, type Disposer, type PermissionQueueProtectorImpl } from "common";
import type { AccountIdStoreService } from "core";
import { action, makeObservable, observableRef } from "mobx";
import { pushService } from "./pushService";
import { runAfterSignIn } from "./runAfterSignIn";

/** Stores the token under which the push service delivers messages to this phone. */
export class MobileMessagingIdentityService {
  private _token?: string;

  constructor(
    private readonly root: {
      readonly accountIdStore: Pick<AccountIdStoreService, "events">;
      readonly permissionQueueProtector: PermissionQueueProtectorImpl;
    },
  ) {
    makeObservable<this, "_token" | "_setToken">(this, { _token: observableRef, _setToken: action });
  }

  /** `undefined` until the push service has provided a token. The app requests one as soon as a user is signed in. */
  get token(): string | undefined {
    return this._token;
  }

  subscribe(): Disposer | undefined {
    if (!pushService) {
      return undefined;
    }
    const service = pushService;
    const requestToken = async () => {
      const isAllowed = await this.root.permissionQueueProtector.requestPermission(() =>
        service.requestPermission(),
      );
      if (isAllowed) {
        this._setToken(await service.getToken());
      }
    };
    return batchDisposers(
      runAfterSignIn(this.root, requestToken),
      service.onTokenRefresh((token) => this._setToken(token)),
    );
  }

  private _setToken(token: string): void {
    this._token = token;
  }
}
