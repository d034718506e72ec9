import { LG_BREAKPOINT } from "common";
import { TouchableOpacity, variance } from "common/views";
import { Text, View, type ViewStyle } from "react-native";
import { Button, PressableNativeFeedback, TouchableListItem } from "../../controls";
import { scaleHeightWithFont } from "../../theme";

// The parts of a box with a wallet address or a link, and the buttons below it.

export const WalletAddressContainer = variance(TouchableOpacity)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "stretch",
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    borderRadius: 6,
    backgroundColor: palette.uiPrimary,
  },
  affiliate: { marginTop: 10 },
}));

export const WalletAddressLabel = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), marginRight: 7, fontSize: 16, color: palette.textPrimary },
}));

export const WalletAddressLabelPress = variance(PressableNativeFeedback)(({ mediaQuery }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { marginBottom: 10 } }),
  },
}));

export const WalletAddressValueContainer = variance(View)(() => ({ root: { flex: 8, padding: 15 } }));

export const WalletAddressValue = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), flexDirection: "row", color: palette.textSecondary },
}));

export const WalletAddressActions = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "stretch" },
}));

export const Divider = variance(View)(({ palette }) => ({
  root: { width: 1, backgroundColor: palette.uiSecondary },
}));

export const WalletAddressAction = variance(TouchableListItem)(({ palette }) => ({
  root: {
    flex: 1,
    width: 50,
    alignItems: "center",
    justifyContent: "center",
    borderTopRightRadius: 5,
    borderBottomRightRadius: 5,
    backgroundColor: palette.uiPrimary,
  },
}));

/** The buttons below a wallet address or a link. They wrap if there is no room for them side by side. */
export const ActionButtons = variance(View)(() => ({
  root: { flexDirection: "row", flexWrap: "wrap", gap: 15 },
}));

export const ActionButton = variance(Button)(() => ({
  // Wide enough for an icon and a one-word label in any language.
  root: { flex: 1, minWidth: 50 + scaleHeightWithFont(92), paddingHorizontal: 5 },
  offsetRight: { marginRight: 15 },
  offsetLeft: { marginLeft: 15 },
}));
