/*
 * Shows the live camera with a close button and a shutter, and passes the picture to the upload
 * for the route's document type. The permission status decides what lies under the header: the
 * camera and shutter when granted, an explanation with a way to ask again when denied, and just
 * the background for other statuses. The shutter works once the camera has reported that it is
 * ready, and is blocked again while an upload runs.
 */
import { PermissionStatus } from "common";
import { TouchableOpacity, useTheme, variance } from "common/views";
import { type DocCameraHandle, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { View } from "react-native";
import { EXTRA_BOTTOM_OFFSET, SafeAreaInset, SafeAreaLayout, Spinner } from "ui";
import { CrossSvg, TakePhotoSVG } from "ui/icons";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { NeedAccess, useCameraPermission } from "../../../parts";
import { useGetPermissionTexts } from "../PromptDocumentPermission";
import { getVerificationFileFromCamera, useUploadAndGoBack } from "../verificationFiles";

/**
 * Opacity of the bars over the picture. At 0.6 the alpha byte is 153, so the hex colour ends in 99
 * and 40% of the picture shines through.
 */
const SHADE = 0.6;

/** Takes a picture of a document and sends it. */
export const ShowDocumentCameraBinding = observer(function ShowDocumentCameraBinding({
  route,
}: ScreenProps<"ShowDocumentCamera">) {
  const { DocCameraComponent } = useRoot().camera;
  const strings = useStrings();
  const texts = useGetPermissionTexts("camera");
  const [permission, requestPermission] = useCameraPermission();
  const camera = useRef<DocCameraHandle>(null);
  const [isReady, setReady] = useState(false);
  // Params may be missing, so the destructuring falls back to an empty object instead of throwing.
  const { documentTypeId: type = "" } = route.params ?? {};
  const appNavigation = useAppNavigation();
  const { upload, isUploading } = useUploadAndGoBack(type);
  // Passed to upload as a function, so the picture is taken when upload calls it and not while
  // rendering. Without a mounted camera, the converter receives undefined.
  const takePhoto = async () => getVerificationFileFromCamera(await camera.current?.takePictureAsync());
  return (
    <Background>
      {permission?.status === PermissionStatus.GRANTED && (
        <>
          <DocCameraComponent ref={camera} onReady={() => setReady(true)} />
          <CameraFooter disabled={!isReady || isUploading} onTakePhoto={() => void upload(takePhoto)} />
        </>
      )}
      {permission?.status === PermissionStatus.DENIED && (
        <NeedAccess
          {...texts}
          settingsButton={strings["deleteIdentityUploadedDocument.permissions.actions.toSettings"]}
          canAsk={permission.canAskAgain}
          requestPermission={requestPermission}
        />
      )}
      <CameraHeader onClose={appNavigation.back} />
    </Background>
  );
});

/**
 * Rendered after the camera, so it lies on top, and outside both permission branches, so the user
 * can leave whatever the status is. The hit slop adds 20 on each side of the 25-wide icon, which
 * makes a target of 65.
 */
const CameraHeader = observer(function CameraHeader({ onClose }: { onClose: () => void }) {
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <Header insets={SafeAreaInset.TOP}>
      <TouchableOpacity
        accessibilityLabel={strings["preCloseWindow.button"]}
        hitSlop={20}
        style={{ alignSelf: "flex-start", margin: 20 }}
        onPress={onClose}
      >
        <CrossSvg width={25} height={25} color={palette.whitey} />
      </TouchableOpacity>
    </Header>
  );
});

interface FooterProps {
  /**
   * True both before the camera is ready and during an upload. The footer shows the same spinner
   * for both.
   */
  disabled: boolean;
  onTakePhoto: () => void;
}

/**
 * The spinner and the shutter icon are both 70 in size, so the bar keeps its height when one
 * replaces the other.
 */
const CameraFooter = observer(function CameraFooter({ disabled, onTakePhoto }: FooterProps) {
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <Footer insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
      <TouchableOpacity
        accessibilityLabel={strings["profileSettingsScreen.verification.choose.photo"]}
        accessibilityState={{ busy: disabled }}
        disabled={disabled}
        hitSlop={20}
        onPress={onTakePhoto}
      >
        {disabled ? <Spinner size={70} color={palette.whitey} /> : <TakePhotoSVG width={70} height={70} />}
      </TouchableOpacity>
    </Footer>
  );
});

/**
 * Fills the screen and is the frame in which the header and footer are positioned absolutely.
 */
const Background = variance(View)(({ palette }) => ({
  root: { flex: 1, backgroundColor: palette.blackout },
}));

// Darken the picture behind the white controls, because documents are often white, too.
const Header = variance(SafeAreaLayout)(({ palette, chroma }) => ({
  root: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: chroma(palette.blackout).alpha(SHADE).hex(),
  },
}));

const Footer = variance(SafeAreaLayout)(({ palette, chroma }) => ({
  root: {
    position: "absolute",
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: "center",
    paddingTop: 20,
    backgroundColor: chroma(palette.blackout).alpha(SHADE).hex(),
  },
}));
