import { CANCELLATION_ERROR, type ErrorObject, type ErrorParserImpl, type FlashMessageImpl } from "common";

interface ErrorRoot {
  readonly errorParser: Pick<ErrorParserImpl, "describe">;
  readonly flashMessage: Pick<FlashMessageImpl, "showMessage">;
}

/** Some texts hold one, as Markdown. */
const LINK = /\[(.+)\]\((.+)\)/;

/** Tells the user over any screen what went wrong. What was given up has not gone wrong. */
export function showError({ errorParser, flashMessage }: ErrorRoot, error: ErrorObject): void {
  if (error.kind !== CANCELLATION_ERROR) {
    const { summary } = errorParser.describe(error);
    const link = LINK.exec(summary)?.[2];
    flashMessage.showMessage({ title: summary.replace(LINK, "$1"), link, variant: "danger" });
  }
}
