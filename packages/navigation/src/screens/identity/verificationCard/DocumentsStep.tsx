/*
 * Shows one row per document type with the status of the user's document, and below the rows the
 * button that sends everything for review. The rows are derived from the shared verification
 * state, so they follow its changes through `observer`. Pressing a row opens the upload screen for
 * its type, and a successful send is followed by going back.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Fragment } from "react";
import { View } from "react-native";
import { BodyTag, Divider, FramedRows, InfoTextTag } from "ui/cards";
import { useAppNavigation } from "../../../appNavigation";
import { DocumentListSkeleton, getDocumentRows, SendForReviewStep } from "../documents";
import { useAccountVerificationBindingState } from "../verification";
import { VerificationTouchableListItem } from "../verificationRow";
import { VerificationStepHeader } from "./VerificationStepHeader";

/**
 * The last step of the verification: the documents that prove the user's identity, and the button that sends
 * everything.
 */
export const DocumentsStep = observer(function DocumentsStep() {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  // The hook also loads the data. `documentTypes` stays empty until both the types and the user's
  // documents are there, so an empty list is taken as still loading and shows the skeleton instead
  // of rows.
  const state = useAccountVerificationBindingState();
  return (
    <>
      <VerificationStepHeader
        title={strings["profileSettingsScreen.verification.documents.title"]}
        number={3}
        backTestID="back_scrn_btn"
      />
      <BodyTag>
        <InfoTextTag withBottom>
          {strings["profileSettingsScreen.verification.documents.topText"]}
        </InfoTextTag>
        {state.documentTypes.length === 0 ? (
          <DocumentListSkeleton />
        ) : (
          <FramedRows>
            {getDocumentRows(state, strings).map(({ type, title, badge, Icon, isOpen }, index) => (
              <Fragment key={type}>
                {index > 0 && <Divider />}
                <VerificationTouchableListItem
                  large
                  isLabelLarge
                  isInlineValue
                  testID={`documents_${type}`}
                  label={title}
                  badge={badge}
                  disabled={!isOpen}
                  Icon={Icon}
                  onPress={() => appNavigation.open("IdentityVerificationUploadDocument", { type })}
                />
              </Fragment>
            ))}
          </FramedRows>
        )}
        <Bottom>
          <SendForReviewStep state={state} testID="send_btn_documents" onSent={appNavigation.back} />
        </Bottom>
      </BodyTag>
    </>
  );
});

/**
 * The automatic margin takes up the free height and pushes the button to the bottom when there are
 * few rows. The padding keeps a distance of 10 when no height is left.
 */
const Bottom = variance(View)(() => ({ root: { gap: 6, marginTop: "auto", paddingTop: 10 } }));
