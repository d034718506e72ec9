import { CommonErrorCode } from "api";
import { type CallOptions, getErrorCode, type JsonRpcCaller } from "common";

export enum SendAddressValidatorError {
  EmptyAddress,
  CannotBePerformedOnUserAddress,
  AddressInvalid,
  Aborted,
}

/** Checks an address before the user sends money to it. */
export class SendAddressValidator {
  constructor(private readonly root: { readonly tovrinWalletJsonRpcClient: JsonRpcCaller }) {}

  /**
   * Returns `undefined` for a valid address. Also accepts an address that can't be checked now, because the server
   * checks it again before sending. Rejects if the currency can't be sent.
   */
  readonly validate = async (
    address: string | undefined,
    currency: string,
    userAddresses: readonly string[],
    network?: string,
    options: CallOptions = {},
  ): Promise<SendAddressValidatorError | undefined> => {
    if (options.signal?.aborted) {
      return SendAddressValidatorError.Aborted;
    }
    if (!address) {
      return SendAddressValidatorError.EmptyAddress;
    }
    if (userAddresses.includes(address)) {
      return SendAddressValidatorError.CannotBePerformedOnUserAddress;
    }
    const validation = await this.root.tovrinWalletJsonRpcClient.call(
      "wallets.addresses.validate",
      { address, currency, network },
      options,
    );
    if (validation.success) {
      return validation.right.is_valid ? undefined : SendAddressValidatorError.AddressInvalid;
    }
    if (getErrorCode(validation.left) === CommonErrorCode.CurrencyActionUnavailable) {
      throw new Error(String(CommonErrorCode.CurrencyActionUnavailable));
    }
    return undefined;
  };
}
