import type { Either } from "../basics";

/**
 * Whether a token can still be used. The getters are not cached: a phone that slept would take an expired
 * token for a fresh one until the clock moves on.
 */
export abstract class BaseFreshTokenStateImpl {
  constructor(
    private readonly root: {
      readonly jwtHelper: { isExpired(token: string, now: number): Either<boolean> };
      readonly time: { now(): number };
      readonly timeState: { getNow(interval: number): number };
    },
    private readonly _interval: number,
  ) {}

  /** Expired or not. */
  get token(): string | undefined {
    return this.getToken();
  }

  get isFresh(): boolean {
    return this._isExpired() === false;
  }

  get isStale(): boolean {
    return this._isExpired() === true;
  }

  protected abstract getToken(): string | undefined;

  /** Milliseconds by which the clock of the token's maker is ahead of the device's. */
  protected getClockDistance(): number {
    return 0;
  }

  /** Nothing without a token, or with one that cannot be read. */
  private _isExpired(): boolean | undefined {
    const token = this.getToken();
    if (token === undefined) {
      return undefined;
    }
    // Read so that observers run again as time goes by.
    this.root.timeState.getNow(this._interval);
    const now = this.root.time.now() + this.getClockDistance();
    const isExpired = this.root.jwtHelper.isExpired(token, now);
    return isExpired.success ? isExpired.right : undefined;
  }
}
