import { randomId } from "../basics";

/** Tells the server which connections belong to one start of the app. */
export class LauidProviderImpl {
  private _lauid?: string;

  async getLauid(): Promise<{ lauid: string } | undefined> {
    this._lauid ??= randomId();
    return { lauid: this._lauid };
  }
}
