/*
 * Keeps a list of custom server environments beside the built-in one, and stores that list with
 * the id of the current one. Creating, switching and deleting go through `_change`, which sets the
 * list and the current environment in one MobX action, and then wait for the write to storage.
 * `load` uses the same path but writes nothing back.
 */
import { action, makeObservable, observableRef } from "mobx";
import { isRecord, randomId, StoredJson } from "../basics";
import {
  type Environment,
  type EnvironmentValues,
  getBuildSettings,
  readEnvironmentValues,
} from "./environment";

/** The servers that the app can connect to, and the current one. */
export class ConfigurationState {
  /**
   * Has to stay above `_current`, because field initializers run in order and that one reads it.
   */
  readonly defaultEnvironment: Environment = { isDefault: true, values: getBuildSettings() };
  private _customEnvironments: Environment[] = [];
  private _current = this.defaultEnvironment;
  private readonly _stored = new StoredJson("common.environments");

  constructor() {
    makeObservable<this, "_customEnvironments" | "_current" | "_change">(this, {
      _customEnvironments: observableRef,
      _current: observableRef,
      _change: action,
    });
  }

  get current(): Environment {
    return this._current;
  }

  get values(): EnvironmentValues {
    return this._current.values;
  }

  get customEnvironments(): Environment[] {
    return this._customEnvironments;
  }

  async load(): Promise<void> {
    const stored = await this._stored.read();
    if (isRecord(stored) && Array.isArray(stored.environments)) {
      // Entries that aren't objects or lack a string id are dropped, so `[1, { id: 2 }]` yields an
      // empty list.
      const environments = stored.environments
        .filter(isRecord)
        .flatMap(({ id, values }) => (typeof id === "string" ? [this._create(id, values)] : []));
      this._change(environments, stored.currentId);
    }
  }

  /** Adds an environment. `json` contains its settings, either directly or in a member called `values`. */
  async createEnvironment(json: unknown): Promise<void> {
    if (!isRecord(json)) {
      throw new TypeError("The environment must be an object");
    }
    const environment = this._create(randomId(), isRecord(json.values) ? json.values : json);
    // Passing on the current id keeps the selection, so a new environment is added without being
    // switched to.
    this._change([...this._customEnvironments, environment], this._current.id);
    await this._store();
  }

  /** Switches to another environment, or to the built-in one if the id is missing or unknown. */
  async setEnvironment(id?: string): Promise<void> {
    this._change(this._customEnvironments, id);
    await this._store();
  }

  async deleteEnvironment(id: string): Promise<void> {
    // If the deleted environment was the current one, its id is no longer found and `_change`
    // falls back to the built-in one.
    this._change(
      this._customEnvironments.filter((environment) => environment.id !== id),
      this._current.id,
    );
    await this._store();
  }

  hasMultipleEnvironments(): boolean {
    return this._customEnvironments.length > 0;
  }

  /** Switches to the next custom environment, or back to the built-in one after the last. */
  async nextEnvironment(): Promise<void> {
    // `indexOf` gives -1 for the built-in environment, so the next index is 0, the first custom
    // one. After the last one the index is out of range, and the undefined id selects the built-in
    // one.
    const next = this._customEnvironments[this._customEnvironments.indexOf(this._current) + 1];
    await this.setEnvironment(next?.id);
  }

  private _create(id: string, values: unknown): Environment {
    return { id, isDefault: false, values: readEnvironmentValues(values, this.defaultEnvironment.values) };
  }

  private _change(environments: Environment[], currentId: unknown): void {
    this._customEnvironments = environments;
    this._current = environments.find(({ id }) => id === currentId) ?? this.defaultEnvironment;
  }

  private _store(): Promise<void> {
    // The built-in environment has no id. An undefined `currentId` matches no custom environment
    // on the next load, which selects the built-in one again.
    return this._stored.write({ environments: this._customEnvironments, currentId: this._current.id });
  }
}
