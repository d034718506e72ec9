import { type BusImpl, batchDisposers, type Disposer, type Either } from "../basics";
import { PathImpl } from "./Path";

/** Switches debugging on when the app is opened by a link with the secret code of this build. */
export class DebugLocationDetectorService {
  private _subscribers = 0;
  private _dispose?: Disposer;

  constructor(
    private readonly root: {
      readonly debug: { enableDebug(): void };
      readonly locationSource: {
        getInitial(): Promise<Either<string | undefined>>;
        readonly updates: BusImpl<[string]>;
      };
    },
  ) {}

  /** Several may subscribe; listening ends with the last of them. */
  subscribe(): Disposer {
    const code = process.env.EXPO_PUBLIC_DEBUG_CODE;
    if (!code) {
      return () => {};
    }
    if (this._subscribers === 0) {
      this._dispose = this.root.locationSource.updates.listen((link) => this._check(link, code));
      void this._checkInitial(code);
    }
    this._subscribers += 1;
    return batchDisposers(() => {
      this._subscribers -= 1;
      if (this._subscribers === 0) {
        this._dispose?.();
      }
    });
  }

  private async _checkInitial(code: string): Promise<void> {
    const link = await this.root.locationSource.getInitial();
    if (link.success && link.right !== undefined) {
      this._check(link.right, code);
    }
  }

  private _check(link: string, code: string): void {
    if (PathImpl.parse(link).params?.debug?.includes(code)) {
      this.root.debug.enableDebug();
    }
  }
}
