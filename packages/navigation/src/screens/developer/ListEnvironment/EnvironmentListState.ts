import type { ConfigurationState } from "common";
import { ServerSwitch, type ServerSwitchRoot } from "../ServerSwitch";

/** Selects and deletes the servers that the app can connect to. */
export class EnvironmentListState {
  private readonly _serverSwitch: ServerSwitch;

  constructor(
    private readonly root: ServerSwitchRoot & {
      readonly configuration: Pick<ConfigurationState, "current" | "setEnvironment" | "deleteEnvironment">;
    },
  ) {
    this._serverSwitch = new ServerSwitch(root, "CustomEnvironmentBinding");
  }

  /** Selects the built-in environment if there is no id. */
  select(id?: string): Promise<void> {
    return this._serverSwitch.run(() => this.root.configuration.setEnvironment(id));
  }

  delete(id: string): Promise<void> {
    const { configuration } = this.root;
    const remove = () => configuration.deleteEnvironment(id);
    return configuration.current.id === id ? this._serverSwitch.run(remove) : remove();
  }
}
