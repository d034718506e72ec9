import { makeObservable, observableRef, runInAction } from "mobx";
import { type Either, type JsonStore, randomId, success } from "../basics";

const STORE_KEY = "device";

/** The id that identifies this installation to the server. */
export class DeviceIdentificationImpl {
  private _answer?: Promise<Either<string>>;

  constructor(private readonly root: { readonly jsonSecureKeyValueStore: JsonStore }) {}

  getDeviceId(): Promise<Either<string>> {
    this._answer ??= this._readOrCreate();
    return this._answer;
  }

  private async _readOrCreate(): Promise<Either<string>> {
    const answer = await this._ask();
    if (!answer.success) {
      this._answer = undefined;
    }
    return answer;
  }

  private async _ask(): Promise<Either<string>> {
    const store = this.root.jsonSecureKeyValueStore;
    const stored = await store.get(STORE_KEY);
    // Replace a damaged id, because the user could never sign in with it. Return other errors, because they may be
    // temporary.
    if (!stored.success && !(stored.left.raw instanceof SyntaxError)) {
      return stored;
    }
    if (stored.success && typeof stored.right === "string" && stored.right !== "") {
      return success(stored.right);
    }
    const id = randomId();
    const saved = await store.set(STORE_KEY, id);
    return saved.success ? success(id) : saved;
  }
}

export class DeviceIdentificationStateImpl {
  private _deviceId?: string;

  constructor(
    private readonly root: { readonly deviceIdentification: { getDeviceId(): Promise<Either<string>> } },
  ) {
    makeObservable<this, "_deviceId">(this, { _deviceId: observableRef });
  }

  /** `undefined` until the id has been loaded. */
  get deviceId(): string | undefined {
    return this._deviceId;
  }

  async getDeviceId(): Promise<Either<string>> {
    if (this._deviceId !== undefined) {
      return success(this._deviceId);
    }
    const answer = await this.root.deviceIdentification.getDeviceId();
    if (answer.success) {
      this._setDeviceId(answer.right);
    }
    return answer;
  }

  /** Pretends to be another device until the app restarts. */
  async spoofDeviceId(id: string): Promise<Either> {
    this._setDeviceId(id);
    return success();
  }

  private _setDeviceId(id: string): void {
    runInAction(() => {
      this._deviceId = id;
    });
  }
}
