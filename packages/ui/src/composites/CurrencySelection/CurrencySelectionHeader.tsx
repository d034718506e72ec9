/*
 * Shows a search field and, in a wide window, a bar with the back button and an optional tab above
 * it. The search text belongs to the parent: it comes in through `search`, and each edit goes out
 * through `onSearchChange`, so the parent has to store it and filter the list.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { SearchHeader, WideBackButton } from "../../controls";
import { useIsDimensions } from "../../theme";

interface Props {
  /** The text of the back button. */
  title?: string;
  /**
   * Only the wide layout has a button that calls this. On phones, the screen around this header
   * has to offer its own way back.
   */
  onBackPress: () => void;
  /** Rendered beside the back button. */
  Tab?: ReactElement;
  /**
   * On phones, nothing at all is rendered if this is set, because the bar with the back button and
   * `Tab` is left out there as well.
   */
  hideSearch?: boolean;
  withSecondaryBackground?: boolean;
  search?: string;
  onSearchChange: (text: string) => void;
}

/** The search field of a currency picker. In the wide layout, there is a back button above it. */
export const CurrencySelectionHeader = observer(function CurrencySelectionHeader({
  title,
  onBackPress,
  Tab,
  hideSearch = false,
  withSecondaryBackground = false,
  search,
  onSearchChange,
}: Props) {
  const strings = useStrings();
  // Decides which elements exist, whereas the media query in `Search` only changes styles.
  const isWide = useIsDimensions("lg");
  return (
    <>
      {isWide && (
        <View style={styles.top}>
          <WideBackButton title={title || strings.chooseCoin} style={styles.back} onPress={onBackPress} />
          {Tab && <View style={styles.tab}>{Tab}</View>}
        </View>
      )}
      {!hideSearch && (
        <Search withSecondaryBackground={withSecondaryBackground}>
          <SearchHeader
            placeholder={strings["currencySelectionScreen.searchPlaceholder"]}
            value={search}
            onValueChange={onSearchChange}
            style={[styles.search, isWide && styles.wideSearch]}
          />
        </Search>
      )}
    </>
  );
});

/**
 * The wrapper provides the background colour, including the secondary one, and the rounded corners
 * of the wide layout.
 */
const Search = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    backgroundColor: palette.background,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { marginBottom: 20, borderRadius: 8 } }),
  },
  withSecondaryBackground: { backgroundColor: palette.uiPrimary },
}));

/**
 * The search field has to stay transparent, or it would cover the background of the `Search`
 * wrapper. In the wide layout, it also loses its padding.
 */
const styles = StyleSheet.create({
  top: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 60 },
  tab: { flex: 1, maxWidth: 345, marginLeft: 15 },
  back: { marginBottom: 20 },
  search: { backgroundColor: "transparent" },
  wideSearch: { padding: 0 },
});
