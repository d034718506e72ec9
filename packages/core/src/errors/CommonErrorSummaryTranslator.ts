/*
 * Chooses the user's text for a JSON-RPC error by its code. Some codes fill a template with values
 * from the error's `data` or with a link, and the others have a fixed text. The fields of `data`
 * have no known type here, so they go through `toValue`, which passes on only numbers and strings.
 */
import { CommonErrorCode, type JsonRpcErrorBody } from "api";
import { COMMON_ERROR_TO_LOCALE, toFiniteBigNumber } from "common";
import { urlLinks } from "../links/urlLinks";
import type { LocalizationImpl, TemplateValue } from "../localization";

/** Translates errors of JSON-RPC calls into texts for the user. */
export class CommonErrorSummaryTranslatorImpl {
  constructor(
    private readonly root: {
      readonly localization: Pick<LocalizationImpl, "executeTemplate" | "getTranslation">;
    },
  ) {}

  translate({ code, data }: JsonRpcErrorBody): string | undefined {
    const { localization } = this.root;
    switch (code) {
      case CommonErrorCode.AmountTooSmall:
        // `||` also moves on to `min_to_amount` if `min_from_amount` is an empty string.
        return localization.executeTemplate("errors.amountTooSmall", {
          amount: toValue(data?.min_from_amount) || toValue(data?.min_to_amount),
        });
      case CommonErrorCode.EstimatedFeeChanged:
        return localization.executeTemplate("errors.estimatedFeeChanged", {
          newFee: toValue(data?.new_fee),
          oldFee: toValue(data?.old_fee),
        });
      case CommonErrorCode.AccountDeletionProhibited:
        return localization.executeTemplate("errors.accountDeletionProhibitedIfBalanceNotEmpty", {
          supportLink: urlLinks.support,
        });
      default:
        return localization.getTranslation(COMMON_ERROR_TO_LOCALE[code]);
    }
  }
}

function toValue(value: unknown): TemplateValue {
  if (typeof value === "number") {
    // Avoid exponents, because a small fee would otherwise appear as "5e-7".
    return toFiniteBigNumber(value)?.toFixed();
  }
  // Strings stay as the server wrote them. For other types, the place in the template remains
  // empty.
  return typeof value === "string" ? value : undefined;
}
