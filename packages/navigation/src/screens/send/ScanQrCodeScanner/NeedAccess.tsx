/*
 * Explains that the camera is needed and offers the one step that can still help. A single flag,
 * `canAsk`, picks the title, the description, the button's label and its action together, so the
 * text and the action can't disagree.
 */
import { openPlatformSettings, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { Button, ButtonColor, ButtonVariant, EXTRA_BOTTOM_OFFSET, SafeAreaInset, SafeAreaLayout } from "ui";
import { LockSvg } from "ui/icons";
import { Description, Title } from "./texts";

interface Props {
  /**
   * If `true`, the button calls `requestPermission`. If `false`, asking again isn't possible, so
   * it opens the platform's settings instead.
   */
  canAsk: boolean;
  requestPermission: () => void;
}

/** Without the camera there is nothing to scan with. */
export const NeedAccess = observer(function NeedAccess({ canAsk, requestPermission }: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <Page insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
      <Middle>
        <Badge>
          <LockSvg width={35} height={45} color={palette.whitey} />
        </Badge>
        <Title>{strings[canAsk ? "qrCodeScreen.canAskTitle" : "qrCodeScreen.cantAskTitle"]}</Title>
        <Description>{strings[canAsk ? "qrCodeScreen.canAskDesc" : "qrCodeScreen.cantAskDesc"]}</Description>
      </Middle>
      <Button
        title={strings[canAsk ? "qrCodeScreen.canAskButton" : "qrCodeScreen.cantAskButton"]}
        variant={ButtonVariant.Highlighted}
        color={ButtonColor.Secondary}
        style={{ width: "100%", maxWidth: 345 }}
        onPress={canAsk ? requestPermission : openPlatformSettings}
      />
    </Page>
  );
});

/**
 * The button sits below the growing middle part, at the bottom of the page.
 */
const Page = variance(SafeAreaLayout)(() => ({
  root: { flex: 1, alignItems: "center", paddingHorizontal: 15 },
}));

/**
 * Takes the height that the button leaves and centers the badge and the texts in it.
 */
const Middle = variance(View)(() => ({ root: { flex: 1, alignItems: "center", justifyContent: "center" } }));

/**
 * A radius of 40, half of the 80 by 80 box, makes this a circle.
 */
const Badge = variance(View)(({ palette }) => ({
  root: {
    alignItems: "center",
    justifyContent: "center",
    width: 80,
    height: 80,
    marginBottom: 20,
    borderRadius: 40,
    backgroundColor: palette.primary,
  },
}));
