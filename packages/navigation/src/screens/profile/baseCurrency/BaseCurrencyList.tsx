import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { showError, type TextKey, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useCallback, useState } from "react";
import { Text, View, type ViewStyle } from "react-native";
import {
  CurrencyCircleLogo,
  FiatCircleLogo,
  ItemTouchable,
  MoneyText,
  SearchHeader,
  SettingsGroupTitle,
  Spinner,
} from "ui";
import { useLoadWhenReady, useRetryAfterTimeout } from "../../../loading";
import { useOneAtATime } from "../../../parts";
import type { BaseCurrencyItem, BaseCurrencySettingsState } from "./BaseCurrencySettingsState";

type Kind = BaseCurrencySettingsState["kind"];

const SEARCH: Record<Kind, TextKey> = {
  crypto: "profileSettingsScreen.searchCryptoCurrencyPlaceholder",
  fiat: "profileSettingsScreen.searchFiatCurrencyPlaceholder",
};

/** Of the list in a card, and of those that have a screen of their own. */
const TITLES: Record<Kind | "card", { current: TextKey; others: TextKey }> = {
  card: { current: "updateBaseCryptScreen.selected", others: "updateBaseCryptScreen.available" },
  crypto: { current: "updateBaseCryptScreen.currentCrypt", others: "updateBaseCryptScreen.allCrypt" },
  fiat: { current: "selectFiatScreen.currentFiat", others: "selectFiatScreen.allFiat" },
};

/** Chooses one of the base currencies. */
export const BaseCurrencyList = observer(function BaseCurrencyList({
  state,
  onDone,
}: {
  state: BaseCurrencySettingsState;
  /** Where the list has a screen of its own. */
  onDone?: () => void;
}) {
  const root = useRoot();
  const strings = useStrings();
  useLoadWhenReady(useCallback(() => void state.refresh(), [state]));
  useRetryAfterTimeout(state.timeoutFlag, state.refresh);
  const [chosen, setChosen] = useState<string>();
  const [select, isSaving] = useOneAtATime(async (code: string) => {
    setChosen(code);
    const answer = await state.select(code);
    if (answer.success) {
      onDone?.();
    } else {
      showError(root, answer.left);
    }
  });
  const { current, kind, others } = state;
  const titles = TITLES[onDone ? kind : "card"];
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
            <Row kind={kind} item={current} isCurrent isLast onPress={onDone} />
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

const Row = observer(function Row({
  kind,
  item: { code, name, price },
  isCurrent = false,
  isLast,
  isSaving = false,
  ...others
}: {
  kind: Kind;
  item: BaseCurrencyItem;
  isCurrent?: boolean;
  isLast: boolean;
  isSaving?: boolean;
  testID?: string;
  onPress?: () => void;
}) {
  return (
    <Line isCurrent={isCurrent} isLast={isLast}>
      <ItemTouchable second {...others}>
        <Content>
          {kind === "crypto" ? (
            <CurrencyCircleLogo code={code} size={32} />
          ) : (
            <FiatCircleLogo code={code} size={32} active={isCurrent} />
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

const Box = variance(View)(({ palette }) => ({
  root: { overflow: "hidden", borderWidth: 1, borderColor: palette.uiSecondary, borderRadius: 12 },
}));

const Line = variance(View)(({ palette, mediaQuery }) => ({
  root: { borderBottomWidth: 1, borderBottomColor: palette.uiSecondary },
  isCurrent: mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { backgroundColor: palette.additional4 } }),
  isLast: { borderBottomWidth: 0 },
}));

const Content = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 12, width: "100%" },
}));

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
