/*
 * Draws one currency's price block: a chart, the current rate and the change since the first point
 * of the history. Until `price` arrives, skeletons take the place of the chart and the figures.
 * The chart needs its width in numbers, so the box is measured on layout.
 */
import { keepMeaningfulDigitsInFiat, toLineChartDatum } from "common";
import { useSize, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { Text, View } from "react-native";
import { BaseSkeleton, LineChart, MoneyText, PriceDiff } from "ui";
import type { CurrencyPrices } from "./CurrencyPrices";

interface Props {
  /** `undefined` until the prices of both currencies have been loaded. */
  price: ReturnType<CurrencyPrices["get"]>;
}

/**
 * Shared by the chart, its wrapper and the skeleton, so the block doesn't jump when the price
 * arrives.
 */
const HEIGHT = 55;

/** Shows the current price of a currency, and how it has changed over the last month. */
export const CurrencyGraph = observer(function CurrencyGraph({ price }: Props) {
  const strings = useStrings();
  const [{ width }, onLayout] = useSize();
  const history = price?.history;
  // `CurrencyPrices.get` builds a new object on each call, so the memo depends on the history
  // array and not on `price`.
  const points = useMemo(() => history?.map(toLineChartDatum), [history]);
  // A failed history request gives an empty array: the rate still appears, but the difference is
  // left out because there is no first point.
  return (
    <Box onLayout={onLayout}>
      <Title>{strings["exchangeCrypto.price"]}</Title>
      {price ? (
        <>
          <View style={{ height: HEIGHT }}>
            <LineChart data={points} width={width} height={HEIGHT} withGradient />
          </View>
          <Info>
            <FiatValue>{`${keepMeaningfulDigitsInFiat(price.rate)} ${price.fiat}`}</FiatValue>
            {price.history[0] && (
              <PriceDiff firstPrice={price.history[0].rate} diff={price.diff || "0"} bold />
            )}
          </Info>
        </>
      ) : (
        <>
          <BaseSkeleton height={HEIGHT} />
          <Info>
            <BaseSkeleton width={70} height={15} />
            <BaseSkeleton width={70} height={15} />
          </Info>
        </>
      )}
    </Box>
  );
});

const Box = variance(View)(() => ({ root: { flex: 1, gap: 8 } }));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, lineHeight: 16, color: palette.textMain },
}));

/**
 * In a narrow column, the difference wraps below the rate.
 */
const Info = variance(View)(() => ({
  root: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", columnGap: 10 },
}));

const FiatValue = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 13, lineHeight: 17, color: palette.textMain },
}));
