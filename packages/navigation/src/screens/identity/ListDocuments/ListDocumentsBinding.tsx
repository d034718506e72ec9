/*
 * Lists the types of documents with their badges, and leads to the files of a type or to the step
 * that sends the documents for review. The rows and the review step are built from the same
 * verification state, so they can't disagree about it. Sending and cancelling both lead to the
 * personal data, but cancelling goes back to that screen instead of opening it.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { Button, ButtonVariant, SettingsPage } from "ui";
import { InfoTextTag } from "ui/cards";
import { useAppNavigation } from "../../../appNavigation";
import { DocumentListSkeleton, getDocumentRows, SendForReviewStep } from "../documents";
import { useAccountVerificationBindingState } from "../verification";
import { DocumentButton } from "./DocumentButton";

/** The phone layout's screen for the documents that prove the user's identity. */
export const ListDocumentsBinding = observer(function ListDocumentsBinding() {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  // An empty list of types is treated as not loaded yet: the skeleton stays until there is at
  // least one type. The buttons below it are rendered in both cases.
  const state = useAccountVerificationBindingState();
  return (
    <SettingsPage>
      <InfoTextTag>{strings["profileSettingsScreen.verification.documents.topText"]}</InfoTextTag>
      {state.documentTypes.length === 0 ? (
        <DocumentListSkeleton />
      ) : (
        <Rows>
          {getDocumentRows(state, strings).map(({ type, title, badge, Icon, isOpen }) => (
            <DocumentButton
              key={type}
              testID={`${type}_documents`}
              title={title}
              badge={badge}
              Icon={Icon}
              disabled={!isOpen}
              onPress={() => appNavigation.open("IdentityVerificationUploadDocument", { type })}
            />
          ))}
        </Rows>
      )}
      <Bottom>
        <SendForReviewStep
          state={state}
          testID="send_documents_btn"
          onSent={() => appNavigation.open("ListPersonalData")}
        />
        <Button
          testID="cancel_btn_documents"
          variant={ButtonVariant.Danger}
          title={strings["historyPeriodFilterScreen.datepickerTo.cancel"]}
          onPress={() => appNavigation.backTo("ListPersonalData")}
        />
      </Bottom>
    </SettingsPage>
  );
});

const Rows = variance(View)(({ palette }) => ({
  root: { borderTopWidth: 1, borderTopColor: palette.uiSecondary },
}));

/**
 * The automatic top margin moves the buttons to the bottom of the page if the list leaves space.
 */
const Bottom = variance(View)(() => ({ root: { gap: 15, marginTop: "auto" } }));
