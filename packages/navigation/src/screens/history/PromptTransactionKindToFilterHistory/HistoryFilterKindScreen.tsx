/*
 * Shows the kinds of transaction by which the history can be limited and reports the pressed one.
 * One table supplies the kinds, their order and their test IDs for both layouts. Each entry gets
 * the same icon and title, which are then wrapped in a list row on the phone or in a bordered card
 * in wide windows. Only the wide layout has a back button of its own, so onBack isn't called from
 * the phone layout.
 */
import { variance } from "common/views";
import { TransactionFilterKind, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import {
  CurrencySelectionViewContainer,
  EXTRA_BOTTOM_OFFSET,
  SafeAreaInset,
  SafeAreaScrollView,
  TransactionFilterIcon,
  transactionKindLabels,
  useIsDimensions,
  WideBackButton,
} from "ui";
import {
  HistoryItemColumn,
  HistoryItemContainer,
  HistoryItemTitle,
  HistoryListTitle,
} from "../historyFilterOptionViews";

interface Props {
  onSelect: (kind: TransactionFilterKind) => void;
  onBack: () => void;
}

/**
 * The order here is the order on the screen. The test IDs don't follow the names of the enum:
 * Incoming has the ID for deposits, while To has the one for incoming transactions.
 */
const KINDS: readonly (readonly [kind: TransactionFilterKind, testID: string])[] = [
  [TransactionFilterKind.All, "filter_trans_all"],
  [TransactionFilterKind.Incoming, "filter_trans_deposit"],
  [TransactionFilterKind.Withdraw, "filter_trans_withdrawal"],
  [TransactionFilterKind.To, "filter_trans_incoming"],
  [TransactionFilterKind.From, "filter_trans_outgoing"],
  [TransactionFilterKind.Exchange, "filter_trans_exchanged"],
  [TransactionFilterKind.Rollback, "filter_trans_rollback"],
];

/** Lets the user choose a kind of transaction, from a list on the phone or from cards in wide windows. */
export const HistoryFilterKindScreen = observer(function HistoryFilterKindScreen({
  onSelect,
  onBack,
}: Props) {
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  const title = strings["historyOperationFilterScreen.title"];
  const rows = KINDS.map(([kind, testID]) => {
    const content = (
      <>
        <TransactionFilterIcon kind={kind} size={40} />
        <HistoryItemColumn isRight>
          <HistoryItemTitle isRight>{strings[transactionKindLabels[kind]]}</HistoryItemTitle>
        </HistoryItemColumn>
      </>
    );
    // The key sits on the outermost element of each branch, because that is the one React finds in
    // the array.
    return isWide ? (
      <Cell key={kind} isAlone={kind === TransactionFilterKind.All}>
        <Card testID={testID} onPress={() => onSelect(kind)}>
          {content}
        </Card>
      </Cell>
    ) : (
      <HistoryItemContainer key={kind} testID={testID} onPress={() => onSelect(kind)}>
        {content}
      </HistoryItemContainer>
    );
  });
  if (!isWide) {
    return (
      <>
        <HistoryListTitle>{title + strings.colon}</HistoryListTitle>
        <SafeAreaScrollView insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
          {rows}
        </SafeAreaScrollView>
      </>
    );
  }
  return (
    <CurrencySelectionViewContainer>
      <WideBackButton title={title} style={styles.back} onPress={onBack} />
      <SafeAreaScrollView insets={SafeAreaInset.NONE}>
        <Cells>{rows}</Cells>
      </SafeAreaScrollView>
    </CurrencySelectionViewContainer>
  );
});

/**
 * The negative margin cancels the padding of the outer cells, so the cards line up with the edges
 * of the container. Neighbouring cards stay 7.5 + 7.5 = 15 apart.
 */
const Cells = variance(View)(() => ({ root: { flexDirection: "row", flexWrap: "wrap", margin: -7.5 } }));

/**
 * A cell that is alone takes 50% as width and 50% as margin, which fills its row. The other six
 * kinds then follow in three rows of two.
 */
const Cell = variance(View)(() => ({
  root: { width: "50%", padding: 7.5 },
  isAlone: { marginRight: "50%" },
}));

const Card = variance(HistoryItemContainer)(({ palette }) => ({
  root: { borderWidth: 1, borderColor: palette.uiSecondary, borderRadius: 8 },
}));

const styles = StyleSheet.create({
  back: { marginBottom: 20 },
});
