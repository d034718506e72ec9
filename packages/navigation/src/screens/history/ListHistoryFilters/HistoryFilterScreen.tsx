/*
 * Lays out the wallet, operation and period filters above a footer with the buttons to apply them
 * and to order a statement. The screen keeps no selection of its own: `filter` comes from the
 * caller, and each press goes back through a callback. In wide windows it adds a title bar with a
 * second way out, and puts the filters and the buttons side by side.
 */
import { LG_BREAKPOINT } from "common";
import { TouchableOpacity, useTheme, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { Button, ButtonColor, ButtonVariant, Heading, PageCard, PageFooter, useIsDimensions } from "ui";
import { CheckSvg, CrossSvg, FilterSvg } from "ui/icons";
import type { AllFiltersUsed, HistoryFilter } from "../historyFilter";
import { StatementButton, StatementErrorMessage } from "../StatementButton";
import { HistoryCalendarItem, HistoryCurrencyItem, HistoryOperationItem } from "./historyFilterItems";

interface Props {
  filter: HistoryFilter;
  goToCurrencyList: () => void;
  goToOperationList: () => void;
  goToDateSelection: () => void;
  onAccept: () => void;
  /**
   * Called only from the title bar, so the phone layout never uses it.
   */
  onReset: () => void;
  onTransactionReport: () => void;
}

/** The filters of the history, and a button that requests a statement of the selected transactions. */
export const HistoryFilterScreen = observer(function HistoryFilterScreen({
  filter,
  goToCurrencyList,
  goToOperationList,
  goToDateSelection,
  onAccept,
  onReset,
  onTransactionReport,
}: Props) {
  const strings = useStrings();
  const { walletStore } = useRoot();
  const isWide = useIsDimensions("lg");
  // This is `false` in the phone layout, where the buttons are stacked and need no limit on their
  // width.
  const buttonStyle = isWide && styles.wideButton;
  return (
    <PageCard style={!isWide && styles.edgeToEdge}>
      {isWide && <Header filter={filter} onAccept={onAccept} onReset={onReset} />}
      <Items>
        <HistoryCurrencyItem filter={filter} onPress={goToCurrencyList} />
        <HistoryOperationItem filter={filter} onPress={goToOperationList} />
        <HistoryCalendarItem filter={filter} onPress={goToDateSelection} />
      </Items>
      <PageFooter style={!isWide && styles.end}>
        <StatementErrorMessage />
        <Buttons>
          <Button
            testID="filter_trans_apply_btn"
            title={strings["historyFilterScreen.submit"]}
            Icon={CheckSvg}
            variant={ButtonVariant.Highlighted}
            color={ButtonColor.Secondary}
            style={buttonStyle}
            onPress={onAccept}
          />
          <StatementButton
            testID="filter_trans_create_state_btn"
            variant={ButtonVariant.PrimaryLight}
            // If no wallet is selected, the statement covers all wallets, so these must have been loaded.
            disabled={!filter.walletId && walletStore.getWallets() === undefined}
            style={buttonStyle}
            onPress={onTransactionReport}
          />
        </Buttons>
      </PageFooter>
    </PageCard>
  );
});

/**
 * The title bar in wide windows. Its button returns to the history. If any filter except the end date is set, the
 * button also resets all filters.
 */
const Header = observer(function Header({
  filter: { from, to: _, transactionFilterKind, walletId, ...others },
  onAccept,
  onReset,
}: Pick<Props, "filter" | "onAccept" | "onReset">) {
  // This has no effect at run time. A new field of `HistoryFilter` would end up in `others`, where
  // the type check draws attention to it. That is also why `to` is taken out under the name `_`,
  // although it isn't used.
  others satisfies AllFiltersUsed;
  const strings = useStrings();
  const { palette } = useTheme();
  // The history fills in an end date when it opens the filters, so `to` doesn't show that the user
  // has chosen anything. With only `to` set, this is `false` and the button accepts. With a
  // `walletId` as well, it is `true` and the button resets. `from` is compared with `undefined`,
  // so a timestamp of 0 counts as chosen.
  const isChosen = from !== undefined || Boolean(transactionFilterKind || walletId);
  // The icon, the label and the action of the button all depend on `isChosen`. Change them
  // together, or the button will announce something other than what it does.
  const Icon = isChosen ? CrossSvg : CheckSvg;
  return (
    <Bar>
      <FilterSvg color={palette.primary} />
      <Title>{strings["screenTitle.filters"]}</Title>
      <TouchableOpacity
        accessibilityLabel={strings[isChosen ? "historyFilterScreen.reset" : "historyFilterScreen.submit"]}
        hitSlop={10}
        onPress={isChosen ? onReset : onAccept}
      >
        <Icon color={palette.uiAdditional1} />
      </TouchableOpacity>
    </Bar>
  );
});

const Bar = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 10 },
}));

/**
 * `flex: 1` takes up the free space, which moves the button to the right end of the bar.
 */
const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flex: 1, fontSize: 18, color: palette.textMain },
}));

/**
 * Each item has a padding of 7.5 in wide windows, which makes a gap of 7.5 + 7.5 = 15 between
 * neighbours. The negative margin cancels the padding along the outer edges, so the items line up
 * with the rest of the card.
 */
const Items = variance(View)(({ mediaQuery }) => ({
  root: mediaQuery<ViewStyle>({
    [LG_BREAKPOINT]: { flexDirection: "row", flexWrap: "wrap", margin: -7.5 },
  }),
}));

const Buttons = variance(View)(({ mediaQuery }) => ({
  root: {
    gap: 15,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flexDirection: "row", flexWrap: "wrap" } }),
  },
}));

/**
 * Without the card's padding, the lines of the filter rows reach the edges in the phone layout.
 * The footer then needs `end` to keep its own distance.
 */
const styles = StyleSheet.create({
  edgeToEdge: { padding: 0 },
  end: { paddingHorizontal: 15 },
  wideButton: { flexGrow: 1, maxWidth: 345 },
});
