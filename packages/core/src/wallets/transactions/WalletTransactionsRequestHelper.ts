import type { TransactionType } from "api";
import {
  type CallOptions,
  type Either,
  type ErrorRepositoryImpl,
  type JsonRpcCaller,
  success,
  toISODateString,
} from "common";
import { createCancellationError } from "../../errors";
import type { TransferSide } from "./filters";
import {
  type AggregationDetailedItem,
  type AggregationItem,
  toAggregationDetailedItem,
  toAggregationItems,
} from "./toAggregationDetailedItem";

export interface TransactionsPage {
  items: AggregationItem[];
  /** How many transactions come after this page. */
  remainingItems: number;
}

export interface TransactionsRange {
  from?: number;
  to?: number;
  /**
   * The maximum number of transactions. There may be more rows, because a transaction between two of the user's wallets
   * has two rows.
   */
  limit?: number;
  /** The `createdAt` of the last row that has already been loaded. */
  lastCreatedAt?: string;
}

/** Requests the history of the user's wallets from the server. */
export class WalletTransactionsRequestHelperImpl {
  constructor(
    private readonly root: {
      readonly errorRepository: ErrorRepositoryImpl;
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
    },
  ) {}

  async getNext(
    walletIds: ReadonlySet<string>,
    type?: TransactionType,
    direction?: TransferSide,
    { from, to, limit, lastCreatedAt }: TransactionsRange = {},
    options: CallOptions = {},
  ): Promise<Either<TransactionsPage>> {
    const { signal } = options;
    if (signal?.aborted) {
      return createCancellationError(this.root, signal);
    }
    const page = await this.root.tovrinWalletJsonRpcClient.call(
      "wallets.transactions",
      {
        date_from: from === undefined ? undefined : toISODateString(from),
        date_to: to === undefined ? undefined : toISODateString(to),
        limit,
        last_ts: lastCreatedAt,
        wallets_ids: [...walletIds],
        direction,
        types: type && [type],
      },
      options,
    );
    if (!page.success) {
      return page;
    }
    const { items, total } = page.right;
    return success({
      items: items.flatMap((transaction) => toAggregationItems(transaction, walletIds, direction)),
      remainingItems: total - items.length,
    });
  }

  async getTransactionById(
    _walletIds: ReadonlySet<string>,
    transactionId: string,
    options: CallOptions = {},
  ): Promise<Either<AggregationDetailedItem>> {
    const answer = await this.root.tovrinWalletJsonRpcClient.call(
      "wallets.transactions.get",
      { transaction_id: transactionId },
      options,
    );
    return answer.success ? success(toAggregationDetailedItem(answer.right.transaction)) : answer;
  }
}
