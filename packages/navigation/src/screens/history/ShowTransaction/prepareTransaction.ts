import type { BlockchainNetwork, CryptoCurrency, FrontInfo, NetworkEntry } from "api";
import { fromISODateString } from "common";
import { type AggregationDetailedItem, AggregationItemKind, negateAmount, OPERATION_KIND_MAP } from "core";
import type { HistoryListItemData } from "../../../parts";

export interface TransactionDetails {
  /** An exchange has two sides: first what the user receives, then what they pay. Any other transaction has one. */
  sides: HistoryListItemData[];
  info: FrontInfo;
  /** The number of decimals of the fees. */
  fractionDigits: number;
  /** The display name of the network. */
  network?: string;
  /** The page about this transaction in a blockchain explorer. */
  explorerLink?: string;
}

/** Returns the details to show for a transaction, or `undefined` if its currency is unknown. */
export function prepareTransaction(
  transaction: AggregationDetailedItem,
  getCurrency: (code: string | undefined) => CryptoCurrency | undefined,
  networks: ReadonlyMap<string, BlockchainNetwork> | undefined,
): TransactionDetails | undefined {
  const { kind, currencyCode, amountTo, amountFrom, front_info: info } = transaction;
  const currency = getCurrency(currencyCode);
  if (!currency) {
    return undefined;
  }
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
      createSide(currencyCode, info.frontType === "withdraw" ? negateAmount(amountTo) : amountTo),
      ...(kind === AggregationItemKind.Exchange
        ? [createSide(info.fromCurrency ?? "", negateAmount(amountFrom))]
        : []),
    ],
    info,
    fractionDigits: currency.decimals ?? 0,
    network: getNetworks(kind, currency).find((entry) => entry.network === network)?.name,
    explorerLink: explorer && info.txId ? (explorer + info.txId).trim() : undefined,
  };
}

function getNetworks(kind: AggregationItemKind | undefined, { options }: CryptoCurrency): NetworkEntry[] {
  switch (kind) {
    case AggregationItemKind.Withdrawal:
      return options.currencies_out;
    case AggregationItemKind.Incoming:
      return options.currencies_in;
    default:
      return [];
  }
}
