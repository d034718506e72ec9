import { CommonErrorCode } from "api";
import { type CallOptions, getErrorCode, type JsonRpcCaller } from "common";

export enum SendAddressValidatorError {
  EmptyAddress,
  CannotBePerformedOnUserAddress,
  AddressInvalid,
  Aborted,
}

/** Looks at an address before money goes there. */
export class SendAddressValidator {
  constructor(private readonly root: { readonly tovrinWalletJsonRpcClient: JsonRpcCaller }) {}

  /**
   * Gives nothing for a good address, and for one that can't be checked now: the server checks again before it
   * sends. Rejects with the code `CurrencyActionUnavailable` when nobody may send this currency.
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
