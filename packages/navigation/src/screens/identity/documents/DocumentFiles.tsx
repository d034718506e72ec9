/*
 * Renders what the user sees for one document: its uploaded files as rows, the reason the last
 * file was rejected, and an upload button. The component keeps no state of its own. The caller
 * passes in the document, the error and the upload progress, and gets presses back through
 * callbacks. If a document exists and can't take another file, a centred text replaces the button.
 */
import type { AccountDocument, OpaqueId } from "api";
import { variance } from "common/views";
import { fileCanBeUploadedForDocument, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { View } from "react-native";
import {
  Button,
  ButtonIconPosition,
  ButtonVariant,
  FormError,
  SettingsGroupTitle,
  useIsDimensions,
} from "ui";
import { FramedRows, InfoTextTag } from "ui/cards";
import { UploadSvg } from "ui/icons";
import { useHandleVerificationFileError, type VerificationFileError } from "../verificationFiles";
import { UploadedResultItem } from "./UploadedResultItem";

interface Props {
  /**
   * Undefined means that there is no document yet. The upload button is then still shown, because
   * the check for another file only runs on an existing document.
   */
  document?: AccountDocument;
  /** Why the last file was rejected. */
  error?: VerificationFileError;
  isUploading: boolean;
  uploadTestID: string;
  onUploadPress: () => void;
  /**
   * Gets the file's name next to the document's id. The name is also the row's key, so names must
   * be unique within a document.
   */
  onDeletePress: (documentId: OpaqueId, file: string) => void;
  /** Shown below the upload button. */
  children?: ReactNode;
}

/** The files of a document, and a button that adds another file. */
export const DocumentFiles = observer(function DocumentFiles({
  document,
  error,
  isUploading,
  uploadTestID,
  onUploadPress,
  onDeletePress,
  children,
}: Props) {
  const strings = useStrings();
  const isLarge = useIsDimensions("lg");
  // A document with an empty list counts as having no files. Large windows then still show the
  // group title without rows, while smaller ones leave out the whole group.
  const hasFiles = document !== undefined && document.files.length > 0;
  const errorText = useHandleVerificationFileError()(error);
  return (
    <Body>
      <InfoTextTag>{strings["profileSettingsScreen.verification.upload.topText"]}</InfoTextTag>
      {(hasFiles || isLarge) && (
        <View>
          <SettingsGroupTitle first title={strings["profileSettingsScreen.verification.upload.formTitle"]} />
          {hasFiles && (
            <FramedRows>
              {document.files.map(({ name, created_at }, index) => (
                <UploadedResultItem
                  key={name}
                  file={name}
                  isFirst={index === 0}
                  uploadedAt={created_at}
                  onDelete={() => onDeletePress(document.id, name)}
                />
              ))}
            </FramedRows>
          )}
        </View>
      )}
      <FormError testID="upload_error_text">{errorText}</FormError>
      <Bottom>
        {document && !fileCanBeUploadedForDocument(document) ? (
          <InfoTextTag style={{ textAlign: "center" }}>{strings["DocumentsScreen.text"]}</InfoTextTag>
        ) : (
          <Button
            testID={uploadTestID}
            variant={ButtonVariant.PrimaryLight}
            title={strings["profileSettingsScreen.verification.upload.submit"]}
            Icon={UploadSvg}
            iconPosition={ButtonIconPosition.Right}
            isLoading={isUploading}
            onPress={onUploadPress}
          />
        )}
        {children}
      </Bottom>
    </Body>
  );
});

const Body = variance(View)(() => ({ root: { flexGrow: 1, gap: 15 } }));

/**
 * The automatic top margin takes up the free height of the body, which keeps the button at the
 * bottom even if there are few files.
 */
const Bottom = variance(View)(() => ({ root: { gap: 20, marginTop: "auto" } }));
