import type { JsonRpcParams } from "api";
import { action, makeObservable, observableRef, runInAction } from "mobx";
import { AnswerOrder, type ErrorParserImpl } from "../basics";
import type { JsonRpcCaller } from "../connection";

type OrderParams = JsonRpcParams<"wallets.transactions.report_token.create">;

/** What a statement of several transactions is to hold. */
export type StatementSelection = Exclude<OrderParams, { transaction_id: string }>;

/** Orders statements. Its token gives access to the one that was ordered last. */
export class TransactionReportHelperImpl {
  isLoading = false;
  /** Why there is no statement, in words for the user. */
  error?: string = undefined;
  token?: string = undefined;
  private readonly _orders = new AnswerOrder();

  constructor(
    private readonly root: {
      readonly errorParser: Pick<ErrorParserImpl, "describe">;
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
    },
  ) {
    makeObservable(this, {
      isLoading: observableRef,
      error: observableRef,
      token: observableRef,
      reset: action,
    });
  }

  /** Gives whether the statement can be fetched. One that a later order overtook cannot. */
  generateMultipleTransactionReports(selection: StatementSelection): Promise<boolean> {
    return this._order(selection);
  }

  generateSingleTransactionReport({ transactionId }: { transactionId: string }): Promise<boolean> {
    return this._order({ transaction_id: transactionId });
  }

  /** Forgets the order, even one under way. */
  reset(): void {
    this._orders.ignorePending();
    this.isLoading = false;
    this.error = undefined;
    this.token = undefined;
  }

  private async _order(params: OrderParams): Promise<boolean> {
    runInAction(() => {
      this.reset();
      this.isLoading = true;
    });
    const isNewest = this._orders.start();
    const answer = await this.root.tovrinWalletJsonRpcClient.call(
      "wallets.transactions.report_token.create",
      params,
    );
    if (!isNewest()) {
      return false;
    }
    runInAction(() => {
      this.isLoading = false;
      if (answer.success) {
        this.token = answer.right.token;
      } else {
        this.error = this.root.errorParser.describe(answer.left).summary;
      }
    });
    return answer.success;
  }
}
