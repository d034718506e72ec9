import type { BlockchainNetwork, CryptoCurrency, FrontInfo, NetworkEntry } from "api";
import { fromISODateString } from "common";
import { type AggregationDetailedItem, AggregationItemKind, negateAmount, OPERATION_KIND_MAP } from "core";
import type { HistoryListItemData } from "../../../parts";

export interface TransactionDetails {
  /** An exchange has two sides: first what the user receives, then what they pay. Any other transaction has one. */
  sides: HistoryListItemData[];
  info: FrontInfo;
  /** The number of decimals of the fees. `undefined` if the currency is unknown. */
  fractionDigits?: number;
  /** The display name of the network. */
  network?: string;
  /** The page about this transaction in a blockchain explorer. */
  explorerLink?: string;
}

/** Returns the details to show for a transaction. The server may have left out any part of its `front_info`. */
export function prepareTransaction(
  transaction: AggregationDetailedItem,
  getCurrency: (code: string | undefined) => CryptoCurrency | undefined,
  networks: ReadonlyMap<string, BlockchainNetwork> | undefined,
): TransactionDetails {
  const { kind, currencyCode, amountTo, amountFrom, front_info: info } = transaction;
  const currency = getCurrency(currencyCode);
  const isPayment =
    kind === AggregationItemKind.Withdrawal || (kind === undefined && transaction.walletId === null);
  const createSide = (code: string, amount: string): HistoryListItemData => ({
    status: transaction.status,
    kind: kind === undefined ? undefined : OPERATION_KIND_MAP[kind],
    date: fromISODateString(transaction.createdAt),
    cryptoCode: code,
    cryptoName: code,
    cryptoFractionDigits: getCurrency(code)?.decimals,
    cryptoValue: amount,
  });
  const network = info.service ? `${info.service}:${info.network ?? ""}` : info.network;
  const explorer = network?.includes("internal") ? undefined : networks?.get(network ?? "")?.explorer_url;
  return {
    sides: [
      createSide(currencyCode, isPayment ? negateAmount(amountTo) : amountTo),
      ...(kind === AggregationItemKind.Exchange
        ? [createSide(info.fromCurrency ?? transaction.currencyFrom, negateAmount(amountFrom))]
        : []),
    ],
    info,
    fractionDigits: currency?.decimals,
    network: getNetworks(kind, currency).find((entry) => entry.network === network)?.name,
    explorerLink: explorer && info.txId ? (explorer + info.txId).trim() : undefined,
  };
}

function getNetworks(kind?: AggregationItemKind, currency?: CryptoCurrency): readonly NetworkEntry[] {
  switch (kind) {
    case AggregationItemKind.Withdrawal:
      return currency?.options.currencies_out ?? [];
    case AggregationItemKind.Incoming:
      return currency?.options.currencies_in ?? [];
    default:
      return [];
  }
}
