import type { TotpActionType } from "api";
import { type Either, success } from "../basics";
import type { JsonRpcCaller } from "../connection";

/**
 * Checks which operations need a second factor. Asks the server every time, because the user may have changed the
 * settings on another device.
 */
export class TwoFaHelperImpl {
  constructor(private readonly root: { readonly tovrinWalletJsonRpcClient: JsonRpcCaller }) {}

  isTwoFaRequiredForExchange(): Promise<Either<boolean>> {
    return this._isRequired("exchange");
  }

  isTwoFaRequiredForIpSettings(): Promise<Either<boolean>> {
    return this._isRequired("manage_ips");
  }

  isTwoFaRequiredForLimits(): Promise<Either<boolean>> {
    return this._isRequired("set_limit");
  }

  isTwoFaRequiredForAccountDeletion(): Promise<Either<boolean>> {
    return this._isRequired("delete_account");
  }

  private async _isRequired(type: TotpActionType): Promise<Either<boolean>> {
    const settings = await this.root.tovrinWalletJsonRpcClient.call("accounts.totp.settings.get", {});
    return settings.success ? success(settings.right.required_actions.includes(type)) : settings;
  }
}
