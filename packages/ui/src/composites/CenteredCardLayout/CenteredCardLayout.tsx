import { LG_BREAKPOINT } from "common";
import { TouchableOpacity, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentPropsWithRef } from "react";
import { Text, View, type ViewStyle } from "react-native";
import { ArrowLeftSvg } from "../../icons";
import { AboveKeyboard, SafeAreaInset, SafeAreaLayout } from "../layouts";

interface Props extends ComponentPropsWithRef<typeof View> {
  appVersion: string;
  onBackPress?: () => void;
  /** The label of the back arrow for screen readers. Set this if the arrow does more than go back. */
  backLabel?: string;
  hideBackButton?: boolean;
  /** On phones, extends the card behind the status bar. */
  fullHeightOnSmallScreen?: boolean;
  isTelegram?: boolean;
}

/** A single card that fills the screen of a phone, and is centred in a wide window. */
export const CenteredCardLayout = observer(function CenteredCardLayout({
  appVersion,
  onBackPress,
  backLabel,
  hideBackButton = false,
  fullHeightOnSmallScreen = false,
  children,
  ...others
}: Props) {
  const strings = useStrings();
  return (
    <Page insets={fullHeightOnSmallScreen ? SafeAreaInset.NONE : SafeAreaInset.TOP}>
      <AboveKeyboard>
        <Card fullHeightOnSmallScreen={fullHeightOnSmallScreen} {...others}>
          <Header>
            {!hideBackButton && (
              <TouchableOpacity
                onPress={onBackPress}
                hitSlop={10}
                accessibilityLabel={backLabel || strings["GoBack.text"]}
              >
                <BackIcon />
              </TouchableOpacity>
            )}
            <Version>v.{appVersion}</Version>
          </Header>
          {children}
        </Card>
      </AboveKeyboard>
    </Page>
  );
});

const Page = variance(SafeAreaLayout)(({ palette, mediaQuery }) => ({
  root: {
    flex: 1,
    width: "100%",
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
    // This colour is visible behind the status bar and at the rounded corners of the card. In a wide window, the parent
    // provides the background.
    ...mediaQuery<ViewStyle>({
      0: { backgroundColor: palette.primary },
      [LG_BREAKPOINT]: { backgroundColor: "transparent" },
    }),
  },
}));

const Card = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    zIndex: 23,
    flexShrink: 1,
    width: "100%",
    height: "100%",
    maxWidth: "100%",
    maxHeight: "100%",
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: palette.background,
    boxShadow: "3px 4px 3.2px #a454051a",
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: { maxWidth: 790, height: 668, paddingBottom: 15, borderRadius: 20 },
    }),
  },
  isTelegram: { borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  fullHeightOnSmallScreen: {
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { borderTopLeftRadius: 10, borderTopRightRadius: 10 } }),
  },
}));

const Header = variance(View)(({ mediaQuery }) => ({
  root: {
    display: "none",
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: {
        display: "flex",
        flexDirection: "row",
        alignItems: "center",
        justifyContent: "space-between",
        padding: 30,
        paddingBottom: 0,
      },
    }),
  },
}));

const BackIcon = variance(ArrowLeftSvg)(
  () => ({ root: {} }),
  ({ palette }) => ({ color: palette.uiMain }),
);

const Version = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), marginLeft: "auto", fontSize: 13, lineHeight: 16, color: palette.uiMain },
}));
