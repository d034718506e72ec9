/*
 * Stacks the two amount fields in one card, with a swap button between them and the rate, the
 * error and the submit button below. Everything comes from one form object: its observable state
 * goes down to the children, and its handlers bring the presses back. Because the component
 * observes the state, the swap button comes and goes as swapping becomes possible.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { CommonRefreshControl, PageCard, PageFooter } from "ui";
import { ArrowUpDownSvg } from "ui/icons";
import { ExchangeErrorText } from "./ExchangeErrorText";
import { ValueKind } from "./ExchangeFormBindingState";
import { ExchangeInput } from "./ExchangeInput";
import { ExchangeRateText } from "./ExchangeRateText";
import { ExchangeSubmit } from "./ExchangeSubmit";
import type { ExchangeForm } from "./usePromptExchangeReceiptContainer";

/** The exchange form on the phone. */
export const ExchangeFormScreen = observer(function ExchangeFormScreen({ form }: { form: ExchangeForm }) {
  const strings = useStrings();
  const { palette } = useTheme();
  // Methods such as state.manualRefresh are handed over detached from the state, so they have to
  // work without a receiver.
  const { state, onCurrenciesSwap } = form;
  return (
    <PageCard
      keyboardAvoiding
      style={{ gap: 0 }}
      refreshControl={
        <CommonRefreshControl getIsRefreshing={state.getIsRefreshing} onRefresh={state.manualRefresh} />
      }
    >
      <ExchangeInput form={form} kind={ValueKind.From} />
      <SwapLine>
        {state.isSwapCurrenciesEnabled && (
          <Swap testID="exchange_swap_btn" hitSlop={10} onPress={onCurrenciesSwap}>
            <ArrowUpDownSvg width={16} height={16} color={palette.info} />
            <SwapText>{strings["exchangeCrypto.swap"]}</SwapText>
          </Swap>
        )}
      </SwapLine>
      <ExchangeInput form={form} kind={ValueKind.To} label={strings["exchangeCrypto.to.label"]} />
      <Rate>
        <ExchangeRateText state={state} />
      </Rate>
      <PageFooter>
        <ExchangeErrorText state={state} />
        <ExchangeSubmit form={form} />
      </PageFooter>
    </PageCard>
  );
});

/** Overlaps the next field, so that the swap button is on the same line as the label of that field. */
const SwapLine = variance(View)(() => ({
  root: { alignItems: "flex-end", minHeight: 20, zIndex: 1, marginTop: 10, marginBottom: -20 },
}));

const Swap = variance(TouchableOpacity)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 6 },
}));

/**
 * The line height equals the minimum height of SwapLine, so the button adds no height: 10 + 20 -
 * 20 leaves a net gap of 10 with or without it.
 */
const SwapText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), fontSize: 14, lineHeight: 20, color: palette.info },
}));

/**
 * The minimum height equals the line height of the rate text, so the footer doesn't move when the
 * rate appears.
 */
const Rate = variance(View)(() => ({ root: { minHeight: 18, marginVertical: 15 } }));
