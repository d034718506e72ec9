import type { Disposer } from "../basics";
import { AppLifecycle } from "./AppLifecycle";
import { ConfigurationState } from "./ConfigurationState";
import { DebugSettings } from "./DebugSettings";

/**
 * The part of the app that starts before the composition root. It loads the settings that the root is created with,
 * such as the server addresses.
 */
export class BaseCoreService {
  readonly configuration = new ConfigurationState();
  readonly debug = new DebugSettings();
  readonly appLifecycle = new AppLifecycle();
  private _loading?: Promise<void>;

  get initialized(): boolean {
    return this.appLifecycle.isStarted;
  }

  subscribe(): Disposer {
    this._loading ??= this._load();
    return () => {};
  }

  private async _load(): Promise<void> {
    await Promise.all([this.configuration.load(), this.debug.load()]);
    this.appLifecycle.markStarted();
  }
}
