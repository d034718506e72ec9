import { openPlatformSettings, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { Button, ButtonColor, ButtonVariant, EXTRA_BOTTOM_OFFSET, SafeAreaInset, SafeAreaLayout } from "ui";
import { LockSvg } from "ui/icons";
import { CameraText, CameraTitle } from "./texts";

interface Props {
  title: string;
  text: string;
  /**
   * The label of the button that opens the system settings. This button appears if the app isn't allowed to ask for the
   * permission again.
   */
  settingsButton: string;
  canAsk: boolean;
  requestPermission: () => void;
}

/** Shown instead of the camera image if the app has no permission to use the camera. */
export const NeedAccess = observer(function NeedAccess({
  title,
  text,
  settingsButton,
  canAsk,
  requestPermission,
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <Page insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
      <Middle>
        <Badge>
          <LockSvg width={35} height={45} color={palette.whitey} />
        </Badge>
        <CameraTitle>{title}</CameraTitle>
        <CameraText>{text}</CameraText>
      </Middle>
      <Button
        title={canAsk ? strings["qrCodeScreen.canAskButton"] : settingsButton}
        variant={ButtonVariant.Highlighted}
        color={ButtonColor.Secondary}
        style={{ width: "100%", maxWidth: 345 }}
        onPress={canAsk ? requestPermission : openPlatformSettings}
      />
    </Page>
  );
});

const Page = variance(SafeAreaLayout)(() => ({
  root: { flex: 1, alignItems: "center", paddingHorizontal: 15 },
}));

const Middle = variance(View)(() => ({ root: { flex: 1, alignItems: "center", justifyContent: "center" } }));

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
