import { expr, LG_BREAKPOINT } from "common";
import { useTheme, variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { View, type ViewStyle } from "react-native";
import {
  CenteredCardLayout,
  getBackgroundImageStyle,
  SafeAreaInset,
  SafeAreaLayout,
  useIsDimensions,
} from "ui";
import { TovrinWalletLogoDarkSvg, TovrinWalletLogoSvg } from "ui/images";
import { PinForm } from "./PinForm";
import { PinKeyboard } from "./PinKeyboard";
import { PinScreenHeader } from "./PinScreenHeader";
import { FULL_PIN_LENGTH } from "./pinLengthAndLockout";
import type { PinScreenTexts } from "./pinTexts";
import { usePinKeyHandlers } from "./usePinKeyHandlers";

export interface PinScreenProps {
  appVersion: string;
  texts: PinScreenTexts;
  getPin: () => string;
  setPin: (pin: string) => void;
  getErrorShown?: () => boolean;
  /** Shown instead of the error text in `texts`, even if `getErrorShown` returns false. */
  getErrorText?: string;
  onErrorActionPress?: () => void;
  onCancel: () => void;
  /** If set, the pad has a fingerprint key. */
  onBiometryPress?: () => void;
}

/**
 * In landscape windows that are shorter than this, the keys are next to the dots, because there isn't enough space for
 * them below the dots.
 */
const COLUMN_HEIGHT = 480;

/** A full screen that asks for a PIN. The parent stores the PIN and decides what to do with it. */
export const PinScreen = observer(function PinScreen({
  appVersion,
  texts,
  getPin,
  setPin,
  getErrorShown,
  getErrorText,
  onErrorActionPress,
  onCancel,
  onBiometryPress,
}: PinScreenProps) {
  const { haptics, windowDimensionsState } = useRoot();
  const { select } = useTheme();
  const keys = usePinKeyHandlers(getPin, setPin, haptics);
  const isWide = useIsDimensions("lg");
  const isLow = expr(() => {
    const { width, height } = windowDimensionsState.window;
    return height < Math.min(width, COLUMN_HEIGHT);
  });
  const Logo = select(TovrinWalletLogoDarkSvg, TovrinWalletLogoSvg);
  return (
    <CenteredCardLayout
      fullHeightOnSmallScreen
      appVersion={appVersion}
      onBackPress={onCancel}
      backLabel={texts.backText}
    >
      <HeaderBand insets={SafeAreaInset.TOP}>
        {!isWide && <PinScreenHeader version={appVersion} onCancel={onCancel} backText={texts.backText} />}
        <LogoBox>
          <Logo width={80} height="100%" />
        </LogoBox>
      </HeaderBand>
      <BodyBand insets={SafeAreaInset.BOTTOM} isLow={isLow}>
        <Part isLow={isLow}>
          <PinForm
            title={texts.title}
            getFilledLength={() => getPin().length}
            fullPinLength={FULL_PIN_LENGTH}
            hasError={Boolean(getErrorText || getErrorShown?.())}
            errorText={getErrorText || texts.errorText}
            errorAction={texts.errorActionText}
            onErrorActionPress={onErrorActionPress}
          />
        </Part>
        <Part isLow={isLow}>
          <PinKeyboard {...keys} onBiometryPress={onBiometryPress} />
        </Part>
      </BodyBand>
    </CenteredCardLayout>
  );
});

const HeaderBand = variance(SafeAreaLayout)(({ palette, chroma, mediaQuery }) => ({
  root: {
    flexShrink: 1,
    alignItems: "center",
    ...getBackgroundImageStyle(
      `linear-gradient(${chroma(palette.primary).alpha(0.3).hex()}, ${palette.mainGradientStart})`,
    ),
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: { paddingTop: 45, paddingBottom: 10, ...getBackgroundImageStyle("none") },
    }),
  },
}));

// The logo shrinks in a short window, because the keys are more important.
const LogoBox = variance(View)(() => ({ root: { flexShrink: 1, height: 80 } }));

const BodyBand = variance(SafeAreaLayout)(({ palette, mediaQuery }) => ({
  root: {
    flexGrow: 1,
    justifyContent: "space-between",
    ...getBackgroundImageStyle(`linear-gradient(${palette.mainGradientStart}, ${palette.mainGradientEnd})`),
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: getBackgroundImageStyle("none") }),
  },
  isLow: { flexDirection: "row" },
}));

// Contains the dots or the keys.
const Part = variance(View)(() => ({ root: {}, isLow: { flex: 1 } }));
