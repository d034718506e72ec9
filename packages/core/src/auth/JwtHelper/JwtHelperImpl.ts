import { type Either, type ErrorRepositoryImpl, error, success, UNKNOWN_ERROR } from "common";

export interface Jwt {
  parse(token: string): Either<{ payload: Record<string, unknown> }>;
}

export class JwtHelperImpl {
  constructor(private readonly root: { readonly errorRepository: ErrorRepositoryImpl; readonly jwt: Jwt }) {}

  /** `now` in milliseconds. A token lives to the very end of its last second. */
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
            description: "The token does not say when it expires",
          }),
        );
  }

  /** How far the clock of whoever made a token is ahead of `now`, the moment in which the token came. */
  getClockDistance(token: string, now: number): number {
    const parsed = this.root.jwt.parse(token);
    const iat = parsed.success ? parsed.right.payload.iat : undefined;
    return typeof iat === "number" ? iat * 1000 - now : 0;
  }
}
