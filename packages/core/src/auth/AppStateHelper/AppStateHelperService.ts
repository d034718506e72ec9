import {
  type AppLifecycle,
  type ConnectionStateService,
  ConnectionStatus,
  type Disposer,
  FULFILLED,
} from "common";
import { action, computed, makeObservable, observableRef, when } from "mobx";
import type { AccountStoreService } from "../../account";
import {
  type AuthNavigationHelperImpl,
  SHOW_PENDING_AUTH,
  SHOW_PENDING_CONNECTION,
} from "../AuthNavigationHelper";

/** What almost every screen asks: may it load, may it show. */
export class AppStateHelperService {
  private _isReadyToHideSplashScreen = false;

  constructor(
    private readonly root: {
      readonly accountStore: Pick<AccountStoreService, "account" | "state">;
      readonly appLifecycle: Pick<AppLifecycle, "isStartSlow">;
      readonly authNavigationHelper: Pick<AuthNavigationHelperImpl, "route">;
      readonly connectionState: Pick<ConnectionStateService, "latestStatus" | "id">;
    },
  ) {
    makeObservable<this, "_isReadyToHideSplashScreen" | "_hideSplashScreen">(this, {
      _isReadyToHideSplashScreen: observableRef,
      _hideSplashScreen: action,
      isReadyToMakeRequests: computed,
      isReadyToShowUserInterface: computed,
    });
  }

  subscribe(): Disposer {
    return when(
      () => {
        const { appLifecycle, authNavigationHelper } = this.root;
        const kind = authNavigationHelper.route?.kind;
        return appLifecycle.isStartSlow || (kind !== SHOW_PENDING_AUTH && kind !== SHOW_PENDING_CONNECTION);
      },
      () => this._hideSplashScreen(),
    );
  }

  /** The socket is open and the server knows whose it is. */
  get isReadyToMakeRequests(): boolean {
    const { accountStore, connectionState } = this.root;
    return (
      connectionState.latestStatus === ConnectionStatus.Open &&
      accountStore.state?.status === FULFILLED &&
      accountStore.state.result.connectionId === connectionState.id
    );
  }

  /** For the next connection, if there is none. Tells whether it is still that of the same user. */
  async waitUntilReady(): Promise<boolean> {
    const getUser = () => this.root.accountStore.account?.id;
    const user = getUser();
    await when(() => this.isReadyToMakeRequests || getUser() !== user);
    return getUser() === user;
  }

  /** No sign-in screen covers the app. */
  get isReadyToShowUserInterface(): boolean {
    return this.root.authNavigationHelper.route === undefined;
  }

  /** The first screen that is worth seeing is known, or so late that the waiting itself has to show. Stays true. */
  get isReadyToHideSplashScreen(): boolean {
    return this._isReadyToHideSplashScreen;
  }

  private _hideSplashScreen(): void {
    this._isReadyToHideSplashScreen = true;
  }
}
