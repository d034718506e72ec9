import type { DocumentType } from "api";
import type { JsonRpcCaller } from "../connection";
import { load } from "./load";
import { ServerValue } from "./ServerValue";

/** The types of documents that users can upload to prove their identity. */
export class AccountDocumentTypeManagerImpl {
  private readonly _types = new ServerValue<readonly DocumentType[]>();

  constructor(private readonly root: { readonly tovrinWalletJsonRpcClient: JsonRpcCaller }) {}

  /** In display order. */
  getAll(): readonly DocumentType[] | undefined {
    return this._types.current;
  }

  async refresh(): Promise<void> {
    const publish = this._types.startLoad();
    await load(
      (options) => this.root.tovrinWalletJsonRpcClient.call("accounts.documents.types", {}, options),
      ({ items }) => publish(items),
    );
  }
}
