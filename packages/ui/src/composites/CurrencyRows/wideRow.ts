/*
 * Styles the parts of a currency row whose outermost element is itself the touchable. The parts
 * have the same names as those in `currencyRowParts`, but `CurrencyRow` carries the side padding
 * and the bottom border here, so it needs no touchable around it. Check the import path before
 * changing either set.
 */
import { variance } from "common/views";
import { Text, View } from "react-native";
import { TouchableListItem } from "../../controls";

// Long lists are made of these rows, so they hold no view that only wraps another.

export const CurrencyRow = variance(TouchableListItem)(({ palette }) => ({
  root: {
    paddingVertical: 10,
    paddingLeft: 15,
    paddingRight: 25,
    borderBottomWidth: 1,
    borderBottomColor: palette.uiSecondary,
  },
  isTall: { paddingVertical: 15 },
}));

export const CurrencyTexts = variance(View)(() => ({ root: { flex: 1, marginLeft: 15 } }));

export const CurrencyName = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("bold"), fontSize: 16, color: palette.textMain },
}));

export const CurrencyValue = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    marginTop: 5,
    fontSize: 12,
    fontVariant: ["tabular-nums"],
    color: palette.textAdditional2,
  },
}));
