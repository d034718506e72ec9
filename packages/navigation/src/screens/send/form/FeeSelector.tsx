/*
 * Displays the current fee and, if there are at least two different ones, the slider and the
 * recommended fee. Everything comes from the withdrawal's state, and both the slider and the link
 * write to it with `setFee`, so the new fee returns here through the observer. While sending is
 * free, both are disabled, because choosing a fee would end that.
 */
import { TouchableOpacity, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { BaseSkeleton, MoneyText } from "ui";
import { MinerFeeSlider } from "./MinerFeeSlider";
import type { PromptOutputAddressBindingState } from "./PromptOutputAddressBindingState";

/** Shows the network fee, and a slider if there are several to choose from. */
export const FeeSelector = observer(function FeeSelector({
  state,
}: {
  state: PromptOutputAddressBindingState;
}) {
  const strings = useStrings();
  // The defaults cover the time before the first estimate: `fees` is empty, which hides the
  // slider, and a missing `fee` shows the skeleton. When the amount changes later, the state falls
  // back to earlier estimates for the same network, so the old values stay visible. `setFee` is a
  // bound action and can be called without `state`.
  const { fee, fees = [], recommendedFee = "0", hasNoCommission, setFee } = state;
  const code = state.outputCurrency?.currency ?? "";
  return (
    <View>
      <Row>
        <Label>{strings["sendCrypto.minerFee.title"]}</Label>
        {fee === undefined ? <BaseSkeleton width={90} height={17} /> : <Value>{`${fee} ${code}`}</Value>}
      </Row>
      {fees.length > 1 && (
        <Slider>
          <MinerFeeSlider fees={fees} fee={fee} onSliderValueChange={setFee} disabled={hasNoCommission} />
          <Recommended style={hasNoCommission && { opacity: 0.5 }}>
            <TouchableOpacity disabled={hasNoCommission} hitSlop={10} onPress={() => setFee(recommendedFee)}>
              <Link>{strings["sendCrypto.commission.recommended"]}</Link>
            </TouchableOpacity>
            <Value>{`${recommendedFee} ${code}`}</Value>
          </Recommended>
        </Slider>
      )}
    </View>
  );
});

const Row = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    columnGap: 10,
    padding: 15,
    backgroundColor: palette.uiPrimary,
  },
}));

const Slider = variance(View)(() => ({ root: { gap: 15, padding: 15 } }));

const Recommended = variance(View)(() => ({
  root: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", columnGap: 10 },
}));

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, lineHeight: 17, color: palette.textPrimary },
}));

const Link = variance(Label)(({ palette }) => ({ root: { color: palette.info } }));

const Value = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 14, lineHeight: 17, color: palette.textPrimary },
}));
