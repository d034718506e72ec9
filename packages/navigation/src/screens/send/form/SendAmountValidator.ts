/*
 * Decides whether an amount can be sent and supplies the message for each reason against it. The
 * check takes decimal strings, compares them as big numbers and returns a code, so it needs
 * neither React nor translations. The hook turns the codes into texts in the user's language.
 */
import { toFiniteBigNumber } from "common";
import { useRoot } from "core";

/**
 * The first member has the value 0, which is falsy, so code that looks for an error has to compare
 * with `undefined`.
 */
export enum SendAmountValidatorError {
  ShouldBeMoreThanZero,
  MoreThanMax,
  MoreThanMaxWithFee,
  LessThanMin,
  MoreThanLimit,
  MoreThanLimitWithFee,
}

/** Checks whether an amount can be sent. If `min` or `max` is missing, that limit isn't checked. */
export class SendAmountValidator {
  validate(
    amount: string | undefined,
    min: string | undefined,
    max: string | undefined,
    hasMinFee: boolean,
    hasRemainingLimit: boolean,
  ): SendAmountValidatorError | undefined {
    const number = toFiniteBigNumber(amount || "0");
    // The optional call also rejects an amount for which there is no finite number.
    if (!number?.gt(0)) {
      return SendAmountValidatorError.ShouldBeMoreThanZero;
    }
    // The maximum is checked before the minimum and wins if the two contradict each other: 1.5
    // with a minimum of 2 and a maximum of 1 gives an error about the maximum. An amount equal to
    // either limit passes.
    if (max !== undefined && number.gt(max)) {
      return getErrorTextForMaxCondition(hasMinFee, hasRemainingLimit);
    }
    return min !== undefined && number.lt(min) ? SendAmountValidatorError.LessThanMin : undefined;
  }
}

export function getErrorTextForMaxCondition(
  hasMinFee: boolean,
  hasRemainingLimit: boolean,
): SendAmountValidatorError {
  if (hasRemainingLimit) {
    return hasMinFee ? SendAmountValidatorError.MoreThanLimitWithFee : SendAmountValidatorError.MoreThanLimit;
  }
  return hasMinFee ? SendAmountValidatorError.MoreThanMaxWithFee : SendAmountValidatorError.MoreThanMax;
}

/** Returns the message for each error. Only use this in observer components. */
export function useSendAmountErrorTexts(
  min: string,
  fee: string,
  currency: string,
): Readonly<Record<SendAmountValidatorError, string>> {
  const { strings, templates } = useRoot().translation;
  // Because of the `Record` type, a new error code without a text here doesn't compile.
  return {
    [SendAmountValidatorError.ShouldBeMoreThanZero]:
      strings["sendCrypto.validation.amountShouldBeMoreThanZero"],
    [SendAmountValidatorError.MoreThanMax]: strings["sendCrypto.validation.amountShouldBeLessThanMax"],
    [SendAmountValidatorError.MoreThanMaxWithFee]: templates[
      "sendCrypto.validation.amountWithNetworkFeeExceedsMax"
    ]({ fee }),
    [SendAmountValidatorError.LessThanMin]: templates["sendCrypto.validation.amountShouldBeMoreThanMin"]({
      min,
      currency,
    }),
    [SendAmountValidatorError.MoreThanLimit]: strings["sendCrypto.validation.amountShouldBeLessThanLimit"],
    [SendAmountValidatorError.MoreThanLimitWithFee]: templates[
      "sendCrypto.validation.amountWithNetworkFeeExceedsLimit"
    ]({ fee }),
  };
}
