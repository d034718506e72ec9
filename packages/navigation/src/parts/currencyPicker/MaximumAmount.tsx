/*
 * Shows a label and, opposite it, the largest amount that can be entered, all of it one pressable
 * row. While the amount is unknown, a skeleton takes its place and the row is disabled, so
 * `onPress` can rely on a maximum being there.
 */
import { formatCryptoValue } from "common";
import { TouchableOpacity, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import { BaseSkeleton, MoneyText } from "ui";

interface Props {
  label: string;
  /** `undefined` while the maximum is unknown. */
  amount?: string;
  decimals?: number;
  /**
   * Follows the amount after a space. Without a code, `trim` removes that space again: "0.5 "
   * becomes "0.5".
   */
  code?: string;
  testID?: string;
  /** Called when the user presses the maximum, to enter it into the field. */
  onPress: () => void;
}

/** Shows the maximum amount below an amount field. */
export const MaximumAmount = observer(function MaximumAmount({
  label,
  amount,
  decimals,
  code = "",
  testID,
  onPress,
}: Props) {
  // Compares with `undefined` because "0" is a known maximum, which is shown and can be pressed.
  return (
    <Row disabled={amount === undefined} onPress={onPress}>
      <Label>{label}</Label>
      {amount === undefined ? (
        <BaseSkeleton width={110} height={18} />
      ) : (
        <Amount testID={testID}>{`${formatCryptoValue(amount, decimals)} ${code}`.trim()}</Amount>
      )}
    </Row>
  );
});

const Row = variance(TouchableOpacity)(() => ({
  root: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    columnGap: 10,
    paddingVertical: 8,
  },
}));

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, lineHeight: 18, color: palette.info },
}));

const Amount = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 14, lineHeight: 18, color: palette.textMain },
}));
