/*
 * Gives rows and their contents the look of the theme. Both touchables add spacing and colours to
 * the same pressable row, which keeps handling the presses.
 */
import { variance } from "common/views";
import { Text, View } from "react-native";
import { TouchableListItem } from "./TouchableListItem";

export const ItemTouchable = variance(TouchableListItem)(({ palette }) => ({
  root: { borderColor: palette.uiSecondary, paddingHorizontal: 15, paddingVertical: 19 },
  second: { paddingVertical: 14 },
}));

export const ItemTouchableWithLabel = variance(TouchableListItem)(({ palette }) => ({
  root: { borderBottomWidth: 1, borderColor: palette.uiSecondary, padding: 16 },
  selected: { borderColor: palette.additional2, backgroundColor: palette.additional2 },
}));

/**
 * Shrinking lets a long title wrap instead of pushing whatever follows it out of the row.
 */
export const ItemCol = variance(View)(() => ({
  root: { flexShrink: 1, flexDirection: "column" },
  icon: { marginLeft: 15 },
}));

export const ItemTitle = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, lineHeight: 17, color: palette.textPrimary },
}));
