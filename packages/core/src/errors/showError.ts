import type { ErrorObject, ErrorParserImpl, FlashMessageImpl } from "common";

interface ErrorRoot {
  readonly errorParser: Pick<ErrorParserImpl, "describe">;
  readonly flashMessage: Pick<FlashMessageImpl, "showMessage">;
}

/** Tells the user over any screen what went wrong. */
export function showError({ errorParser, flashMessage }: ErrorRoot, error: ErrorObject): void {
  flashMessage.showMessage({ title: errorParser.describe(error).summary, variant: "danger" });
}
