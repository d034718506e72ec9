/*
 * Provides the square buttons of the settings bar together with the measurements that place them.
 * The bar, the layout and the overlay share these constants, so that the copy of a button in an
 * overlay lands on the original. The language and theme buttons are therefore used twice: in the
 * bar, and with `active` in the overlay.
 */
import { Pressable, type PressableProps, useTheme, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { LANGUAGES } from "ui";
import { CircleHalfSvg, SignOutSvg } from "ui/icons";

/** The distance from the top of the page area to the settings bar. */
export const BAR_TOP = 20;
/**
 * The space between the edge of the bar and its content, on all sides.
 */
export const BAR_PADDING = 10;
/**
 * Width and height, with the border included. Together with `BUTTON_GAP`, one button takes up 44 +
 * 15 = 59 of the row.
 */
export const BUTTON_SIZE = 44;
export const BUTTON_GAP = 15;

type Props = Pick<PressableProps, "onPress" | "testID"> & {
  /** Whether the button's panel is open. */
  active?: boolean;
};

/** A square button at the end of the settings bar. */
const SettingsBarButton = variance(Pressable)(({ palette }) => ({
  root: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    borderWidth: 3,
    borderColor: palette.uiPrimary,
    backgroundColor: palette.uiAdditional2,
  },
  active: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0, backgroundColor: palette.uiPrimary },
}));

/**
 * Shows the flag of the current language, and changes with the preference because it is an
 * observer. Each language code needs an entry in `LANGUAGES`, since reading `Icon` of a missing
 * one would throw.
 */
export const LanguageButton = observer(function LanguageButton(props: Props) {
  const { languageCode } = useRoot().userPreferenceState;
  const label = useStrings()["userSettings.language"];
  const Flag = LANGUAGES[languageCode].Icon;
  return (
    <SettingsBarButton accessibilityLabel={label} {...props}>
      <Flag width={33} height={20} />
    </SettingsBarButton>
  );
});

/**
 * `active` passes through the props to the variant, which squares the lower corners so that the
 * button joins the panel below.
 */
export const ThemeButton = observer(function ThemeButton(props: Props) {
  const label = useStrings()["userSettings.style"];
  const { palette } = useTheme();
  return (
    <SettingsBarButton accessibilityLabel={label} {...props}>
      <CircleHalfSvg color={palette.uiMain} />
    </SettingsBarButton>
  );
});

export const SignOutButton = observer(function SignOutButton(props: Props) {
  const label = useStrings()["userSettings.logOut"];
  const { palette } = useTheme();
  return (
    <SettingsBarButton accessibilityLabel={label} {...props}>
      <SignOutSvg color={palette.uiMain} />
    </SettingsBarButton>
  );
});
