import type { JsonRpcParams } from "api";
import { action, makeObservable, observableRef, runInAction } from "mobx";
import { type ErrorParserImpl, StaleAnswerFilter } from "../basics";
import type { JsonRpcCaller } from "../connection";

type RequestParams = JsonRpcParams<"wallets.transactions.report_token.create">;

/** Which transactions a statement should contain. */
export type StatementSelection = Exclude<RequestParams, { transaction_id: string }>;

/** Requests statements from the server. Use `token` to download the latest one. */
export class TransactionReportHelperImpl {
  isLoading = false;
  /** Why the statement isn't available, as a text for the user. */
  error?: string = undefined;
  token?: string = undefined;
  private readonly _requests = new StaleAnswerFilter();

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

  /** Returns whether the statement can be downloaded. It can't if a later request has replaced this one. */
  generateMultipleTransactionReports(selection: StatementSelection): Promise<boolean> {
    return this._request(selection);
  }

  generateSingleTransactionReport({ transactionId }: { transactionId: string }): Promise<boolean> {
    return this._request({ transaction_id: transactionId });
  }

  /** Forgets the latest statement, and ignores the answer to a request in progress. */
  reset(): void {
    this._requests.ignorePending();
    this.isLoading = false;
    this.error = undefined;
    this.token = undefined;
  }

  private async _request(params: RequestParams): Promise<boolean> {
    runInAction(() => {
      this.reset();
      this.isLoading = true;
    });
    const accept = this._requests.start();
    const answer = await this.root.tovrinWalletJsonRpcClient.call(
      "wallets.transactions.report_token.create",
      params,
    );
    if (!accept()) {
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
