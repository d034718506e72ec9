/*
 * Lays out the price, the graph, the details and the actions of one wallet. Everything shown comes
 * from the state that is passed in, and each press goes back through a callback, so the component
 * itself neither loads nor navigates. The measured width of the graph's container is the only
 * value it holds itself.
 */
import type { RateHistoryPeriod } from "api";
import { useSize } from "common/views";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { PageCard, useIsDimensions, useIsExchangeAllowed, WalletActionKind } from "ui";
import { CurrencyListContainer, CurrencyListItem } from "../../../parts";
import type { CurrencyBindingStateService } from "./CurrencyBindingStateService";
import { CurrencyGraph } from "./CurrencyGraph";
import { Header, PriceHeader } from "./Header";
import { WalletInfo } from "./WalletInfo";

interface Props {
  state: CurrencyBindingStateService;
  onCopy: () => void;
  onGraphPeriodChange: (period: RateHistoryPeriod) => void;
  actions: Record<"buy" | "receive" | "send" | "exchange" | "history", () => void>;
}

/** The screen of a single wallet, for both layouts. */
export const CurrencyScreen = observer(function CurrencyScreen({
  state,
  onCopy,
  onGraphPeriodChange,
  actions,
}: Props) {
  // Decides where onCopy goes: to the header in the wide layout, or to the details below the graph
  // in the narrow one.
  const isWide = useIsDimensions("lg");
  // The graph is drawn in absolute units and needs a measured width. CurrencyGraph draws no curve
  // while the width is 0.
  const [{ width }, onLayout] = useSize();
  return (
    <PageCard style={!isWide && styles.column}>
      {isWide ? <Header state={state} onCopy={onCopy} /> : <PriceHeader state={state} />}
      <View onLayout={onLayout} style={!isWide && styles.graph}>
        <CurrencyGraph state={state} width={width} onPeriodChange={onGraphPeriodChange} />
      </View>
      {!isWide && <WalletInfo state={state} onCopy={onCopy} />}
      <CurrencyActionList state={state} actions={actions} />
    </PageCard>
  );
});

const CurrencyActionList = observer(function CurrencyActionList({
  state,
  actions,
}: Pick<Props, "state" | "actions">) {
  const { isExchangeAllowed } = useIsExchangeAllowed();
  const name = state.cryptoCurrency?.name;
  // A row can be off in two ways. Without onPress it is left out, as the exchange is when it isn't
  // allowed at all. With isEnabled false it stays visible but disabled, for example when there is
  // nothing to exchange.
  const rows = [
    { type: WalletActionKind.Buy, onPress: actions.buy, isEnabled: state.buyEnabled, currencyName: name },
    {
      type: WalletActionKind.Receive,
      onPress: actions.receive,
      isEnabled: state.receiveEnabled,
      currencyName: name,
    },
    { type: WalletActionKind.Send, onPress: actions.send, isEnabled: state.sendEnabled, currencyName: name },
    {
      type: WalletActionKind.Exchange,
      onPress: isExchangeAllowed ? actions.exchange : undefined,
      isEnabled: state.exchangeEnabled,
      currencyName: name,
    },
    { type: WalletActionKind.History, onPress: actions.history, isEnabled: true },
  ];
  return (
    <CurrencyListContainer>
      {rows.map(
        ({ type, onPress, isEnabled, currencyName }) =>
          onPress && (
            <CurrencyListItem
              key={type}
              type={type}
              currencyName={currencyName}
              disabled={!isEnabled}
              onPress={onPress}
            />
          ),
      )}
    </CurrencyListContainer>
  );
});

/**
 * The narrow layout removes the card's side padding so that the rows can reach its edges. The
 * graph then needs a margin of its own.
 */
const styles = StyleSheet.create({
  column: { gap: 0, paddingTop: 20, paddingHorizontal: 0, paddingBottom: 0 },
  graph: { marginHorizontal: 15 },
});
