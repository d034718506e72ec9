/*
 * A searchable list of currencies, with the current one in a section above the others. A state
 * object for the kind holds the filter and the two sections and saves the choice. Whether `onDone`
 * is set tells the two uses apart: with it the list is a screen of its own that closes after a
 * choice, without it the list is part of a card and stays. The titles, the spinner and the current
 * row's press handler depend on that.
 */
import { LG_BREAKPOINT } from "common";
import { createStylesHook, variance } from "common/views";
import { type Root, showError, type TextKey, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, Text, View, type ViewStyle } from "react-native";
import {
  CurrencyCircleLogo,
  EXTRA_BOTTOM_OFFSET,
  FiatCircleLogo,
  ItemTouchable,
  MoneyText,
  SafeAreaFlatList,
  SafeAreaInset,
  SearchHeader,
  SettingsGroupTitle,
  Spinner,
  useIsDimensions,
} from "ui";
import { FramedRow } from "ui/cards";
import { useCardState } from "../../../appNavigation";
import { useLoadWithRetryPrompt } from "../../../loading";
import { useOneTaskAtATime } from "../../../parts";
import {
  BaseCryptoSettingsBindingState,
  type BaseCurrencyItem,
  type BaseCurrencySettingsState,
  BaseFiatSettingsBindingState,
} from "./BaseCurrencySettingsState";

type Kind = "crypto" | "fiat";

/**
 * Holds the classes and not instances, because a state needs the root, which is available only
 * while rendering.
 */
const STATES: Record<Kind, new (root: Root) => BaseCurrencySettingsState> = {
  crypto: BaseCryptoSettingsBindingState,
  fiat: BaseFiatSettingsBindingState,
};

const SEARCH: Record<Kind, TextKey> = {
  crypto: "profileSettingsScreen.searchCryptoCurrencyPlaceholder",
  fiat: "profileSettingsScreen.searchFiatCurrencyPlaceholder",
};

/** The titles above the list. They differ between the card of the wide layout and the phone's two screens. */
const TITLES: Record<Kind | "card", { current: TextKey; others: TextKey }> = {
  card: { current: "updateBaseCryptScreen.selected", others: "updateBaseCryptScreen.available" },
  crypto: { current: "updateBaseCryptScreen.currentCrypt", others: "updateBaseCryptScreen.allCrypt" },
  fiat: { current: "selectFiatScreen.currentFiat", others: "selectFiatScreen.allFiat" },
};

/** Lets the user choose their base cryptocurrency or their base fiat currency, depending on `kind`. */
export const BaseCurrencyList = observer(function BaseCurrencyList({
  kind,
  onDone,
}: {
  kind: Kind;
  /** Called as soon as the user has chosen a currency. Only set if the list has its own screen. */
  onDone?: () => void;
}) {
  const root = useRoot();
  const strings = useStrings();
  const styles = useListStyles();
  // The key contains the kind, "base crypto" or "base fiat", so that the two lists of the card
  // don't get each other's filter or currencies.
  const state = useCardState(`base ${kind}`, () => new STATES[kind](root));
  // `refresh`, like `setFilter` below, is passed on as a bare function, so both must work without
  // being called on the state.
  useLoadWithRetryPrompt(state.loadFailureFlag, state.refresh);
  // The code chosen last. It isn't cleared after saving, so it means something only together with
  // `isSaving`.
  const [chosen, setChosen] = useState<string>();
  // The request starts before `onDone`, which may close the list. The rest still runs after that:
  // a failure is reported through the root and not in the list, so the user learns of it on
  // whatever screen they are by then.
  const [select, isSaving] = useOneTaskAtATime(async (code: string) => {
    setChosen(code);
    const saving = state.select(code);
    // Don't wait for the server before the list closes. The profile shows the new currency once it has been saved.
    onDone?.();
    const answer = await saving;
    if (!answer.success) {
      showError(root, answer.left);
    }
  });
  // `others` is missing until there is something to list, and then just the search field is shown.
  // An empty array is different: it counts as loaded, so the list appears with its text for no
  // results.
  const { current, others } = state;
  // On the phone the fiat list takes the titles under `fiat`; in the card both lists take those
  // under `card`.
  const titles = TITLES[onDone ? kind : "card"];
  // Pressing the current currency is possible only with `onDone`, where it serves as a way to
  // close the list. The spinner is for the card alone, as the phone's list closes at once. Test
  // IDs count from 1 within the other currencies, so the first one is "1-coin-item" or
  // "1-fiat-item" and the number belongs to the position, not to the currency.
  return (
    <>
      <SearchHeader
        placeholder={strings[SEARCH[kind]]}
        value={state.filter}
        onValueChange={state.setFilter}
        style={styles.search}
      />
      {others && (
        <SafeAreaFlatList
          insets={SafeAreaInset.BOTTOM}
          extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
          keyboardAvoiding
          contentContainerStyle={styles.list}
          data={others}
          keyExtractor={({ code }) => code}
          ListHeaderComponent={
            <>
              {/* Missing if the server no longer offers the current currency. The user can then choose another one. */}
              {current && (
                <>
                  <SettingsGroupTitle title={strings[titles.current]} />
                  <Row
                    kind={kind}
                    item={current}
                    isCurrent
                    isFirst
                    isLast
                    onPress={onDone && (() => select(current.code))}
                  />
                </>
              )}
              <SettingsGroupTitle title={strings[titles.others]} />
            </>
          }
          ListEmptyComponent={
            <FramedRow isFirst isLast>
              <Nothing>{strings["sectionList.empty"]}</Nothing>
            </FramedRow>
          }
          renderItem={({ item, index }) => (
            <Row
              kind={kind}
              item={item}
              testID={`${index + 1}-${kind === "crypto" ? "coin" : "fiat"}-item`}
              isFirst={index === 0}
              isLast={index === others.length - 1}
              isSaving={isSaving && !onDone && item.code === chosen}
              onPress={() => select(item.code)}
            />
          )}
        />
      )}
    </>
  );
});

/**
 * One currency with its logo, name and price. The remaining props, the test ID and the press
 * handler, go to the touchable. While the choice is being saved, a spinner takes the place of the
 * price. Fiat rows show the code on narrow windows and the name on wide ones, whereas
 * cryptocurrencies show their name on both.
 */
const Row = observer(function Row({
  kind,
  item: { code, name, price },
  isCurrent = false,
  isFirst,
  isLast,
  isSaving = false,
  ...others
}: {
  kind: Kind;
  item: BaseCurrencyItem;
  isCurrent?: boolean;
  isFirst: boolean;
  isLast: boolean;
  isSaving?: boolean;
  testID?: string;
  onPress?: () => void;
}) {
  const isWide = useIsDimensions("lg");
  const size = isWide ? 22 : 40;
  return (
    <Line isCurrent={isCurrent} isFirst={isFirst} isLast={isLast}>
      <ItemTouchable second {...others}>
        <Content>
          {kind === "crypto" ? (
            <CurrencyCircleLogo code={code} size={size} />
          ) : (
            <FiatCircleLogo code={code} size={size} active={isCurrent} />
          )}
          <Texts>
            <Name>{kind === "fiat" && !isWide ? code : name}</Name>
            {isSaving ? <Spinner size={18} /> : price && <Price>{price}</Price>}
          </Texts>
        </Content>
      </ItemTouchable>
    </Line>
  );
});

/**
 * The current currency is highlighted only from the breakpoint on. On the phone its place under
 * its own title sets it apart.
 */
const Line = variance(FramedRow)(({ palette, mediaQuery }) => ({
  root: {},
  isCurrent: mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { backgroundColor: palette.additional4 } }),
}));

const Content = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 12, width: "100%" },
}));

/**
 * May shrink, so that a long name gives way when it shares a line with the price.
 */
const Name = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 14, lineHeight: 18, color: palette.textPrimary },
}));

/**
 * Puts the price below the name on narrow windows, and at the far end of the same line from the
 * breakpoint on.
 */
const Texts = variance(View)(({ mediaQuery }) => ({
  root: {
    flexGrow: 1,
    flexShrink: 1,
    ...mediaQuery<ViewStyle>({
      0: { alignItems: "flex-start" },
      [LG_BREAKPOINT]: {
        flexDirection: "row",
        alignItems: "center",
        justifyContent: "space-between",
        gap: 12,
      },
    }),
  },
}));

const Price = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 13, color: palette.textAdditional2 },
}));

const Nothing = variance(Text)(({ palette }) => ({
  root: { padding: 20, textAlign: "center", color: palette.textAdditional2 },
}));

/**
 * The search field and the list share their side padding, so that their edges line up: 15 on
 * narrow windows and 20 from the breakpoint on.
 */
const useListStyles = createStylesHook(({ mediaQuery }) => {
  const sides = mediaQuery<ViewStyle>({
    0: { paddingHorizontal: 15 },
    [LG_BREAKPOINT]: { paddingHorizontal: 20 },
  });
  return StyleSheet.create({
    search: { ...sides, paddingBottom: 0, backgroundColor: "transparent" },
    list: sides,
  });
});
