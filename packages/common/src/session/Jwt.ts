import { jwtDecode } from "jwt-decode";
import {
  type Either,
  type ErrorRepositoryImpl,
  error,
  getErrorMessage,
  isRecord,
  success,
  UNKNOWN_ERROR,
} from "../basics";

export type ParsedToken = Either<{ payload: Record<string, unknown> }>;

/** Reads tokens without checking their signature, which is up to the server. */
export class JwtImpl {
  constructor(private readonly root: { readonly errorRepository: ErrorRepositoryImpl }) {}

  parse(token: string): ParsedToken {
    try {
      const payload = jwtDecode<unknown>(token);
      if (!isRecord(payload)) {
        throw new TypeError("The token doesn't contain an object");
      }
      return success({ payload });
    } catch (thrown) {
      return error(
        this.root.errorRepository.create({
          kind: UNKNOWN_ERROR,
          raw: thrown,
          description: getErrorMessage(thrown),
        }),
      );
    }
  }
}

const MAX_TOKENS = 10;

/** Caches parsed tokens, because the same token is checked with every tick of the clock. */
export class CachingJwtImpl {
  private readonly _answers = new Map<string, ParsedToken>();

  constructor(private readonly _jwt: { parse(token: string): ParsedToken }) {}

  parse(token: string): ParsedToken {
    const answer = this._answers.get(token) ?? this._jwt.parse(token);
    // Move the token to the end, so that the first entry is always the least recently used one.
    this._answers.delete(token);
    this._answers.set(token, answer);
    const [oldest] = this._answers.keys();
    if (this._answers.size > MAX_TOKENS && oldest !== undefined) {
      this._answers.delete(oldest);
    }
    return answer;
  }
}
