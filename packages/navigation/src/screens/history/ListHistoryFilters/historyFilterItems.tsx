/*
 * Translates the parts of a history filter into rows for the filters page. Each component takes
 * only the fields it shows, finds a title and an icon for them, and leaves the layout to
 * `FilterItem`. A part that isn't set gets a general title, so no row is without one.
 */
import { formatCryptoValue } from "common";
import { useTheme } from "common/views";
import { TransactionFilterKind, useRoot, useStrings } from "core";
import dayjs from "dayjs";
import { observer } from "mobx-react-lite";
import { CurrencyCircleLogo, IconRing, TransactionFilterIcon, transactionKindLabels } from "ui";
import { CalendarSvg } from "ui/icons";
import { OrangeCircleSvg } from "ui/images";
import type { HistoryFilter } from "../historyFilter";
import { FilterItem } from "./FilterItem";

interface Props {
  filter: HistoryFilter;
  onPress: () => void;
}

export const HistoryCurrencyItem = observer(function HistoryCurrencyItem({
  filter: { walletId },
  onPress,
}: Props) {
  const strings = useStrings();
  const { currencyStore, walletStore } = useRoot();
  // The currency is found through the wallet, because the filter stores only the wallet's id. If
  // there is no currency, either because no wallet is selected or because the stores don't have it
  // yet, the row shows the title and icon for all currencies. The balance needs both objects, and
  // is left out if one is missing.
  const wallet = walletStore.getWalletById(walletId);
  const currency = currencyStore.getCryptoCurrency(wallet?.currency);
  return (
    <FilterItem
      heading={strings["historyFilterScreen.selectCoin"]}
      icon={currency ? <CurrencyCircleLogo code={currency.code} size={40} /> : <OrangeCircleSvg />}
      title={currency?.name ?? strings["historyFilterScreen.selectCoin.all"]}
      text={wallet && currency && `${formatCryptoValue(wallet.total, currency.decimals)} ${currency.code}`}
      testID="filter_coin_list"
      onPress={onPress}
    />
  );
});

/**
 * A missing kind counts as `All`, so the icon and the label are looked up in the same way whether
 * or not the user has chosen one.
 */
export const HistoryOperationItem = observer(function HistoryOperationItem({
  filter: { transactionFilterKind: kind = TransactionFilterKind.All },
  onPress,
}: Props) {
  const strings = useStrings();
  return (
    <FilterItem
      heading={strings["historyFilterScreen.selectOperation"]}
      icon={<TransactionFilterIcon kind={kind} size={40} />}
      title={strings[transactionKindLabels[kind]]}
      testID="filter_trans_type"
      onPress={onPress}
    />
  );
});

export const HistoryCalendarItem = observer(function HistoryCalendarItem({
  filter: { from, to },
  onPress,
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <FilterItem
      heading={strings["historyFilterScreen.selectPeriod"]}
      icon={
        <IconRing>
          <CalendarSvg width={40} height={40} color={palette.icon3} />
        </IconRing>
      }
      title={writePeriod(from, to) ?? strings["historyPeriodFilterScreen.default"]}
      testID="filter_trans_period"
      onPress={onPress}
    />
  );
});

/**
 * With both dates the result has the form `DD.MM.YYYY-DD.MM.YYYY`. With only an end it is
 * `<DD.MM.YYYY`, and with only a start `>DD.MM.YYYY`. Without dates it is `undefined`, which makes
 * the caller show the default title. A timestamp of 0 is a date like any other.
 */
function writePeriod(from: number | undefined, to: number | undefined): string | undefined {
  // Day.js formats in the device's time zone, so the same timestamp can give a different day
  // elsewhere.
  const write = (date: number) => dayjs(date).format("DD.MM.YYYY");
  if (from === undefined) {
    return to === undefined ? undefined : `<${write(to)}`;
  }
  return to === undefined ? `>${write(from)}` : `${write(from)}-${write(to)}`;
}
