/*
 * Turns the status of a transaction into what a screen shows of it: a translated text and a pair
 * of colours. Both come from tables typed to have an entry for every status, so a new status
 * doesn't compile until it has a text and colours here.
 */
import type { PaletteToken, Theme } from "common/views";
import { AggregationItemStatus, type TextKey, useStrings } from "core";

/**
 * Holds keys, not texts, because the text depends on the language and is looked up only when the
 * returned function runs.
 */
const TEXTS: Readonly<Record<AggregationItemStatus, TextKey>> = {
  [AggregationItemStatus.Created]: "historyOperationFilterScreen.created",
  [AggregationItemStatus.Canceled]: "historyOperationFilterScreen.canceled",
  [AggregationItemStatus.Pending]: "historyOperationFilterScreen.pending",
  [AggregationItemStatus.Completed]: "historyOperationFilterScreen.completed",
  [AggregationItemStatus.Error]: "historyOperationFilterScreen.error",
  [AggregationItemStatus.Rejected]: "historyOperationFilterScreen.rejected",
  [AggregationItemStatus.Reversed]: "historyOperationFilterScreen.reversed",
};

/** Returns a function that translates the status of a transaction. Only use this in observer components. */
export function useGetTransactionStatusText(): (status: AggregationItemStatus) => string {
  const strings = useStrings();
  return (status) => strings[TEXTS[status]];
}

interface StatusColors {
  /** The colour of the text. */
  primary: string;
  /** The colour of the background. */
  secondary: string;
}

/**
 * Takes the theme as an argument and calls no hook, so it can also run outside a component. The
 * result holds the colours of that theme and has to be computed again for another one.
 */
export function mapStatusToColor({ palette }: Theme): Record<AggregationItemStatus, StatusColors> {
  const pair = (primary: PaletteToken, secondary: PaletteToken) => ({
    primary: palette[primary],
    secondary: palette[secondary],
  });
  // Six of the seven statuses share these two pairs; only a pending transaction has its own.
  const good = pair("success", "additional6");
  const bad = pair("error", "additional5");
  return {
    [AggregationItemStatus.Created]: good,
    [AggregationItemStatus.Canceled]: bad,
    [AggregationItemStatus.Pending]: pair("info", "additional3"),
    [AggregationItemStatus.Completed]: good,
    [AggregationItemStatus.Error]: bad,
    [AggregationItemStatus.Rejected]: bad,
    [AggregationItemStatus.Reversed]: good,
  };
}
