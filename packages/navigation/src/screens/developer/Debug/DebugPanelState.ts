import type { ConfigurationState, ErrorObject } from "common";
import type { JsonKeyValueStoreImpl, PreferenceStore } from "core";
import { makeObservable, observableRef, runInAction } from "mobx";
import { ServerSwitcher, type ServerSwitcherRoot } from "../ServerSwitcher";

/** The keys that `clearSecureStorage` deletes from the encrypted storage. */
export const secureKeys: ReadonlySet<string> = new Set([
  "auth",
  "auth2",
  "identity",
  "identity2",
  "device",
  "biometricSettings",
  "hasRemoteChannel",
  "twoFaSecret",
]);

const TIMEOUT = 8000;

/** Shows and clears what the app has stored on the phone. */
export class DebugPanelState {
  private _plainStorage?: Record<string, string>;
  private readonly _serverSwitch: ServerSwitcher;

  constructor(
    private readonly root: ServerSwitcherRoot & {
      readonly configuration: Pick<ConfigurationState, "current" | "setEnvironment">;
      readonly jsonSecureKeyValueStore: Pick<JsonKeyValueStoreImpl, "delete">;
      readonly keyValueStore: Pick<PreferenceStore, "getAll" | "clear">;
    },
  ) {
    this._serverSwitch = new ServerSwitcher(root, "DebugScreen");
    makeObservable<this, "_plainStorage">(this, { _plainStorage: observableRef });
  }

  /** The content of the unencrypted storage when `showPlainStorage` was last called. */
  get plainStorage(): Record<string, string> | undefined {
    return this._plainStorage;
  }

  async showPlainStorage(): Promise<void> {
    const stored = await this.root.keyValueStore.getAll();
    if (stored.success) {
      runInAction(() => {
        this._plainStorage = stored.right;
      });
    } else {
      this._showFailure("Plain storage can't be read", stored.left);
    }
  }

  async clearPlainStorage(): Promise<void> {
    const { configuration } = this.root;
    if (configuration.current.isDefault) {
      await this._clearPlainStorage();
      return;
    }
    // Clearing the storage also deletes the choice of server. Switch to the default server first, so that the user is
    // signed out. Otherwise, the next start would send the default server the credentials for the previous one.
    await this._serverSwitch.run(async () => {
      await configuration.setEnvironment();
      await this._clearPlainStorage();
    });
  }

  async clearSecureStorage(): Promise<void> {
    const keptKeys: string[] = [];
    for (const key of secureKeys) {
      const deleted = await this.root.jsonSecureKeyValueStore.delete(key);
      if (!deleted.success) {
        keptKeys.push(key);
      }
    }
    if (keptKeys.length === 0) {
      this._showSuccess("Secure store cleared", [...secureKeys]);
    } else {
      this.root.flashMessage.showMessage({
        title: "Secure store not cleared",
        text: `Keys that are still there: ${keptKeys.join(", ")}`,
        variant: "danger",
        timeout: TIMEOUT,
      });
    }
  }

  private async _clearPlainStorage(): Promise<void> {
    const { keyValueStore } = this.root;
    const stored = await keyValueStore.getAll();
    const cleared = stored.success ? await keyValueStore.clear() : stored;
    if (stored.success && cleared.success) {
      this._showSuccess("Plain storage cleared", Object.keys(stored.right));
    } else if (!cleared.success) {
      this._showFailure("Plain storage not cleared", cleared.left);
    }
  }

  private _showSuccess(title: string, keys: string[]): void {
    const text = `Deleted keys are: ${keys.join(", ")}`;
    this.root.flashMessage.showMessage({ title, text, variant: "success", timeout: TIMEOUT });
  }

  private _showFailure(title: string, { description }: ErrorObject): void {
    this.root.flashMessage.showMessage({ title, text: description, variant: "danger", timeout: TIMEOUT });
  }
}
