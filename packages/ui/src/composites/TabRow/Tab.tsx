import { type PressableProps, TouchableOpacity, variance } from "common/views";
import { type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";

interface Props extends PressableProps {
  label: TextKey;
  active: boolean;
  /** Whether the tab after this one is active. */
  nextActiveTab: boolean;
  isLast: boolean;
}

export const Tab = observer(function Tab({ label, active, nextActiveTab, isLast, ...others }: Props) {
  const strings = useStrings();
  return (
    <Surface
      activeOpacity={0.7}
      accessibilityRole="tab"
      accessibilityState={{ selected: active }}
      withoutLine={nextActiveTab || isLast}
      active={active}
      {...others}
    >
      <Label numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7} active={active}>
        {strings[label]}
      </Label>
    </Surface>
  );
});

const Surface = variance(TouchableOpacity)(({ palette }) => ({
  root: {
    flex: 1,
    // Phones shrink the text of a long label to fit the tab. Browsers can't do that, so let them widen the tab instead.
    minWidth: "auto",
    minHeight: 28,
    alignItems: "center",
    justifyContent: "center",
    padding: 4,
    borderRightWidth: 1,
    borderRightColor: palette.uiSecondary,
  },
  withoutLine: { borderRightColor: "transparent" },
  active: { borderRightWidth: 0, borderRadius: 6, backgroundColor: palette.primary },
}));

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), fontSize: 13, textAlign: "center", color: palette.textAdditional3 },
  active: { ...fontByWeight("700"), color: "#fff" },
}));
