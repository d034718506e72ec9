import { useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { ArrowLeftWide } from "../../icons";
import { Button, type Labelled } from "./Button";

type Props = Labelled & { onPress: () => void; style?: StyleProp<ViewStyle> };

/** The back button of a page in the wide layout. On most pages, its text is the page's title. */
export const WideBackButton = observer(function WideBackButton({ style, ...others }: Props) {
  const { palette } = useTheme();
  return (
    <Button
      testID="back_scrn_btn"
      Icon={ArrowLeftWide}
      iconCustomColor={palette.uiAdditional1}
      style={[styles.root, style]}
      textStyle={styles.text}
      {...others}
    />
  );
});

const styles = StyleSheet.create({
  root: { alignSelf: "flex-start", padding: 0, borderWidth: 0 },
  text: { fontSize: 18, lineHeight: 22 },
});
