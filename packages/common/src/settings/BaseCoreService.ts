import type { Disposer } from "../basics";
import { AppLifecycle } from "./AppLifecycle";
import { ConfigurationState } from "./ConfigurationState";
import { DebugState } from "./DebugState";

/**
 * Contains the state that is created before the composition root, because the root needs to know its environment from
 * the start.
 */
export class BaseCoreService {
  readonly configuration = new ConfigurationState();
  readonly debug = new DebugState();
  readonly appLifecycle = new AppLifecycle();
  private _loading?: Promise<void>;

  get initialized(): boolean {
    return this.appLifecycle.isStarted;
  }

  subscribe(): Disposer {
    this._loading ??= this._load();
    return this.appLifecycle.subscribe();
  }

  private async _load(): Promise<void> {
    await Promise.all([this.configuration.load(), this.debug.load()]);
    this.appLifecycle.markStarted();
  }
}
