/*
 * Draws a pressable, underlined row with the logo and name of a currency, an optional amount, and
 * a price section. The row fetches the chart points and passes them to `Price`, which adds the
 * current rate and the change since the first point. Without chart data, the whole price section
 * is left out. The window width decides whether the chart is visible beside the figures.
 */
import { formatCryptoValue, keepMeaningfulDigitsInFiat, XL_BREAKPOINT } from "common";
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { View, type ViewStyle } from "react-native";
import { CurrencyCircleLogo, MoneyText, TouchableListItem } from "../../controls";
import { ArrowRightSvg } from "../../icons";
import { scaleHeightWithFont } from "../../theme";
import { type ChartPoint, LineChart } from "../LineChart";
import type { CurrencySelectionListItemData } from "./CurrencySelectionListItemData";
import { CurrencyName, CurrencyRow, CurrencyTexts, CurrencyValue } from "./currencyRowParts";
import { PriceDiff } from "./PriceDiff";

interface Props {
  data: CurrencySelectionListItemData;
  onPress: () => void;
  testID?: string;
  /**
   * False if left out, unlike `showValueAsRate` in `CurrencyListItem`, which is true by default.
   */
  valueShown?: boolean;
}

/** A currency in a list of the wide layout, with a chart of its price over the last month. */
export const MdCurrencyListItem = observer(function MdCurrencyListItem({
  data,
  onPress,
  testID,
  valueShown = false,
}: Props) {
  const { cryptoCurrency, valueCurrency, disabled } = data;
  // The getters are optional, and are called on `data` so that they keep their `this`. An empty
  // array still counts as chart data: the rate is then shown beside a chart without points.
  const chartData = data.getChartData?.();
  return (
    <Underlined>
      <Row Icon={ArrowRightSvg} disabled={disabled} testID={testID} onPress={onPress}>
        <CurrencyRow>
          <CurrencyCircleLogo code={cryptoCurrency.code} size={40} />
          <CurrencyTexts>
            <CurrencyName numberOfLines={1}>{cryptoCurrency.name}</CurrencyName>
            {valueShown && (
              <CurrencyValue numberOfLines={1}>
                {formatCryptoValue(data.value, cryptoCurrency.fractionDigits)} {valueCurrency.code}
              </CurrencyValue>
            )}
          </CurrencyTexts>
          {chartData && <Price data={data} chartData={chartData} />}
        </CurrencyRow>
      </Row>
    </Underlined>
  );
});

/**
 * Returns a fragment, so the chart and the figures are direct children of the flex row and the
 * growing texts push them to the right. As a separate observer, it can render again for a new rate
 * or change without rendering the rest of the row.
 */
const Price = observer(function Price({
  data,
  chartData,
}: {
  data: CurrencySelectionListItemData;
  chartData: readonly ChartPoint[];
}) {
  const rate = data.getRate?.();
  // `PriceDiff` turns this fraction into an amount by means of the first chart point: if that is
  // 200 and the fraction is -0.1, the text is "+20.00 (+10.00%)". Without any points, the first
  // price counts as 0.
  const diff = data.getDiff?.();
  return (
    <>
      <Chart>
        <LineChart data={chartData} width={100} height={24} />
      </Chart>
      <Figures>
        {rate !== undefined && (
          <Rate>
            {keepMeaningfulDigitsInFiat(rate)} {data.getFiatCurrency?.()?.code}
          </Rate>
        )}
        {diff !== undefined && <PriceDiff firstPrice={String(chartData[0]?.value ?? 0)} diff={diff} />}
      </Figures>
    </>
  );
});

const Underlined = variance(View)(({ palette }) => ({
  root: { borderBottomWidth: 1, borderBottomColor: palette.uiSecondary },
}));

const Row = variance(TouchableListItem)(() => ({ root: { paddingLeft: 15, paddingRight: 25 } }));

/**
 * The minimum window width for the chart. Narrower windows and enlarged texts need the space for the name and the
 * amount.
 */
const CHART_BREAKPOINT = 1024;

/**
 * Hidden by style only, so `LineChart` is rendered in narrow windows too. The entry for
 * `XL_BREAKPOINT` changes just the margin and doesn't make the chart visible.
 */
const Chart = variance(View)(({ mediaQuery }) => ({
  root: {
    display: "none",
    marginHorizontal: 10,
    ...mediaQuery<ViewStyle>({
      [scaleHeightWithFont(CHART_BREAKPOINT)]: { display: "flex" },
      [XL_BREAKPOINT]: { marginRight: 20 },
    }),
  },
}));

/**
 * The minimum width keeps the charts of different rows in line while the figures are short. From
 * `XL_BREAKPOINT`, the width is fixed.
 */
const Figures = variance(View)(({ mediaQuery }) => ({
  root: {
    minWidth: 105,
    gap: 5,
    alignItems: "flex-end",
    ...mediaQuery<ViewStyle>({ [XL_BREAKPOINT]: { width: 140, marginRight: 18 } }),
  },
}));

const Rate = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("600"),
    marginTop: 2,
    textAlign: "right",
    fontVariant: ["tabular-nums"],
    color: palette.textMain,
  },
}));
