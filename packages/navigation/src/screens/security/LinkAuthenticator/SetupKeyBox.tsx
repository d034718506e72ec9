/*
 * A bordered row that shows the two-factor setup key beside a copy icon. The copying is left to
 * the `onPress` that the caller passes in. While the key is empty, the box keeps its place but has
 * no content and can't be pressed.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import { CopySvg } from "ui/icons";

/** Shows the setup key, and copies it when pressed. */
export const SetupKeyBox = observer(function SetupKeyBox({
  secret,
  onPress,
}: {
  secret: string;
  onPress?: () => void;
}) {
  const { palette } = useTheme();
  return (
    <Box disabled={secret === ""} onPress={onPress}>
      {secret !== "" && (
        <>
          <Key testID="2fa-key">{secret}</Key>
          <CopySvg color={palette.info} />
        </>
      )}
    </Box>
  );
});

/**
 * The minimum height fits two lines of the key: 2 × 20 line height + 2 × 12 padding + 2 × 1 border
 * = 66. A key of up to two lines therefore doesn't make the empty box grow.
 */
const Box = variance(TouchableOpacity)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 66,
    padding: 12,
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    borderRadius: 8,
  },
}));

const Key = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("600"),
    flex: 1,
    // Without this, browsers don't wrap the key, because it contains no spaces.
    minWidth: 0,
    fontSize: 14,
    lineHeight: 20,
    letterSpacing: 0.5,
    color: palette.textPrimary,
  },
}));
