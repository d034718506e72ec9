/*
 * Draws the currency selection from the props that the container hook returns, and keeps no state
 * of its own. A user who still has to choose between buying and receiving gets two options, and
 * otherwise the tabs and the lists appear. The active tab and the search together yield one list
 * state, which decides between skeleton, sections and the message for a search without results.
 * Presses go back to the hook's handlers, which prepare the address and navigate.
 */
import type { CurrencySelectionItem, TextKey } from "core";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import { type RefreshControlProps, StyleSheet } from "react-native";
import {
  CommonRefreshControl,
  CurrenciesListState,
  CurrencySectionSelectionList,
  CurrencySelectionHeader,
  CurrencySelectionList,
  CurrencySelectionViewContainer,
  CurrencySkeletonList,
  FilteredToEmptyCurrencySelectionList,
  FilteredToEmptyCurrencySelectionTopMessage,
  getCurrenciesListState,
  TabRow,
  TutorialView,
  useIsDimensions,
  useSetTutorialStep,
} from "ui";
import { CoinToCoinDarkSvg, CoinToCoinLightSvg } from "ui/images";
import { BuyOrReceiveOptions } from "../../../parts";
import {
  SelectionForReceiveTabKey,
  type usePromptCryptoToReceiveContainer,
} from "./usePromptCryptoToReceiveContainer";

/**
 * Derived from the hook, so a key that is renamed or removed there fails to compile here.
 */
type Props = ReturnType<typeof usePromptCryptoToReceiveContainer>;

const TABS: { key: SelectionForReceiveTabKey; label: TextKey; testID?: string }[] = [
  { key: SelectionForReceiveTabKey.ReceiveCrypto, label: "bannerReceive.button" },
  { key: SelectionForReceiveTabKey.BuyCrypto, label: "buyButton" },
];

/** Lets the user choose which currency to receive or buy. */
export const SelectionForReceiveScreen = observer(function SelectionForReceiveScreen(props: Props) {
  const strings = useStrings();
  const { isChoiceDue, onBack, onSearchChange } = props;
  // The choice gives way to the lists once either option has set `isNotEmptyScreen` in the route,
  // or once the user has a wallet.
  return isChoiceDue ? (
    <CurrencySelectionViewContainer isBrown>
      <CurrencySelectionHeader
        title={strings["screenTitle.receive"]}
        hideSearch
        onBackPress={onBack}
        onSearchChange={onSearchChange}
      />
      <BuyOrReceiveOptions
        title="selectionForReceive.empty.text"
        message="selectionForReceive.empty.description"
        onBuyCryptoPress={props.goToBuy}
        onReceivePress={props.onReceivePress}
      />
    </CurrencySelectionViewContainer>
  ) : (
    <Currencies {...props} />
  );
});

const Currencies = observer(function Currencies(props: Props) {
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  const { activeTab, userCurrencies, availableToReceiveCurrencies, availableToBuyCurrencies } = props;
  const isBuying = activeTab === SelectionForReceiveTabKey.BuyCrypto;
  useSetTutorialStep("buy-tutorial-step-2", isBuying);

  // The second list leaves out the codes in the first, so this can be rendered as one list without
  // repeating a currency.
  const all = join(userCurrencies.shown, availableToReceiveCurrencies.shown);
  // The first argument ignores the search and the second respects it, which is how an empty offer
  // differs from a search without results. On the buy tab the first argument may hold a currency
  // twice, as buyable and as owned. That does no harm, because it only serves to work out the
  // state and is not rendered.
  const state = isBuying
    ? getCurrenciesListState(
        join(availableToBuyCurrencies.shown, userCurrencies.shown),
        availableToBuyCurrencies.filtered,
      )
    : getCurrenciesListState(all, join(userCurrencies.filtered, availableToReceiveCurrencies.filtered));
  const refreshControl = (
    <CommonRefreshControl getIsRefreshing={props.getIsRefreshing} onRefresh={props.onRefresh} />
  );
  // Built once and placed by width: in the header on wide screens, below it on narrow ones, where
  // it also needs its own margins.
  const tabs = (
    <TabRow
      items={TABS}
      active={({ key }) => key === activeTab}
      idKey={({ key }) => key}
      textKey={({ label }) => label}
      onPress={({ key }) => props.onTabPress(key)}
      style={!isWide && styles.tabs}
    />
  );
  // On narrow screens the tabs are left out while the list loads and when the search finds
  // nothing. In the wide header they stay in every state. In the empty state nothing is drawn
  // below the header and the tabs.
  return (
    <CurrencySelectionViewContainer>
      <CurrencySelectionHeader
        search={props.search}
        onSearchChange={props.onSearchChange}
        onBackPress={props.onBack}
        Tab={isWide ? tabs : undefined}
      />
      {!isWide && [CurrenciesListState.Normal, CurrenciesListState.Empty].includes(state) && tabs}
      {state === CurrenciesListState.Loading && (
        <CurrencySkeletonList itemCount={4} refreshControl={refreshControl} />
      )}
      {state === CurrenciesListState.FilteredToEmpty && (
        <NothingFound {...props} all={all ?? []} refreshControl={refreshControl} />
      )}
      {state === CurrenciesListState.Normal && !isBuying && (
        <CurrencySectionSelectionList
          sections={[
            { id: 0, title: strings["deposit.receive.yourCoins"], data: userCurrencies.filtered ?? [] },
            {
              id: 1,
              title: strings["currencySelection.useCoins"],
              data: availableToReceiveCurrencies.filtered ?? [],
            },
          ]}
          extra={props.extra}
          onCurrencyPress={props.onCurrencyPress}
        />
      )}
      {state === CurrenciesListState.Normal && isBuying && (
        <TutorialView
          name="buy-tutorial-step-2"
          testID="buy-tutorial-step-2-btn"
          paddingHorizontal={0}
          paddingVertical={0}
          semiTransparent
          grow
        >
          <CurrencySectionSelectionList
            sections={[
              {
                id: 0,
                title: strings["deposit.buy.availablePurchase"],
                data: availableToBuyCurrencies.filtered ?? [],
              },
            ]}
            extra={props.extra}
            onCurrencyPress={props.handleCurrencyBuy}
          />
        </TutorialView>
      )}
    </CurrencySelectionViewContainer>
  );
});

/**
 * Shown if the search finds nothing. Lists all currencies below a message. If the search matches a currency that can be
 * received but not bought, the message says so.
 */
const NothingFound = observer(function NothingFound({
  all,
  activeTab,
  userCurrencies,
  availableToReceiveCurrencies,
  refreshControl,
  onCurrencyPress,
  extra,
}: Props & { all: CurrencySelectionItem[]; refreshControl: ReactElement<RefreshControlProps> }) {
  const strings = useStrings();
  const { isDark } = useRoot().appearance;
  // This component only renders when the active tab has no match. On the buy tab, a match in
  // either of the other lists therefore means a currency that exists but can't be bought. For
  // example, with 0 buyable matches and 1 owned match this is true. On the receive tab it is
  // false.
  const canOnlyBeReceived =
    activeTab === SelectionForReceiveTabKey.BuyCrypto &&
    [userCurrencies, availableToReceiveCurrencies].some(({ filtered }) => Boolean(filtered?.length));
  if (!canOnlyBeReceived) {
    return (
      <FilteredToEmptyCurrencySelectionList
        allCurrencies={all}
        refreshControl={refreshControl}
        extra={extra}
        onCurrencyPress={onCurrencyPress}
      />
    );
  }
  const Picture = isDark ? CoinToCoinDarkSvg : CoinToCoinLightSvg;
  // The list holds all currencies, not just the matches. A press uses `onCurrencyPress`, so it
  // leads to receiving even when the buy tab is active.
  return (
    <CurrencySelectionList
      currencies={all}
      refreshControl={refreshControl}
      extra={extra}
      onCurrencyPress={onCurrencyPress}
      ListHeader={
        <FilteredToEmptyCurrencySelectionTopMessage
          TopView={<Picture width={107} height={97} style={styles.picture} />}
          title={strings["deposit.buy.coinNotAvailable.title"]}
          description={strings["deposit.buy.coinNotAvailable.description"]}
        />
      }
    />
  );
});

/** Returns `undefined` while one of the lists is loading. */
function join<Item>(a: readonly Item[] | undefined, b: readonly Item[] | undefined): Item[] | undefined {
  // An empty array is truthy, so `join([], [x])` gives `[x]`, whereas `join(undefined, [x])` gives
  // `undefined`. Callers rely on this to tell an empty list from one that is still loading.
  return a && b && [...a, ...b];
}

const styles = StyleSheet.create({
  tabs: { marginHorizontal: 15, marginTop: 15 },
  picture: { marginVertical: 15 },
});
