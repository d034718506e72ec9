import { randomId } from "../basics";

/** Provides an id for this run of the app. The server receives it with each new connection. */
export class LauidProviderImpl {
  private _lauid?: string;

  // biome-ignore lint/complexity/noUselessConstructor: all services are created with the root.
  constructor(_root: unknown) {}

  async getLauid(): Promise<{ lauid: string } | undefined> {
    this._lauid ??= randomId();
    return { lauid: this._lauid };
  }
}
