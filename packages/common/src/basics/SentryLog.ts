/*
 * Passes log texts, with their secrets masked, to the client's `captureMessage`, and makes the
 * client the receiver of unexpected errors until the disposer from `subscribe` is called.
 */
import type { Disposer } from "./disposers";
import { maskSecretsInText } from "./maskSecrets";
import { setUnexpectedErrorReporter } from "./unexpectedErrors";

/** Sends messages and unexpected errors to the crash reporting service. */
export class SentryLogService {
  constructor(
    _root: unknown,
    private readonly _client: {
      captureMessage(text: string): unknown;
      captureException(error: unknown): unknown;
    },
  ) {}

  write(text: string): void {
    this._client.captureMessage(maskSecretsInText(text));
  }

  subscribe(): Disposer {
    setUnexpectedErrorReporter((error) => this._client.captureException(error));
    return () => setUnexpectedErrorReporter();
  }
}
