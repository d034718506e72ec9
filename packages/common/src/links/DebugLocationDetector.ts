import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { type BusImpl, batchDisposers, type Disposer, type Either } from "../basics";
import { PathImpl } from "./Path";

/**
 * Shorter codes aren't safe. Anyone who has the build can read the code's hash, and could find a short code by trying
 * all combinations.
 */
const MIN_CODE_LENGTH = 20;

/**
 * Turns on the developer tools when the app receives a link with the secret code. The build only contains the code's
 * hash.
 */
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

  /** Can be called several times. Keeps listening until every subscription has been disposed. */
  subscribe(): Disposer {
    const hash = process.env.EXPO_PUBLIC_DEBUG_CODE_HASH;
    if (!hash) {
      return () => {};
    }
    if (this._subscribers === 0) {
      this._dispose = this.root.locationSource.updates.listen((link) => this._check(link, hash));
      void this._checkInitial(hash);
    }
    this._subscribers += 1;
    return batchDisposers(() => {
      this._subscribers -= 1;
      if (this._subscribers === 0) {
        this._dispose?.();
      }
    });
  }

  private async _checkInitial(hash: string): Promise<void> {
    const link = await this.root.locationSource.getInitial();
    if (link.success && link.right !== undefined) {
      this._check(link.right, hash);
    }
  }

  private _check(link: string, hash: string): void {
    const code = PathImpl.parse(link).params?.debug?.[0];
    if (code && code.length >= MIN_CODE_LENGTH && bytesToHex(sha256(utf8ToBytes(code))) === hash) {
      this.root.debug.enableDebug();
    }
  }
}
