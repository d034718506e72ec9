import { Pressable, type PressableProps, useTheme, variance } from "common/views";
import type { ReactNode } from "react";
import { Text, View } from "react-native";

interface Props extends PressableProps {
  isFocused: boolean;
  label: string;
  icon?: (props: { focused: boolean; color: string; size: number }) => ReactNode;
}

export function TabBarItem({ isFocused, label, icon, ...others }: Props) {
  const { palette } = useTheme();
  const color = isFocused ? palette.primary : palette.uiMain;
  return (
    <Surface
      accessibilityRole="button"
      accessibilityState={isFocused ? { selected: true } : undefined}
      {...others}
    >
      {icon && <IconBox>{icon({ focused: isFocused, color, size: 30 })}</IconBox>}
      <Label
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        maxFontSizeMultiplier={1.3}
        style={{ color }}
      >
        {label}
      </Label>
    </Surface>
  );
}

const Surface = variance(Pressable)(() => ({
  root: { flex: 1, height: 50, alignItems: "center", justifyContent: "center" },
}));

const IconBox = variance(View)(() => ({ root: { flex: 1, justifyContent: "center" } }));

const Label = variance(Text)(({ fontByWeight }) => ({
  root: { ...fontByWeight("600"), marginBottom: 3, fontSize: 10 },
}));
