/*
 * Declares the transaction history routes as one table checked against RouteTable: the list, its
 * filter screen, prompts for single filters and the details of a transaction. The list and the
 * filter screen share the path parameters in `filter`, while the filter prompts build on the
 * in-memory variant. The `below` names form a chain: the date prompt lies on the period prompt,
 * that on the filter screen, and that on the list.
 */
import type { RouteTable } from "../RouteDefinition";
import {
  flag,
  memoryOnly,
  memoryOnlyParams,
  oneOf,
  required,
  secondSegment,
  text,
  time,
} from "../routeParams";

/** The kinds of transactions that the history can be filtered by. */
export const TransactionFilterKind = {
  All: "all",
  To: "to",
  From: "from",
  Withdraw: "withdraw",
  Incoming: "incoming",
  Exchange: "exchange",
  Rollback: "rollback",
  ReferralIncoming: "referral_incoming",
  PromoIncoming: "promo_incoming",
} as const;
/**
 * The union of the string values, such as "referral_incoming", not of the key names. It grows by
 * itself when an entry is added to the constant.
 */
export type TransactionFilterKind = (typeof TransactionFilterKind)[keyof typeof TransactionFilterKind];

/**
 * The two named kinds are taken out only so that the rest holds the other seven. A newly added
 * kind lands in `linkedKinds`, and so among the values of "kind", unless it is also named here.
 */
const { ReferralIncoming, PromoIncoming, ...linkedKinds } = TransactionFilterKind;

const filter = {
  from: time("from"),
  to: time("to"),
  transactionFilterKind: oneOf<TransactionFilterKind>("kind", Object.values(linkedKinds)),
};
/**
 * All filters of the history. A screen that changes one of them gets all of them, so that it can pass the others back
 * to the filter screen.
 */
const filterInMemory = { walletId: memoryOnly<string>(), ...memoryOnlyParams(filter) };

/**
 * The wallet id can't move into `filter`, because its key is "wId" for the list but "wid" for the
 * filter screen. In the period prompt, `from` and `to` must follow the spread to replace their
 * in-memory versions.
 */
export const historyRoutes = {
  LIST_HISTORY_ROUTE: {
    screen: "ListHistory",
    segment: "ListHistory",
    params: { walletId: text("wId"), ...filter },
    phoneTab: 4,
  },
  LIST_HISTORY_FILTERS_ROUTE: {
    screen: "ListHistoryFilters",
    segment: "historyFilters",
    below: "ListHistory",
    params: { walletId: text("wid"), ...filter },
  },
  PROMPT_WALLET_GROUP_TO_FILTER_HISTORY_ROUTE: {
    screen: "PromptWalletGroupToFilterHistory",
    segment: "walletGroupToFilterHistory",
    params: filterInMemory,
  },
  PROMPT_WALLET_TO_FILTER_HISTORY_ROUTE: {
    screen: "PromptWalletToFilterHistory",
    segment: "walletToFilterHistory",
    below: "ListHistoryFilters",
    params: { ...filterInMemory, search: text("s") },
  },
  PROMPT_TRANSACTION_KIND_TO_FILTER_HISTORY_ROUTE: {
    screen: "PromptTransactionKindToFilterHistory",
    segment: "transactionKindToFilterHistory",
    below: "ListHistoryFilters",
    params: filterInMemory,
  },
  PROMPT_PERIOD_TO_FILTER_HISTORY_ROUTE: {
    screen: "PromptPeriodToFilterHistory",
    segment: "periodToFilterHistory",
    below: "ListHistoryFilters",
    params: { ...filterInMemory, from: filter.from, to: filter.to },
  },
  PROMPT_DATE_OF_HISTORY_PERIOD_ROUTE: {
    screen: "PromptDateOfHistoryPeriod",
    segment: "dateOfHistoryPeriod",
    below: "PromptPeriodToFilterHistory",
    params: {
      isSourceRequested: required(flag("s")),
      value: time("value"),
      from: memoryOnly<number>(),
      to: memoryOnly<number>(),
    },
    chain: "always",
    wide: "modal",
  },
  SHOW_TRANSACTION_ROUTE: {
    screen: "ShowTransaction",
    segment: "transaction",
    below: "ListHistory",
    params: { id: required(secondSegment) },
  },
  SHOW_TRANSACTION_REPORT_ROUTE: {
    screen: "ShowTransactionReport",
    segment: "transactionReport",
    below: "ListHistory",
    params: { id: required(text("id")) },
    wide: "nothing",
  },
} as const satisfies RouteTable;
