/*
 * Draws a checkbox with a label as one pressable row. It is fully controlled: a press only calls
 * the callback, and the tick changes when the parent passes a new value.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { CheckSvg } from "ui/icons";

interface Props {
  /**
   * Serves as both the visible text and the accessibility label of the row.
   */
  label: string;
  isChecked: boolean;
  onPress: () => void;
  /**
   * Goes to the box, not to the pressable row around it.
   */
  testID?: string;
}

export const TermsCheckbox = observer(function TermsCheckbox({ label, isChecked, onPress, testID }: Props) {
  const { palette } = useTheme();
  return (
    <Row
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      accessibilityState={{ checked: isChecked }}
      onPress={onPress}
    >
      <Box testID={testID} isChecked={isChecked}>
        {isChecked && <CheckSvg width={14} height={14} color={palette.whitey} />}
      </Box>
      <Label>{label}</Label>
    </Row>
  );
});

const Row = variance(TouchableOpacity)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 10, paddingVertical: 8 },
}));

const Box = variance(View)(({ palette }) => ({
  root: {
    width: 22,
    height: 22,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 6,
    borderColor: palette.uiMain,
  },
  isChecked: { borderColor: palette.info, backgroundColor: palette.info },
}));

/**
 * Shrinking lets a long label wrap beside the box instead of running out of the row.
 */
const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), flexShrink: 1, fontSize: 14, lineHeight: 18, color: palette.textPrimary },
}));
