import { StyleSheet, Text, type TextProps, View, type ViewProps } from "react-native";

/**
 * Screen readers announce whatever is added to this view. On phones, it has to be rendered before its content, because
 * they don't announce content that appears together with the view. It takes up no space while it is empty.
 */
export function LiveRegion({ style, ...others }: ViewProps) {
  return (
    <View
      accessibilityLiveRegion="polite"
      collapsable={false}
      {...others}
      style={others.children ? style : styles.silent}
    />
  );
}

/** A text that works like `LiveRegion`. */
export function LiveText({ style, ...others }: TextProps) {
  return (
    <Text accessibilityLiveRegion="polite" {...others} style={others.children ? style : styles.silent} />
  );
}

const styles = StyleSheet.create({ silent: { position: "absolute" } });
