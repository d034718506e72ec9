import type { Either } from "../basics";

/**
 * Whether a token can still be used. The getters aren't cached, because after a phone wakes up, a cached value would
 * report an expired token as fresh until the next tick of the clock.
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

  /** The token, even if it has expired. */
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

  /** The time on the server's clock minus the time on the device's clock, in milliseconds. */
  protected getClockDistance(): number {
    return 0;
  }

  /** `undefined` if there is no token or if it can't be parsed. */
  private _isExpired(): boolean | undefined {
    const token = this.getToken();
    if (token === undefined) {
      return undefined;
    }
    // Observe the time, so that observers re-run when the token expires.
    this.root.timeState.getNow(this._interval);
    const now = this.root.time.now() + this.getClockDistance();
    const isExpired = this.root.jwtHelper.isExpired(token, now);
    return isExpired.success ? isExpired.right : undefined;
  }
}
