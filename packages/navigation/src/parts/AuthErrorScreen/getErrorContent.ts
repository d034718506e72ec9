import {
  type ErrorObject,
  type ErrorParserImpl,
  GENERAL_JSON_RPC_ERROR,
  GENERAL_REST_CLIENT_ERROR,
} from "common";
import type { LocalizationImpl, TextKey } from "core";

/** Returns the technical details that support asks for: where the error happened, and what is known about it. */
export function getErrorContent(
  root: {
    readonly errorParser: Pick<ErrorParserImpl, "describe">;
    readonly localization: Pick<LocalizationImpl, "getTranslation">;
  },
  error: ErrorObject,
  stage: TextKey,
): string {
  const ignoreUnknownProperties =
    error.kind === GENERAL_REST_CLIENT_ERROR || error.kind === GENERAL_JSON_RPC_ERROR;
  const { summary, code, details } = root.errorParser.describe(error, { ignoreUnknownProperties });
  return [root.localization.getTranslation(stage), summary, code, details].filter(Boolean).join("\n");
}
