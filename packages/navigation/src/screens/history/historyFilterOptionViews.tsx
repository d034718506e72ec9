/*
 * Styles the title, the rows and the texts of the filter lists from the theme's palette and fonts.
 * The title heads a list, while the container holds the row's contents, with the column and the
 * money texts for what stands beside the row's title. Three of the views also define an `isRight`
 * style that changes only their margin or alignment.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { Text, View, type ViewStyle } from "react-native";
import { Heading, MoneyText, TouchableListItem } from "ui";

// Parts of the lists in which the user chooses the value of a filter.

export const HistoryListTitle = variance(Heading)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    padding: 15,
    borderBottomWidth: 1,
    borderBottomColor: palette.uiSecondary,
    backgroundColor: palette.background,
    fontSize: 18,
    color: palette.textMain,
  },
}));

/**
 * The media query has to be spread last, so that its vertical padding of 12 replaces the 15 above
 * it.
 */
export const HistoryItemContainer = variance(TouchableListItem)(({ palette, mediaQuery }) => ({
  root: {
    paddingHorizontal: 15,
    paddingVertical: 15,
    borderBottomWidth: 1,
    borderBottomColor: palette.uiSecondary,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { paddingVertical: 12 } }),
  },
}));

export const HistoryItemTitle = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), marginHorizontal: 15, fontSize: 14, color: palette.textPrimary },
  isRight: { marginLeft: 0 },
}));

/**
 * In a row, the automatic margin takes up the free space and pushes the column to the far edge.
 * `isRight` sets a fixed gap instead.
 */
export const HistoryItemColumn = variance(View)(() => ({
  root: { marginLeft: "auto" },
  isRight: { marginLeft: 15 },
}));

export const HistoryItemFiatCurrency = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, textAlign: "right", color: palette.textSecondary },
}));

export const HistoryItemCurrency = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    marginTop: 5,
    fontSize: 13,
    textAlign: "right",
    color: palette.textAdditional1,
  },
  isRight: { textAlign: "left" },
}));
