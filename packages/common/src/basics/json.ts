/*
 * Converts between values and JSON text, and reports failures as results. Both directions run
 * through one wrapper, which catches what is thrown and returns it as an error of kind
 * `UNKNOWN_ERROR`.
 */
import { type Either, error, success } from "./either";
import { type ErrorRepositoryImpl, getErrorMessage, UNKNOWN_ERROR } from "./errors";

export type Json = string | number | boolean | null | Json[] | { [key: string]: Json };

export class JsonImpl {
  constructor(private readonly root: { readonly errorRepository: ErrorRepositoryImpl }) {}

  stringify(value: unknown): Either<string> {
    return this._try(() => {
      const text: string | undefined = JSON.stringify(value);
      // `JSON.stringify` returns undefined for undefined, a function or a symbol, without
      // throwing. Throwing here lets `_try` turn that into a failure, too.
      if (text === undefined) {
        throw new TypeError(`A value of type ${typeof value} has no JSON text`);
      }
      return text;
    });
  }

  parse(text: string): Either<unknown> {
    return this._try((): unknown => JSON.parse(text));
  }

  private _try<T>(f: () => T): Either<T> {
    try {
      return success(f());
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
