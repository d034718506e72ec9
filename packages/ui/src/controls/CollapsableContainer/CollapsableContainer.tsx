import { type ReactNode, useState } from "react";
import { View } from "react-native";
import Animated, { css } from "react-native-reanimated";
import { TRANSITION } from "../../theme";

interface Props {
  children?: ReactNode;
  expanded: boolean;
  /** The space above the content while it is expanded. */
  topOffset?: number;
}

/** Expands to the height of its content, and collapses to hide it. */
export function CollapsableContainer({ children, expanded, topOffset = 0 }: Props) {
  const [contentHeight, setContentHeight] = useState(0);
  return (
    <Animated.View
      // Screen readers and the Tab key must not reach hidden content.
      aria-hidden={!expanded}
      {...{ inert: !expanded }}
      style={[styles.window, { height: expanded ? contentHeight : 0, marginTop: expanded ? topOffset : 0 }]}
    >
      <View
        style={styles.content}
        onLayout={({ nativeEvent }) => setContentHeight((latest) => nativeEvent.layout.height || latest)}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = css.create({
  window: { overflow: "hidden", transitionProperty: ["height", "marginTop"], ...TRANSITION },
  content: { position: "absolute", left: 0, right: 0 },
});
