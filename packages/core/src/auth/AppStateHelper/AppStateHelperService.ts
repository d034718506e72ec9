import {
  batchDisposers,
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

/** Milliseconds. After this, a static splash screen looks like a frozen app. */
const MAX_SPLASH_DURATION = 2000;

/** Tells the screens whether they can load data, and whether the user can see them. */
export class AppStateHelperService {
  private _isReadyToHideSplashScreen = false;

  constructor(
    private readonly root: {
      readonly accountStore: Pick<AccountStoreService, "account" | "state">;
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
    const timer = setTimeout(() => this._hideSplashScreen(), MAX_SPLASH_DURATION);
    return batchDisposers(
      () => clearTimeout(timer),
      when(
        () => {
          const kind = this.root.authNavigationHelper.route?.kind;
          return kind !== SHOW_PENDING_AUTH && kind !== SHOW_PENDING_CONNECTION;
        },
        () => this._hideSplashScreen(),
      ),
    );
  }

  /** Whether the app is connected and the connection is authorized for the user's account. */
  get isReadyToMakeRequests(): boolean {
    const { accountStore, connectionState } = this.root;
    return (
      connectionState.latestStatus === ConnectionStatus.Open &&
      accountStore.state?.status === FULFILLED &&
      accountStore.state.result.connectionId === connectionState.id
    );
  }

  /**
   * Waits until the app can make requests, even if it has to connect first. Stops waiting if the user signs out.
   * Returns whether the same user is still signed in.
   */
  async waitUntilReady(): Promise<boolean> {
    const getUser = () => this.root.accountStore.account?.id;
    const user = getUser();
    await when(() => this.isReadyToMakeRequests || getUser() !== user);
    return getUser() === user;
  }

  /** Whether the user sees the app itself, and not a sign-in, loading or error screen. */
  get isReadyToShowUserInterface(): boolean {
    return this.root.authNavigationHelper.route === undefined;
  }

  /**
   * Whether the splash screen can be hidden, because the first screen is known or the start takes too long. Never turns
   * `false` again.
   */
  get isReadyToHideSplashScreen(): boolean {
    return this._isReadyToHideSplashScreen;
  }

  private _hideSplashScreen(): void {
    this._isReadyToHideSplashScreen = true;
  }
}
