/*
 * Shows a search field above the countries that match it, or a message when none does. The text
 * lives in a MobX state object, which recomputes the matches, and the observer renders them again.
 * A pressed row reports its whole record to the caller, which decides what to do next.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { type CountryRecord, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View, type ViewStyle } from "react-native";
import { FullSeparator, NothingFound, SafeAreaFlatList, SafeAreaInset, SearchHeader } from "ui";
import { CountryListItem } from "./CountryListItem";
import { PromptToSelectVerificationCountryBindingState } from "./PromptToSelectVerificationCountryBindingState";

interface Props {
  onCountrySelect: (country: CountryRecord) => void;
}

/** A list of countries with a search field. */
export const Countries = observer(function Countries({ onCountrySelect }: Props) {
  const root = useRoot();
  const strings = useStrings();
  // The initializer runs once, so the same state, and with it the search text, survives later
  // renders.
  const [state] = useState(() => new PromptToSelectVerificationCountryBindingState(root));
  // The search field stays outside the condition, so it keeps its focus when the list and the
  // message swap. The message is filled in by a function, because a replacement string would
  // interpret dollar patterns: a search for "$&" would show "{searchQuery}" instead of the typed
  // text.
  return (
    <>
      <SearchHeader
        placeholder={strings["profileVerification.selectCountry.search.placeholder"]}
        value={state.searchQuery}
        onValueChange={state.search}
      />
      {state.countries.length > 0 ? (
        <Box>
          <SafeAreaFlatList
            insets={SafeAreaInset.BOTTOM}
            keyboardAvoiding
            data={state.countries}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <CountryListItem item={item} onPress={onCountrySelect} />}
            ItemSeparatorComponent={FullSeparator}
          />
        </Box>
      ) : (
        <NothingFound
          title={strings["profileVerification.selectCountry.search.emptyText"].replace(
            "{searchQuery}",
            () => state.searchQuery,
          )}
          text={strings["profileVerification.selectCountry.search.emptyTextAdditional"]}
        />
      )}
    </>
  );
});

/** In wide windows, a short list is only as tall as its rows. */
const Box = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    flexGrow: 1,
    flexShrink: 1,
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: {
        flexGrow: 0,
        overflow: "hidden",
        marginHorizontal: 15,
        marginBottom: 15,
        borderWidth: 1,
        borderColor: palette.uiSecondary,
        borderRadius: 10,
        backgroundColor: palette.uiPrimary,
      },
    }),
  },
}));
