/*
 * Draws a row of tabs for a list of items and leaves the selection to the caller: the callbacks
 * read the key, the label and the active state of an item, and a press only reports the item
 * through `onPress`.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import type { TextKey } from "core";
import { observer } from "mobx-react-lite";
import type { Key, ReactElement } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Tab } from "./Tab";

interface Props<Item> {
  items: readonly Item[];
  active: (item: Item) => boolean;
  idKey: (item: Item) => Key;
  textKey: (item: Item) => TextKey;
  onPress: (item: Item) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * `observer` loses the type parameter, so the cast at the end restores it for callers.
 */
export const TabRow = observer(function TabRow<Item extends { testID?: string }>({
  items,
  active,
  idKey,
  textKey,
  onPress,
  style,
}: Props<Item>) {
  // Needed to hide the line of the tab before the active one. If no tab is active, this is -1, and
  // `activeIndex - 1` is -2, which matches no tab.
  const activeIndex = items.findIndex(active);
  return (
    <Frame accessibilityRole="tablist" style={style}>
      {items.map((item, index) => (
        <Tab
          key={idKey(item)}
          label={textKey(item)}
          active={active(item)}
          nextActiveTab={index === activeIndex - 1}
          isLast={index === items.length - 1}
          testID={item.testID}
          onPress={() => onPress(item)}
        />
      ))}
    </Frame>
  );
}) as <Item extends { testID?: string }>(props: Props<Item>) => ReactElement;

const Frame = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    padding: 3,
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    borderRadius: 8,
    backgroundColor: palette.uiPrimary,
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: { width: "100%", maxWidth: 345, alignSelf: "center", marginBottom: 20 },
    }),
  },
}));
