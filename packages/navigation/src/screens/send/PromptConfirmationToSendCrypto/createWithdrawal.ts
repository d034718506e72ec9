import { CommonErrorCode, type OpaqueId } from "api";
import { type ErrorObject, isRecord, readPositiveDecimal, toFiniteBigNumber } from "common";
import { type Root, SendAddressValidatorError, showError } from "core";
import { runInAction } from "mobx";
import type { IsStillWanted } from "../../../parts";
import type { PromptOutputAddressBindingState } from "../form";

/**
 * Creates a withdrawal from the form and returns its id. No money is sent until the user confirms the withdrawal.
 * Returns `undefined` if the withdrawal can't be created, if the user has to check something first, or if they have left
 * the screen.
 */
export async function createWithdrawal(
  root: Root,
  form: PromptOutputAddressBindingState,
  isStillWanted: IsStillWanted = () => true,
): Promise<OpaqueId | undefined> {
  const { amount, addressNetwork, addressCurrency, addressTo, walletId, comment, fee = "0" } = form.params;
  const isPaid = toFiniteBigNumber(fee)?.gt(0) ?? false;
  const answer = await root.tovrinWalletJsonRpcClient.call("wallets.withdrawals.create", {
    amount,
    network: addressNetwork,
    currency: addressCurrency,
    address: addressTo,
    wallet_id: walletId,
    comment,
    fee: isPaid ? toFiniteBigNumber(fee)?.toFixed() : undefined,
    batch: !isPaid,
  });
  if (!isStillWanted()) {
    return undefined;
  }
  if (!answer.success) {
    handleRejection(root, form, answer.left);
    return undefined;
  }
  return answer.right.id;
}

function handleRejection(root: Root, form: PromptOutputAddressBindingState, rejection: ErrorObject) {
  const { code, data } = isRecord(rejection.body) ? rejection.body : {};
  if (code === CommonErrorCode.InvalidAddress) {
    runInAction(() => {
      form.addressToError = SendAddressValidatorError.AddressInvalid;
    });
    return;
  }
  showError(root, rejection);
  const newFee = isRecord(data) ? readPositiveDecimal(String(data.new_fee)) : undefined;
  if (code === CommonErrorCode.EstimatedFeeChanged && newFee !== undefined) {
    form.setFee(newFee);
  }
}
