import { CANCELLATION_ERROR, type ErrorObject, type ErrorParserImpl, type FlashMessageImpl } from "common";

interface ErrorRoot {
  readonly errorParser: Pick<ErrorParserImpl, "describe">;
  readonly flashMessage: Pick<FlashMessageImpl, "showMessage">;
}

/** Tells the user over any screen what went wrong. What was given up has not gone wrong. */
export function showError({ errorParser, flashMessage }: ErrorRoot, error: ErrorObject): void {
  if (error.kind !== CANCELLATION_ERROR) {
    flashMessage.showMessage({ title: errorParser.describe(error).summary, variant: "danger" });
  }
}
