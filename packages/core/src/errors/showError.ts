import {
  CANCELLATION_ERROR,
  type ErrorObject,
  type ErrorParserImpl,
  type FlashMessage,
  type FlashMessageImpl,
  getErrorCode,
} from "common";
import { CRITICAL_SERVER_ERRORS } from "./serverErrors";

interface ErrorRoot {
  readonly criticalErrorState: { readonly latest: ErrorObject | undefined };
  readonly errorParser: Pick<ErrorParserImpl, "describe">;
  readonly flashMessage: Pick<FlashMessageImpl, "showMessage">;
}

/** Some error texts contain a Markdown link. */
const LINK = /\[(.+)\]\((.+)\)/;

/**
 * Shows an error message on top of any screen. Ignores cancelled operations, and critical errors if an error screen is
 * already visible. Unless `options` has another link, pressing the message opens the link in the error's text.
 */
export function showError(
  { criticalErrorState, errorParser, flashMessage }: ErrorRoot,
  error: ErrorObject,
  options: Partial<Pick<FlashMessage, "isPrivate" | "link" | "variant">> = {},
): void {
  const isOnScreen = criticalErrorState.latest && CRITICAL_SERVER_ERRORS.has(getErrorCode(error));
  if (error.kind !== CANCELLATION_ERROR && !isOnScreen) {
    const { summary } = errorParser.describe(error);
    const link = LINK.exec(summary)?.[2];
    flashMessage.showMessage({ title: summary.replace(LINK, "$1"), link, variant: "danger", ...options });
  }
}
