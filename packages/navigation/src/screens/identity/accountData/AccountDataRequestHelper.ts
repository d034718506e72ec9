/*
 * Reads and writes the user's personal data and address through JSON-RPC. Reading splits one list
 * into two records, and saving goes through a shared method that either creates or updates. A
 * failed answer is returned to the caller as an Either.
 */
import type { JsonRpcParams, OpaqueId } from "api";
import { type Either, type JsonRpcCaller, success } from "common";
import {
  type AccountDataRecord,
  AccountDataStatus,
  AccountDataType,
  type AddressDataRecord,
  type AddressDataValue,
  type PersonalDataRecord,
  type PersonalDataValue,
} from "./accountData";

/**
 * A missing key means that the list had no record of that type.
 */
interface AccountDataRecords {
  personal?: PersonalDataRecord;
  address?: AddressDataRecord;
}

export class AccountDataRequestHelperImpl {
  constructor(private readonly root: { readonly tovrinWalletJsonRpcClient: JsonRpcCaller }) {}

  /**
   * If the list holds several records of one type, the first is taken. A failure is passed on
   * unchanged.
   */
  async getAll(): Promise<Either<AccountDataRecords>> {
    const list = await this.root.tovrinWalletJsonRpcClient.call("accounts.data.get.list", {});
    return list.success
      ? success({
          personal: list.right.items.find((record) => record.type === AccountDataType.Personal),
          address: list.right.items.find((record) => record.type === AccountDataType.Address),
        })
      : list;
  }

  savePersonalData(id: OpaqueId | undefined, data: PersonalDataValue): Promise<Either<AccountDataRecord>> {
    return this._save(id, { type: AccountDataType.Personal, data });
  }

  saveAddressData(id: OpaqueId | undefined, data: AddressDataValue): Promise<Either<AccountDataRecord>> {
    return this._save(id, { type: AccountDataType.Address, data });
  }

  /**
   * Sends the id and the new status without the data, so the data must have been saved before.
   */
  sendToReview(id: OpaqueId): Promise<Either<AccountDataRecord>> {
    return this.update({ id, status: AccountDataStatus.OnReview });
  }

  update(params: JsonRpcParams<"accounts.data.update">): Promise<Either<AccountDataRecord>> {
    return this.root.tovrinWalletJsonRpcClient.call("accounts.data.update", params);
  }

  /**
   * The id decides: undefined with an address calls accounts.data.create, while a known id sends
   * the same type and data to accounts.data.update.
   */
  private _save(
    id: OpaqueId | undefined,
    value: JsonRpcParams<"accounts.data.create">,
  ): Promise<Either<AccountDataRecord>> {
    return id === undefined
      ? this.root.tovrinWalletJsonRpcClient.call("accounts.data.create", value)
      : this.update({ id, ...value });
  }
}
