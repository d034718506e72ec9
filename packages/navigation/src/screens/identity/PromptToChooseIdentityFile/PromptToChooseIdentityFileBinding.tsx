/*
 * Offers three sources for a new file of the given document type. The camera replaces this sheet
 * with its own screen, while the library and the phone's files go through `chooseFrom`, which
 * passes a function that picks the file to `upload`. During an upload all three buttons are
 * disabled, and the chosen source decides which one shows the progress.
 */
import { device, PermissionStatus } from "common";
import { variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { InfoTextTag } from "ui/cards";
import { CameraSvg, DotsHorizontalSvg, FolderSvg } from "ui/icons";
import { PromptSheet, type ScreenProps, useAppNavigation } from "../../../appNavigation";
import {
  getVerificationFileFromFs,
  getVerificationFileFromImageLibrary,
  useUploadAndGoBack,
} from "../verificationFiles";
import { ButtonChooseFile } from "./ButtonChooseFile";

type Source = "library" | "files";

/** Lets the user add a file to a document, from the camera, the photo library or the phone's files. */
export const PromptToChooseIdentityFileBinding = observer(function PromptToChooseIdentityFileBinding({
  route,
}: ScreenProps<"PromptToChooseIdentityFile">) {
  const { permissionQueueProtector } = useRoot();
  const strings = useStrings();
  const { type = "" } = route.params ?? {};
  // Keeps its value after an upload, which does no harm because it is only read together with
  // `isUploading`.
  const [source, setSource] = useState<Source>();

  const appNavigation = useAppNavigation();
  const { upload, isUploading } = useUploadAndGoBack(type);

  // Resolves to `undefined` if the permission is denied, so there is no file to upload.
  const pickPhoto = async () => {
    const { status, canAskAgain } = await permissionQueueProtector.requestPermission(() =>
      device.picker.requestPhotoPermission(),
    );
    // Only a clear denial stops here. With any other status the library opens.
    if (status !== PermissionStatus.DENIED) {
      return getVerificationFileFromImageLibrary();
    }
    // If the app can still ask, this sheet stays open and the next press requests the permission
    // again. Otherwise, the explanation takes its place, so going back doesn't lead to this sheet.
    if (!canAskAgain) {
      appNavigation.replace("PromptDocumentPermission", { permissionKind: "gallery" });
    }
    return undefined;
  };
  const chooseFrom = (next: Source) => {
    setSource(next);
    // The function is passed without being called, so the permission request and the picker run
    // under the control of `upload`.
    void upload(next === "library" ? pickPhoto : getVerificationFileFromFs);
  };

  return (
    <PromptSheet
      title={strings["profileSettingsScreen.verification.choose.title"]}
      onClose={appNavigation.back}
    >
      <Body>
        <InfoTextTag>{strings["verification.upload.photo"]}</InfoTextTag>
        <ButtonChooseFile
          title={strings["profileSettingsScreen.verification.choose.photo"]}
          Icon={CameraSvg}
          disabled={isUploading}
          onPress={() => appNavigation.replace("ShowDocumentCamera", { documentTypeId: type })}
        />
        <ButtonChooseFile
          title={strings["profileSettingsScreen.verification.choose.library"]}
          Icon={FolderSvg}
          disabled={isUploading}
          isLoading={isUploading && source === "library"}
          onPress={() => chooseFrom("library")}
        />
        <ButtonChooseFile
          title={strings["profileSettingsScreen.verification.choose.browse"]}
          Icon={DotsHorizontalSvg}
          disabled={isUploading}
          isLoading={isUploading && source === "files"}
          onPress={() => chooseFrom("files")}
        />
      </Body>
    </PromptSheet>
  );
});

const Body = variance(View)(() => ({ root: { gap: 15 } }));
