import { type AuthStateService, batchDisposers, type Disposer, FULFILLED, isRecord } from "common";
import { makeObservable, observableRef, reaction, runInAction } from "mobx";
import type { AccountStoreService } from "../account";
import {
  type AuthResult,
  type BiometricSettings,
  fromPreAuthResponse,
  getBiometricSettingsFromAccount,
  PRE_AUTH,
  UNAUTHORIZED,
} from "../auth";
import type { JsonKeyValueStoreImpl } from "../platform";

const STORE_KEY = "biometricSettings";
const SWITCHED_OFF: BiometricSettings = { hasSignInBiometrics: false, hasTwoFaBiometrics: false };

/** What the user has switched biometrics on for, as far as this device knows. */
export class MobileBiometricSettingsStoreService {
  private _settings = SWITCHED_OFF;

  constructor(
    private readonly root: {
      readonly accountStore: Pick<AccountStoreService, "state">;
      readonly authState: Pick<AuthStateService<AuthResult>, "latest">;
      readonly jsonSecureKeyValueStore: Pick<JsonKeyValueStoreImpl, "get" | "set">;
    },
  ) {
    makeObservable<this, "_settings">(this, { _settings: observableRef });
  }

  getSettings(): BiometricSettings {
    return this._settings;
  }

  setSettings(settings: BiometricSettings): void {
    void this.root.jsonSecureKeyValueStore.set(STORE_KEY, settings);
    runInAction(() => {
      this._settings = settings;
    });
  }

  subscribe(): Disposer {
    void this._restore();
    return batchDisposers(this._followSignIn(), this._followAccount());
  }

  private async _restore(): Promise<void> {
    const initial = this._settings;
    const stored = await this.root.jsonSecureKeyValueStore.get(STORE_KEY);
    // What the server said meanwhile is newer.
    if (stored.success && isRecord(stored.right) && this._settings === initial) {
      this.setSettings({
        hasSignInBiometrics: stored.right.hasSignInBiometrics === true,
        hasTwoFaBiometrics: stored.right.hasTwoFaBiometrics === true,
      });
    }
  }

  private _followSignIn(): Disposer {
    return reaction(
      () => this.root.authState.latest,
      (state) => {
        if (state?.status !== FULFILLED) {
          return;
        }
        if (state.result.kind === PRE_AUTH) {
          this.setSettings(fromPreAuthResponse(state.result.credentials));
        } else if (state.result.kind === UNAUTHORIZED) {
          this.setSettings(SWITCHED_OFF);
        }
      },
    );
  }

  /** The server may have dropped the key. It never adds one by itself. */
  private _followAccount(): Disposer {
    return reaction(
      () => this.root.accountStore.state,
      (state) => {
        if (state?.status !== FULFILLED) {
          return;
        }
        const account = getBiometricSettingsFromAccount(state.result);
        if (!account.hasSignInBiometrics || !account.hasTwoFaBiometrics) {
          this.setSettings({
            hasSignInBiometrics: this._settings.hasSignInBiometrics && account.hasSignInBiometrics,
            hasTwoFaBiometrics: this._settings.hasTwoFaBiometrics && account.hasTwoFaBiometrics,
          });
        }
      },
    );
  }
}
