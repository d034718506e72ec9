/*
 * Lists the current base currency and, below it, the others, which can be searched and pressed. A
 * state object for the given kind loads the items, filters them and saves the choice, and the
 * component only renders what it holds. A press goes through `select`, which saves the currency
 * and then either calls `onDone` or shows the error. The same list serves the card in the wide
 * profile and the two separate screens.
 */
import { variance } from "common/views";
import { showError, type TextKey, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useCallback, useState } from "react";
import { Text, View } from "react-native";
import {
  CurrencyCircleLogo,
  FiatCircleLogo,
  ItemTouchable,
  MoneyText,
  SearchHeader,
  SettingsGroupTitle,
  Spinner,
  useIsDimensions,
} from "ui";
import { useLoadWhenReady, useRetryAfterTimeout } from "../../../loading";
import { useOneAtATime, waitOutDoublePress } from "../../../parts";
import {
  BaseCryptoSettingsBindingState,
  type BaseCurrencyItem,
  BaseFiatSettingsBindingState,
} from "./BaseCurrencySettingsState";

interface Props {
  kind: "crypto" | "fiat";
  /**
   * Called after the choice has been saved, and not if saving fails. The card leaves it out, as it
   * has nothing to close.
   */
  onDone?: () => void;
}

/**
 * The two classes are interchangeable here: both are created with the root and offer the same
 * members to the list.
 */
const STATES = { crypto: BaseCryptoSettingsBindingState, fiat: BaseFiatSettingsBindingState };

const SEARCH: Record<Props["kind"], TextKey> = {
  crypto: "profileSettingsScreen.searchCryptoCurrencyPlaceholder",
  fiat: "profileSettingsScreen.searchFiatCurrencyPlaceholder",
};

/** Of the list in a card, and of those that have a screen of their own. */
const TITLES: Record<Props["kind"] | "card", { current: TextKey; others: TextKey }> = {
  card: { current: "updateBaseCryptScreen.selected", others: "updateBaseCryptScreen.available" },
  crypto: { current: "updateBaseCryptScreen.currentCrypt", others: "updateBaseCryptScreen.allCrypt" },
  fiat: { current: "selectFiatScreen.currentFiat", others: "selectFiatScreen.allFiat" },
};

/** Chooses one of the base currencies. */
export const BaseCurrencyList = observer(function BaseCurrencyList({ kind, onDone }: Props) {
  const root = useRoot();
  const strings = useStrings();
  // Created on the first render only. A later change of `kind` would not replace it, so a parent
  // that switches between kinds has to change the key as well.
  const [state] = useState(() => new STATES[kind](root));
  // `useCallback` keeps the function the same from one render to the next, so that a new render
  // alone doesn't look like a new thing to load.
  useLoadWhenReady(useCallback(() => void state.refresh(), [state]));
  // `refresh` is handed over without its object, as is `setFilter` below, so both must work when
  // they are called on their own.
  useRetryAfterTimeout(state, state.refresh);
  // Stays set after saving has ended, so it says which row shows the spinner only in combination
  // with `isSaving`.
  const [chosen, setChosen] = useState<string>();
  const [select, isSaving] = useOneAtATime(async (code: string) => {
    // Set before the request, so that the spinner appears in the pressed row while the answer is
    // awaited.
    setChosen(code);
    const answer = await state.select(code);
    if (answer.success) {
      onDone?.();
      // Keeps this action running for a moment after `onDone`, so that the second half of a double
      // press doesn't save again. After an error there is no such pause, and the user can try
      // again directly.
      await waitOutDoublePress();
    } else {
      showError(root, answer.left);
    }
  });
  // Until both are there, only the search field is shown. An empty `others` still counts as loaded
  // and leads to the text for an empty list.
  const { current, others } = state;
  // In a wide window the titles are those of the card for either kind; in a narrow one, fiat gets
  // `selectFiatScreen.currentFiat`.
  const titles = TITLES[useIsDimensions("lg") ? "card" : kind];
  return (
    <View>
      <SearchHeader
        placeholder={strings[SEARCH[kind]]}
        value={state.filter}
        onValueChange={state.setFilter}
        style={{ padding: 0, backgroundColor: "transparent" }}
      />
      {current && others && (
        <>
          <SettingsGroupTitle title={strings[titles.current]} />
          <Box>
            <Row kind={kind} item={current} isLast />
          </Box>
          <SettingsGroupTitle title={strings[titles.others]} />
          <Box>
            {others.length === 0 && <Nothing>{strings["sectionList.empty"]}</Nothing>}
            {others.map((item, index) => (
              <Row
                key={item.code}
                kind={kind}
                item={item}
                testID={`${index + 1}-${kind === "crypto" ? "coin" : "fiat"}-item`}
                isLast={index === others.length - 1}
                isSaving={isSaving && item.code === chosen}
                onPress={() => select(item.code)}
              />
            ))}
          </Box>
        </>
      )}
    </View>
  );
});

/**
 * One currency with its logo, name and price. If there is no price, a fiat currency shows its code
 * instead, and a cryptocurrency shows nothing there. The row of the current currency gets no
 * `onPress`, so it can't be chosen again.
 */
const Row = observer(function Row({
  kind,
  item: { code, name, price },
  isLast,
  isSaving = false,
  ...others
}: {
  kind: Props["kind"];
  item: BaseCurrencyItem;
  isLast: boolean;
  /**
   * Puts a spinner in the place of the price.
   */
  isSaving?: boolean;
  /**
   * Counts from 1 within the filtered list, so the first coin is `1-coin-item`, whichever currency
   * that is.
   */
  testID?: string;
  onPress?: () => void;
}) {
  return (
    <Line isLast={isLast}>
      <ItemTouchable second {...others}>
        <Content>
          {kind === "crypto" ? (
            <CurrencyCircleLogo code={code} size={32} />
          ) : (
            <FiatCircleLogo code={code} size={32} active={false} />
          )}
          <Name>{name}</Name>
          <End>
            {isSaving ? <Spinner size={18} /> : <Price>{price ?? (kind === "fiat" ? code : "")}</Price>}
          </End>
        </Content>
      </ItemTouchable>
    </Line>
  );
});

/**
 * Hiding the overflow cuts the rows off at the rounded corners.
 */
const Box = variance(View)(({ palette }) => ({
  root: { overflow: "hidden", borderWidth: 1, borderColor: palette.uiSecondary, borderRadius: 12 },
}));

/**
 * The last row has no line of its own, because the border of the box is already there.
 */
const Line = variance(View)(({ palette }) => ({
  root: { borderBottomWidth: 1, borderBottomColor: palette.uiSecondary },
  isLast: { borderBottomWidth: 0 },
}));

const Content = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 12, width: "100%" },
}));

/**
 * A long name shrinks, so that it doesn't push the price out of the row.
 */
const Name = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 14, lineHeight: 18, color: palette.textPrimary },
}));

const End = variance(View)(() => ({ root: { marginLeft: "auto" } }));

const Price = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 13, color: palette.textAdditional2 },
}));

const Nothing = variance(Text)(({ palette }) => ({
  root: { padding: 20, textAlign: "center", color: palette.textAdditional2 },
}));
