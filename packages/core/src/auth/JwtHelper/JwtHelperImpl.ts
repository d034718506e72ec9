import { type Either, type ErrorRepositoryImpl, error, success, UNKNOWN_ERROR } from "common";

export interface Jwt {
  parse(token: string): Either<{ payload: Record<string, unknown> }>;
}

export class JwtHelperImpl {
  constructor(private readonly root: { readonly errorRepository: ErrorRepositoryImpl; readonly jwt: Jwt }) {}

  /** `now` is in milliseconds. A token is still valid at the exact time of its expiry. */
  isExpired(token: string, now: number): Either<boolean> {
    const parsed = this.root.jwt.parse(token);
    if (!parsed.success) {
      return parsed;
    }
    const { exp } = parsed.right.payload;
    return typeof exp === "number"
      ? success(now > exp * 1000)
      : error(
          this.root.errorRepository.create({
            kind: UNKNOWN_ERROR,
            description: "The token has no expiry time",
          }),
        );
  }

  /**
   * Returns how many milliseconds the clock of the token's issuer is ahead of the device's. `now` is the device's time
   * when the token was received.
   */
  getClockDistance(token: string, now: number): number {
    const parsed = this.root.jwt.parse(token);
    const iat = parsed.success ? parsed.right.payload.iat : undefined;
    return typeof iat === "number" ? iat * 1000 - now : 0;
  }
}
