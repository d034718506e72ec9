import { StyleSheet, Text, type TextProps, View, type ViewProps } from "react-native";

/**
 * Screen readers announce whatever is added to this view. On phones, the view has to be rendered before its content,
 * because screen readers don't announce content that appears together with the view. The view takes up no space while
 * it is empty.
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
export function LiveRegionText({ style, ...others }: TextProps) {
  return (
    <Text accessibilityLiveRegion="polite" {...others} style={others.children ? style : styles.silent} />
  );
}

const styles = StyleSheet.create({ silent: { position: "absolute" } });
