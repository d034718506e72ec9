/*
 * Layers a scanner out of a camera, a mask with a frame, labels and a header, depending on the
 * camera permission. Scanned text passes from the camera through a throttle to `onCodeScanned`;
 * this screen doesn't interpret it. The mask and the labels take their position from the same
 * frame helpers and window size, so they stay aligned when the window changes.
 */
import { PermissionStatus, throttleLeading } from "common";
import { TouchableOpacity, useTheme, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useMemo, useRef } from "react";
import { StyleSheet, View } from "react-native";
import {
  Button,
  ButtonColor,
  ButtonVariant,
  EXTRA_BOTTOM_OFFSET,
  Heading,
  SafeAreaInset,
  SafeAreaLayout,
} from "ui";
import { CrossSvg, HistoryTabSvg, QrSvg } from "ui/icons";
import { CameraTitle, NeedAccess, useCameraPermission } from "../../../parts";
import { CameraBackgroundMask } from "./CameraBackgroundMask";
import { FRAME, FRAME_BORDER_WIDTH, getFrameTopPosition } from "./scannerFramePosition";

interface Props {
  /** Whether the screen is sliding in or out. The camera is off during that time. */
  getIsTransitioning: () => boolean;
  onClose: () => void;
  /**
   * Gets the text as the camera reported it, after throttling. The same code can arrive again if
   * it stays in view.
   */
  onCodeScanned: (text: string) => void;
  onHistoryPress: () => void;
}

/**
 * The interval for the throttle. A camera can report a code many times while it's in view, and
 * each report would otherwise reach the callback.
 */
const SCAN_PAUSE = 1000;

/** Scans codes with the camera. */
export const QrCodeScreen = observer(function QrCodeScreen({
  getIsTransitioning,
  onClose,
  onCodeScanned,
  onHistoryPress,
}: Props) {
  const strings = useStrings();
  // Until the permission is known, neither branch below applies, and only the background and the
  // header are shown.
  const [permission, requestPermission] = useCameraPermission();
  return (
    <Background>
      {permission?.status === PermissionStatus.GRANTED && (
        <>
          <CameraLayer getIsTransitioning={getIsTransitioning} onBarCodeScanned={onCodeScanned} />
          <LabelLayer onHistoryPress={onHistoryPress} />
        </>
      )}
      {permission?.status === PermissionStatus.DENIED && (
        <NeedAccess
          title={strings[permission.canAskAgain ? "qrCodeScreen.canAskTitle" : "qrCodeScreen.cantAskTitle"]}
          text={strings[permission.canAskAgain ? "qrCodeScreen.canAskDesc" : "qrCodeScreen.cantAskDesc"]}
          settingsButton={strings["qrCodeScreen.cantAskButton"]}
          canAsk={permission.canAskAgain}
          requestPermission={requestPermission}
        />
      )}
      <CameraHeader onClose={onClose} />
    </Background>
  );
});

/**
 * The mask comes after the camera so that it's drawn on top, and it stays in place while the
 * camera is off. `getIsTransitioning` is called in this component's own render, so observables
 * read by it re-render this layer and not the whole screen.
 */
const CameraLayer = observer(function CameraLayer({
  getIsTransitioning,
  onBarCodeScanned,
}: Pick<Props, "getIsTransitioning"> & { onBarCodeScanned: (text: string) => void }) {
  const { QrCameraComponent } = useRoot().camera;
  // Holds the callback of the latest render, so that the throttled function below never calls an
  // outdated one.
  const latest = useRef(onBarCodeScanned);
  latest.current = onBarCodeScanned;
  // Created once per mount. A new throttled function on each render would start with fresh timing
  // and let repeated scans through.
  const scan = useMemo(() => throttleLeading((text: string) => latest.current(text), SCAN_PAUSE), []);
  return (
    <View style={StyleSheet.absoluteFill}>
      {!getIsTransitioning() && <QrCameraComponent onBarCodeScanned={scan} />}
      <CameraBackgroundMask />
    </View>
  );
});

const LabelLayer = observer(function LabelLayer({ onHistoryPress }: Pick<Props, "onHistoryPress">) {
  const strings = useStrings();
  const { window } = useRoot().windowDimensionsState;
  // The lower edge of the frame, including its border. As padding, it starts the labels there, and
  // the title's own margin adds another 50.
  const top = getFrameTopPosition(window) + FRAME + FRAME_BORDER_WIDTH;
  return (
    <Labels insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }} style={{ paddingTop: top }}>
      <CameraTitle style={{ marginTop: 50 }}>{strings["qrCodeScreen.text"]}</CameraTitle>
      <Button
        title={strings["qrCodeScreen.showHistory"]}
        Icon={HistoryTabSvg}
        variant={ButtonVariant.Highlighted}
        color={ButtonColor.Secondary}
        style={styles.button}
        onPress={onHistoryPress}
      />
    </Labels>
  );
});

/**
 * Rendered last and outside the permission branches, so it lies above the camera and the screen
 * can be closed in every permission state.
 */
const CameraHeader = observer(function CameraHeader({ onClose }: Pick<Props, "onClose">) {
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <Header insets={SafeAreaInset.TOP}>
      <HeaderRow>
        <QrSvg width={25} height={25} color={palette.primary} />
        <HeaderTitle>{strings["screenTitle.qrCode"]}</HeaderTitle>
        <TouchableOpacity
          accessibilityLabel={strings["sendCrypto.comission.tooltip.close"]}
          hitSlop={20}
          style={styles.close}
          onPress={onClose}
        >
          <CrossSvg width={25} height={25} color={palette.whitey} />
        </TouchableOpacity>
      </HeaderRow>
    </Header>
  );
});

const Background = variance(View)(({ palette }) => ({
  root: { flex: 1, backgroundColor: palette.blackout },
}));

/**
 * `space-between` keeps the title just below the frame and moves the history button to the bottom.
 */
const Labels = variance(SafeAreaLayout)(() => ({
  root: { flex: 1, justifyContent: "space-between", alignItems: "center", paddingHorizontal: 15 },
}));

/**
 * Positioned absolutely, so it overlays the other layers without taking height from them. The
 * frame's position therefore doesn't depend on the header.
 */
const Header = variance(SafeAreaLayout)(() => ({
  root: { position: "absolute", top: 0, left: 0, right: 0 },
}));

const HeaderRow = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 10, minHeight: 60 },
}));

const HeaderTitle = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 18, color: palette.whitey },
}));

/**
 * `close` is taken out of the row's flow, so the icon and the title stay centered as if the button
 * weren't there.
 */
const styles = StyleSheet.create({
  button: { width: "100%", maxWidth: 345 },
  close: { position: "absolute", left: 20 },
});
