import { StyleSheet, Text, type TextProps, View, type ViewProps } from "react-native";

/**
 * Screen readers say what comes into it. On phones it has to be there before: what comes along with its words is silent.
 * Without children it takes no room.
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

/** The same as a text. */
export function LiveText({ style, ...others }: TextProps) {
  return (
    <Text accessibilityLiveRegion="polite" {...others} style={others.children ? style : styles.silent} />
  );
}

const styles = StyleSheet.create({ silent: { position: "absolute" } });
