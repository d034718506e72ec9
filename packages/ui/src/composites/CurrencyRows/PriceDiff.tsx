/*
 * Turns a first price and a relative loss into one coloured text. `describeChange` does the
 * calculation and formatting, and the component only picks the colour and passes the size props on
 * to the styles.
 */
import BigNumber from "bignumber.js";
import { formatFiatValue, keepMeaningfulDigitsInFiat } from "common";
import { useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { MoneyText } from "../../controls";

interface Props {
  firstPrice: string;
  /** How far the price has fallen, as a fraction of `firstPrice`. Negative if the price has risen. */
  diff: string | number;
  large?: boolean;
  medium?: boolean;
  bold?: boolean;
  offsetTop?: boolean;
}

/** Shows the change of a price or a balance, such as "+20.00 (+10.00%)". */
export const PriceDiff = observer(function PriceDiff({ firstPrice, diff, ...size }: Props) {
  const { palette } = useTheme();
  const { text, isRise, isLevel } = describeChange(firstPrice, diff);
  // A level change is checked first, because `isRise` is also false for a change of zero, which
  // would otherwise get the colour for errors.
  const color = isLevel ? palette.textMain : isRise ? palette.success : palette.error;
  return (
    <Change style={{ color }} {...size}>
      {text}
    </Change>
  );
});

/**
 * The sign of `diff` gives the direction, and both figures are formatted from absolute values.
 * With "40" and "0.025", the loss is 1, which gives "-1.00 (-2.50%)".
 */
function describeChange(firstPrice: string, diff: string | number) {
  const fall = new BigNumber(diff);
  const amount = keepMeaningfulDigitsInFiat(fall.times(firstPrice).abs());
  const percentage = formatFiatValue(fall.times(100).abs());
  const isRise = fall.lt(0);
  // Tests the formatted figure, so a change that is rounded to zero gets "~" instead of a
  // direction.
  const getSign = (figure: string) => (Number(figure) === 0 ? "~" : isRise ? "+" : "-");
  // The percentage has no sign if its text equals the amount, as in "+10.00 (10.00%)".
  const percentageSign = amount === percentage ? "" : getSign(percentage);
  return {
    text: `${getSign(amount)}${amount} (${percentageSign}${percentage}%)`,
    isRise,
    isLevel: Number(amount) === 0 && Number(percentage) === 0,
  };
}

/**
 * `bold` sets no font size, so it keeps the 11 of the root style unless combined with `medium` or
 * `large`.
 */
const Change = variance(MoneyText)(({ fontByWeight }) => ({
  root: { ...fontByWeight(), fontSize: 11, fontVariant: ["tabular-nums"] },
  medium: { ...fontByWeight("500"), fontSize: 12, lineHeight: 15 },
  large: { ...fontByWeight("500"), fontSize: 16, lineHeight: 19 },
  bold: { ...fontByWeight("500"), lineHeight: 15 },
  offsetTop: { marginTop: 5 },
}));
