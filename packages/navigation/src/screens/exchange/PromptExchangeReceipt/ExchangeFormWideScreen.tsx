/*
 * Lays out the same form as the phone screen in two rows, each with an amount field and the price
 * graph of its currency, and puts a swap bar between them. The form object supplies the state and
 * the handlers, and the graphs take their data from the price collection in that state. While
 * something is still loading, placeholders keep its space: a skeleton for the rate, and an empty
 * block where the swap bar would be.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { BaseSkeleton, CommonRefreshControl, PageCard, PageFooter, PageTitle } from "ui";
import { ArrowUpDownSvg } from "ui/icons";
import { ExchangeAltSvg } from "ui/images";
import { CurrencyGraph } from "./CurrencyGraph";
import { ExchangeErrorText } from "./ExchangeErrorText";
import { ValueKind } from "./ExchangeFormBindingState";
import { ExchangeInput } from "./ExchangeInput";
import { ExchangeRateText } from "./ExchangeRateText";
import { ExchangeSubmit } from "./ExchangeSubmit";
import type { ExchangeForm } from "./usePromptExchangeReceiptContainer";

/** The exchange form in the wide layout, with the prices of both currencies. */
export const ExchangeFormWideScreen = observer(function ExchangeFormWideScreen({
  form,
}: {
  form: ExchangeForm;
}) {
  const strings = useStrings();
  const { palette } = useTheme();
  const { state, onCurrenciesSwap } = form;
  // Either lookup can come back empty, for instance while the currency is still undefined.
  const prices = [state.prices.get(state.walletFrom?.currency), state.prices.get(state.currencyTo)];
  // Both graphs get their price together or not at all. If only the source price is there, the
  // list becomes empty and both values are undefined, so one graph never gets data while the other
  // has none.
  const [priceFrom, priceTo] = prices.every(Boolean) ? prices : [];
  return (
    <PageCard
      keyboardAvoiding
      refreshControl={
        <CommonRefreshControl getIsRefreshing={state.getIsRefreshing} onRefresh={state.manualRefresh} />
      }
    >
      <PageTitle Icon={ExchangeAltSvg} title={strings["screenTitle.change"]}>
        {state.exchangeRate === undefined ? (
          <BaseSkeleton width={100} height={15} />
        ) : (
          <ExchangeRateText state={state} />
        )}
      </PageTitle>
      <Row>
        <Field>
          <ExchangeInput form={form} kind={ValueKind.From} direction="from" label="" />
        </Field>
        <CurrencyGraph price={priceFrom} />
      </Row>
      {state.isSwapCurrenciesEnabled ? (
        <Swap testID="exchange_swap_btn" onPress={onCurrenciesSwap}>
          <ArrowUpDownSvg width={16} height={16} color={palette.info} />
          <SwapText>{strings["exchangeCrypto.swap"]}</SwapText>
        </Swap>
      ) : (
        <NoSwap />
      )}
      <Row>
        <Field>
          <ExchangeInput
            form={form}
            kind={ValueKind.To}
            direction="to"
            label={strings["exchangeCrypto.to.label"]}
          />
        </Field>
        <CurrencyGraph price={priceTo} />
      </Row>
      <PageFooter>
        <ExchangeErrorText state={state} />
        <ExchangeSubmit form={form} />
      </PageFooter>
    </PageCard>
  );
});

/**
 * Shared by the swap bar and its empty substitute, so that the second row stays in place when
 * swapping becomes possible or impossible.
 */
const SWAP_HEIGHT = 45;

const Row = variance(View)(() => ({
  root: { flexDirection: "row", gap: 30 },
}));

/**
 * Takes two shares of the free width in the row, next to the graph.
 */
const Field = variance(View)(() => ({ root: { flex: 2 } }));

const Swap = variance(TouchableOpacity)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    height: SWAP_HEIGHT,
    // Let the bar reach both edges of the card.
    marginHorizontal: -30,
    backgroundColor: palette.additional3,
  },
}));

const SwapText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, color: palette.info },
}));

/**
 * Stands in for the swap bar while swapping is disabled. Without it, the second row would jump up
 * by 45.
 */
const NoSwap = variance(View)(() => ({ root: { height: SWAP_HEIGHT } }));
