import type { ConfigurationState } from "common";
import { ServerSwitcher, type ServerSwitcherRoot } from "../ServerSwitcher";

/** Selects and deletes the servers that the app can connect to. */
export class EnvironmentListState {
  private readonly _serverSwitch: ServerSwitcher;

  constructor(
    private readonly root: ServerSwitcherRoot & {
      readonly configuration: Pick<ConfigurationState, "current" | "setEnvironment" | "deleteEnvironment">;
    },
  ) {
    this._serverSwitch = new ServerSwitcher(root, "CustomEnvironmentBinding");
  }

  /** Selects the environment with this id, or the built-in one if there is no id. */
  select(id?: string): Promise<void> {
    return this._serverSwitch.run(() => this.root.configuration.setEnvironment(id));
  }

  delete(id: string): Promise<void> {
    const { configuration } = this.root;
    const remove = () => configuration.deleteEnvironment(id);
    return configuration.current.id === id ? this._serverSwitch.run(remove) : remove();
  }
}
