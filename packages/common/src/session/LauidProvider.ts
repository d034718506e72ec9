import { randomId } from "../basics";

/** Tells the server which connections belong to one start of the app. */
export class LauidProviderImpl {
  private _lauid?: string;

  // biome-ignore lint/complexity/noUselessConstructor: built with the root, like every service.
  constructor(_root: unknown) {}

  async getLauid(): Promise<{ lauid: string } | undefined> {
    this._lauid ??= randomId();
    return { lauid: this._lauid };
  }
}
