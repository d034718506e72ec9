/*
 * Wraps `Input` as a search field with a smaller frame and an icon without a background. It keeps
 * no text of its own: the caller supplies the text and must store what `onValueChange` reports.
 */
import { useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { SearchSvg } from "../../icons";
import { scaleHeightWithFont } from "../../theme";
import { Input } from "./Input";

interface Props {
  placeholder?: string;
  value?: string;
  /** Takes precedence over `value`. */
  getValue?: () => string | undefined;
  onValueChange: (text: string) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The search field above a list. */
export const SearchHeader = observer(function SearchHeader({
  placeholder,
  value,
  getValue,
  onValueChange,
  style,
  testID,
}: Props) {
  const { palette } = useTheme();
  // `getValue` is called during rendering, so this observer itself re-renders when an observable
  // that it reads changes. An empty string from it still wins over `value`; only a missing one
  // falls through. The last fallback keeps the field controlled.
  return (
    <View style={[styles.root, { backgroundColor: palette.background }, style]}>
      <Input
        testID={testID}
        Icon={SearchIcon}
        iconBackgroundShown={false}
        placeholder={placeholder}
        value={getValue?.() ?? value ?? ""}
        onChangeText={onValueChange}
        iconStyle={styles.icon}
        innerContainerStyle={styles.frame}
      />
    </View>
  );
});

/**
 * Defined outside the component, because a new function on each render would make React remount
 * the icon.
 */
const SearchIcon = observer(function SearchIcon() {
  return <SearchSvg color={useTheme().palette.primary} />;
});

const styles = StyleSheet.create({
  root: { padding: 15 },
  icon: { padding: 0, paddingLeft: 10 },
  frame: { height: scaleHeightWithFont(40), borderRadius: 10 },
});
