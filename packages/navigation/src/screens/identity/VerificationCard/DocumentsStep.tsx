/*
 * Renders step three of the wide verification card: one row for each document type, and the button
 * that sends the documents for review. While the state has no document types, a skeleton takes the
 * place of the rows. Pressing a row puts the upload step and the row's type into the route through
 * goTo.
 */
import { variance } from "common/views";
import { type Route, RouteKind, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Fragment } from "react";
import { View } from "react-native";
import { Divider, InfoTextTag } from "ui/cards";
import { ArrowRightSvg } from "ui/icons";
import { DocumentListSkeleton, getDocumentRows, SendToReview } from "../documents";
import { VerificationTouchableListItem } from "../VerificationTouchableListItem";
import type { AccountVerificationBindingState } from "../verification";
import { StepCard } from "./StepCard";

interface Props {
  state: AccountVerificationBindingState;
  goTo: (step: Route) => void;
}

/** What proves who the user is, and the end of the verification. */
export const DocumentsStep = observer(function DocumentsStep({ state, goTo }: Props) {
  const strings = useStrings();
  // Used for the back button and after sending. VerificationCard has no case for this kind, so its
  // default branch shows the verification's first view.
  const goToStart = () => goTo({ kind: RouteKind.LIST_PERSONAL_DATA_ROUTE });
  // A divider precedes each row but the first, so three rows get two dividers. Rows that aren't
  // open stay visible but can't be pressed.
  return (
    <StepCard
      title={strings["profileSettingsScreen.verification.documents.title"]}
      number={3}
      backTestID="back_scrn_btn"
      onBack={goToStart}
    >
      <InfoTextTag withBottom>{strings["profileSettingsScreen.verification.documents.topText"]}</InfoTextTag>
      {state.documentTypes.length === 0 ? (
        <DocumentListSkeleton />
      ) : (
        <Box>
          {getDocumentRows(state, strings).map(({ type, title, badge, isOpen }, index) => (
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
                Icon={ArrowRightSvg}
                onPress={() =>
                  goTo({ kind: RouteKind.IDENTITY_VERIFICATION_UPLOAD_DOCUMENT_ROUTE, params: { type } })
                }
              />
            </Fragment>
          ))}
        </Box>
      )}
      <Bottom>
        <SendToReview state={state} testID="send_btn_documents" onSent={goToStart} />
      </Bottom>
    </StepCard>
  );
});

/**
 * Hiding the overflow clips the rows to the rounded corners.
 */
const Box = variance(View)(({ palette }) => ({
  root: { overflow: "hidden", borderWidth: 1, borderColor: palette.uiSecondary, borderRadius: 10 },
}));

/**
 * The automatic margin pushes the button to the bottom when the list is short. When the list is
 * long, the padding still keeps a gap of 10.
 */
const Bottom = variance(View)(() => ({ root: { gap: 6, marginTop: "auto", paddingTop: 10 } }));
