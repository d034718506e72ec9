/*
 * Holds what the native and the web version of the pressable row share: opacities, styles, and the
 * content with its optional icon.
 */
import { useTheme } from "common/views";
import { StyleSheet, View } from "react-native";
import type { TouchableListItemProps } from "./TouchableListItemProps";

export const TINT_OPACITY = 0.1;
export const PRESSED_OPACITY = 0.6;

export function RowContent({
  children,
  Icon,
  iconColor,
}: Pick<TouchableListItemProps, "children" | "Icon" | "iconColor">) {
  const { palette } = useTheme();
  return (
    <>
      {children}
      {Icon && (
        <View style={rowStyles.icon}>
          <Icon color={iconColor ?? palette.uiAdditional1} />
        </View>
      )}
    </>
  );
}

/**
 * The automatic left margin of `icon` takes up the free space, which moves the icon to the end of
 * the row.
 */
export const rowStyles = StyleSheet.create({
  body: { flexDirection: "row", alignItems: "center" },
  disabled: { opacity: 0.3 },
  // Keeps a row with an icon as tall as a row without one.
  icon: { marginVertical: -2.5, marginLeft: "auto", paddingLeft: 10 },
});
