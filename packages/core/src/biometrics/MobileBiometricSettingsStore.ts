import { type AuthStateService, batchDisposers, type Disposer, FULFILLED, isRecord } from "common";
import { action, makeObservable, observableRef, reaction } from "mobx";
import type { AccountStoreService } from "../account";
import {
  type AuthResult,
  type BiometricSettings,
  fromPreAuthResponse,
  getBiometricSettingsFromAccount,
  PRE_AUTH,
  UNAUTHORIZED,
} from "../auth";
import type { JsonKeyValueStoreImpl } from "../storage";

const STORE_KEY = "biometricSettings";
const SWITCHED_OFF: BiometricSettings = { hasSignInBiometrics: false, hasTwoFaBiometrics: false };

/** Whether biometrics are turned on for signing in and for confirming operations, as far as this device knows. */
export class MobileBiometricSettingsStoreService {
  /** `undefined` until the stored settings have been read or newer ones have been set. */
  private _settings?: BiometricSettings;

  constructor(
    private readonly root: {
      readonly accountStore: Pick<AccountStoreService, "state">;
      readonly authState: Pick<AuthStateService<AuthResult>, "latest">;
      readonly jsonSecureKeyValueStore: Pick<JsonKeyValueStoreImpl, "get" | "set">;
    },
  ) {
    makeObservable<this, "_settings" | "_apply">(this, { _settings: observableRef, _apply: action });
  }

  getSettings(): BiometricSettings {
    return this._settings ?? SWITCHED_OFF;
  }

  setSettings(settings: BiometricSettings): void {
    void this.root.jsonSecureKeyValueStore.set(STORE_KEY, settings);
    this._apply(settings);
  }

  subscribe(): Disposer {
    void this._restore();
    return batchDisposers(this._followSignIn(), this._followAccount());
  }

  private async _restore(): Promise<void> {
    const stored = await this.root.jsonSecureKeyValueStore.get(STORE_KEY);
    // Ignore the stored settings if newer ones have been set in the meantime.
    if (this._settings === undefined) {
      const settings = stored.success && isRecord(stored.right) ? stored.right : SWITCHED_OFF;
      this._apply({
        hasSignInBiometrics: settings.hasSignInBiometrics === true,
        hasTwoFaBiometrics: settings.hasTwoFaBiometrics === true,
      });
    }
  }

  private _apply(settings: BiometricSettings): void {
    this._settings = settings;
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

  /**
   * Turns biometrics off if they are off in the account, because the server may have deleted this device's key. Never
   * turns them on, because that already happens when the user signs in and when the app registers a key.
   */
  private _followAccount(): Disposer {
    return reaction(
      // Wait until the stored settings have been read. Until then, `getSettings` returns "off" for everything, and the
      // code below could save that.
      //
      // Only react if the account's settings change, and not if anything else in the account does. Otherwise, settings
      // from before this device registered its key would turn biometrics off again.
      () => this._settings && this.root.accountStore.state?.result?.settings,
      (settings) => {
        if (!settings) {
          return;
        }
        const { hasSignInBiometrics = true, hasTwoFaBiometrics = true } = getBiometricSettingsFromAccount({
          settings,
        });
        if (!hasSignInBiometrics || !hasTwoFaBiometrics) {
          const current = this.getSettings();
          this.setSettings({
            hasSignInBiometrics: current.hasSignInBiometrics && hasSignInBiometrics,
            hasTwoFaBiometrics: current.hasTwoFaBiometrics && hasTwoFaBiometrics,
          });
        }
      },
    );
  }
}
