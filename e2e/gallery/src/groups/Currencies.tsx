/*
 * Shows the views for currencies and wallets: list rows for narrow and wide windows, price
 * changes, a chart, action items and the wallet header. The same `rows` feed both kinds of lists,
 * so their layouts can be compared. Everything is fixed data without a store or a server. Presses
 * in any sample end up in one state, which the title of the first sample displays.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import {
  CurrencyAll,
  CurrencyListItem,
  type CurrencySelectionListItemData,
  LineChart,
  MdCurrencyListItem,
  PriceDiff,
  Separator,
  useIsDimensions,
  WalletActionItem,
  WalletActionKind,
  WalletHeader,
} from "ui";
import { ArrowDownSvg } from "ui/icons";
import { Sample } from "../Sample";

const BITCOIN = { code: "BTC", name: "Bitcoin", fractionDigits: 8 };
const DOLLAR = { code: "USD", name: "US Dollar", fractionDigits: 2 };
/**
 * Keeps the numbers of the enum and drops the names that `Object.values` returns as well.
 * `WalletActionKind[kind]` turns a number back into its name when an item is pressed.
 */
const KINDS = Object.values(WalletActionKind).filter((value) => typeof value === "number");

/**
 * A slow wave with a fast, smaller one on top, computed without random numbers, so the chart looks
 * the same on each load. Day 0 is 60,000 + 0 + 900 = 60,900, and all values stay between 55,100
 * and 64,900.
 */
const history = Array.from({ length: 30 }, (_, day) => ({
  value: 60_000 + 4000 * Math.sin(day / 4) + 900 * Math.cos(day * 2),
}));

/**
 * The three rows differ on purpose: a value in the currency itself with a falling price, a value
 * in dollars with a rising price, and a disabled row with a zero value that has no price, chart or
 * fiat currency at all. The `id` is the React key and the text shown after a press, so it has to
 * be unique.
 */
export const rows: CurrencySelectionListItemData[] = [
  {
    id: "BTC",
    cryptoCurrency: BITCOIN,
    value: "0.12345678",
    valueCurrency: BITCOIN,
    getFiatCurrency: () => DOLLAR,
    getChartData: () => history,
    getRate: () => 63_123.4,
    getDiff: () => -0.0325,
  },
  {
    id: "DOGE",
    cryptoCurrency: { code: "DOGE", name: "Dogecoin", fractionDigits: 8 },
    value: "0.1263",
    valueCurrency: DOLLAR,
    getFiatCurrency: () => DOLLAR,
    // Negating the values mirrors the chart, so that its peaks become valleys: 60,900 turns into
    // -60,900. Only the shape matters here, as the numbers have nothing to do with the rate.
    getChartData: () => history.map(({ value }) => ({ value: -value })),
    getRate: () => 0.1263,
    getDiff: () => 0.0041,
  },
  {
    id: "ETH",
    cryptoCurrency: { code: "ETH", name: "Ethereum", fractionDigits: 18 },
    value: "0",
    valueCurrency: { code: "ETH", name: "Ethereum", fractionDigits: 18 },
    disabled: true,
  },
];

export const Currencies = observer(function Currencies() {
  const [pressed, setPressed] = useState("nothing");
  // The window's width decides this, so a narrow frame leaves out the whole sample with the wide
  // rows.
  const isWide = useIsDimensions("lg");
  return (
    <>
      <Sample title={`CurrencyListItem, pressed: ${pressed}`}>
        <View>
          {rows.map((data, index) => (
            <View key={data.id}>
              {index > 0 && <Separator />}
              <CurrencyListItem data={data} onPress={({ id }) => setPressed(id)} />
            </View>
          ))}
        </View>
      </Sample>
      {isWide && (
        <Sample title="CurrencyAll, MdCurrencyListItem">
          <View>
            <CurrencyAll
              total={{
                cryptoValue: "1.23456789",
                fiatValue: "78000",
                getCryptoCurrency: () => BITCOIN,
                getFiatCurrency: () => DOLLAR,
                // Covers a total whose history and last transaction aren't available.
                getBalanceHistory: () => undefined,
                getLastTransaction: () => undefined,
              }}
              onPress={() => setPressed("all")}
            />
            {rows.map((data) => (
              <MdCurrencyListItem key={data.id} data={data} valueShown onPress={() => setPressed(data.id)} />
            ))}
          </View>
        </Sample>
      )}
      <Sample title="PriceDiff">
        <PriceDiff firstPrice="200" diff={-0.1} large />
        <PriceDiff firstPrice="40" diff="0.025" medium />
        <PriceDiff firstPrice="40" diff={0} bold />
      </Sample>
      <Sample title="LineChart">
        <LineChart data={history} width={300} height={55} withGradient />
      </Sample>
      <Sample title="WalletActionItem">
        <View style={{ gap: 10 }}>
          {KINDS.map((kind) => (
            <WalletActionItem
              key={kind}
              type={kind}
              currencyName={kind === WalletActionKind.Send ? "Bitcoin" : undefined}
              disabled={kind === WalletActionKind.Exchange}
              onPress={() => setPressed(WalletActionKind[kind])}
            />
          ))}
        </View>
      </Sample>
      <Sample title="WalletHeader">
        <WalletHeader
          cryptoCurrency={BITCOIN}
          cryptoValue="1.5"
          walletName="Savings"
          fiatCurrency={DOLLAR}
          fiatValue="94685.1"
          Icon={ArrowDownSvg}
          forceExpand={false}
          onCurrencyPress={() => setPressed("wallet")}
        />
        <WalletHeader forceExpand={false} onCurrencyPress={() => {}} />
      </Sample>
    </>
  );
});
