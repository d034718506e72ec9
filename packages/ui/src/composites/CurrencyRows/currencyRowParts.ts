/*
 * Holds the inner layout and text styles shared by `CurrencyAll` and `MdCurrencyListItem`. Here,
 * `CurrencyRow` is a plain view without side padding or press handling, so both components put it
 * inside a touchable row that provides these.
 */
import { variance } from "common/views";
import { Text, View } from "react-native";
import { MoneyText } from "../../controls";

export const CurrencyRow = variance(View)(() => ({
  root: { flex: 1, flexDirection: "row", alignItems: "center", paddingVertical: 10 },
  isTall: { paddingVertical: 15 },
}));

/** Fills the remaining width, so that the prices are aligned on the right. */
export const CurrencyTexts = variance(View)(() => ({ root: { flexGrow: 1, flexShrink: 1, marginLeft: 15 } }));

export const CurrencyName = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("bold"), fontSize: 16, color: palette.textMain },
}));

/**
 * Tabular figures give the digits equal widths, so amounts in neighbouring rows line up.
 */
export const CurrencyValue = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    marginTop: 5,
    fontSize: 12,
    fontVariant: ["tabular-nums"],
    color: palette.textAdditional2,
  },
}));
