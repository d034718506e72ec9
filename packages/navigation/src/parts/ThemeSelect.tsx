import { ThemeKind, variance } from "common/views";
import { type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { Button, ButtonVariant } from "ui";
import { type Icon, LightningSvg, LunaSvg, SunSvg } from "ui/icons";

interface Props {
  currentTheme: ThemeKind;
  onChangeTheme: (kind: ThemeKind) => void;
}

const CHOICES: readonly { kind: ThemeKind; text: TextKey; Icon: Icon; testID: string }[] = [
  {
    kind: ThemeKind.Auto,
    text: "themeSelect.buttonAuto",
    Icon: LightningSvg,
    testID: "theme_automatic_mode",
  },
  { kind: ThemeKind.Light, text: "themeSelect.buttonLight", Icon: SunSvg, testID: "theme_light_mode" },
  { kind: ThemeKind.Dark, text: "themeSelect.buttonDark", Icon: LunaSvg, testID: "theme_dark_mode" },
];

/** Buttons for choosing the theme, below a short description. */
export const ThemeSelect = observer(function ThemeSelect({ currentTheme, onChangeTheme }: Props) {
  const strings = useStrings();
  return (
    <View style={{ gap: 10 }}>
      <Subtitle>{strings["themeSelect.subtitle"]}</Subtitle>
      {CHOICES.map(({ kind, text, Icon, testID }) => (
        <Button
          key={kind}
          testID={testID}
          variant={ButtonVariant.ThemeButton}
          Icon={Icon}
          title={strings[text]}
          checked={kind === currentTheme}
          onPress={() => onChangeTheme(kind)}
        />
      ))}
    </View>
  );
});

const Subtitle = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), marginBottom: 5, color: palette.textMain },
}));
