/*
 * Chooses which step of the identity verification the wide profile shows. The step is itself a
 * route, stored in the focusedVerification param of the profile page, and goTo replaces it, which
 * renders the next step. The verification state is created once here and handed to the steps, so
 * they work on the same data.
 */
import { CommonActions, type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { type FocusedParams, ProfileCard, type Route, RouteKind, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Verification } from "../overview";
import { DeleteFileQuestion } from "../PromptToDeleteDocumentFile";
import { PersonalForm } from "../personalData";
import { useAccountVerificationBindingState } from "../verification";
import { AddressStep } from "./AddressStep";
import { DocumentsStep } from "./DocumentsStep";
import { StepCard } from "./StepCard";
import { UploadDocumentStep } from "./UploadDocumentStep";

/** Identity verification in the wide profile: the steps that are screens on the phone. The page's route holds the step. */
export const VerificationCard = observer(function VerificationCard() {
  const strings = useStrings();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ ShowProfile: FocusedParams | undefined }>>();
  const state = useAccountVerificationBindingState();
  // Undefined when the page was opened without params or without a step. The switch then takes its
  // default branch.
  const step = params?.focusedVerification;
  // setParams merges into the page's current params, so the others are kept and no screen is
  // pushed. The step is replaced as a whole: params of the previous step are gone unless the new
  // one carries them.
  const goTo = (next: Route) =>
    navigation.dispatch(
      CommonActions.setParams({ focusedCard: ProfileCard.Verification, focusedVerification: next }),
    );

  switch (step?.kind) {
    // For a key present in both, step.state wins over step.params, because it is spread last.
    // Typed values are kept by writing them back as params of the same step.
    case RouteKind.PROMPT_NAME_AND_BIRTHDATE_ROUTE:
      return (
        <StepCard
          title={strings["profileSettingsScreen.verification.personInfo.title"]}
          number={1}
          onBack={() => goTo({ kind: RouteKind.LIST_PERSONAL_DATA_ROUTE })}
        >
          <PersonalForm
            state={state}
            typed={{ ...step.params, ...step.state }}
            keep={(typed) => goTo({ kind: step.kind, params: typed })}
            submitTestID="verif_next_btn_personal_info"
            onSaved={() => goTo({ kind: RouteKind.PROMPT_RESIDENTIAL_ADDRESS_ROUTE })}
          />
        </StepCard>
      );
    // Both kinds share one branch, so React keeps the same AddressStep, and the form in it, while
    // the user chooses a country.
    case RouteKind.PROMPT_RESIDENTIAL_ADDRESS_ROUTE:
    case RouteKind.PROMPT_IDENTITY_VERIFICATION_ADDRESS_ROUTE:
      return (
        <AddressStep
          state={state}
          typed={{ ...step.params, ...step.state }}
          isCountryAsked={step.kind === RouteKind.PROMPT_IDENTITY_VERIFICATION_ADDRESS_ROUTE}
          goTo={goTo}
        />
      );
    case RouteKind.LIST_DOCUMENTS_ROUTE:
      return <DocumentsStep state={state} goTo={goTo} />;
    case RouteKind.IDENTITY_VERIFICATION_UPLOAD_DOCUMENT_ROUTE:
      return <UploadDocumentStep state={state} type={step.params?.type} goTo={goTo} />;
    case RouteKind.PROMPT_TO_DELETE_DOCUMENT_FILE_ROUTE: {
      // Deletion, failure and going back all end at the list of documents.
      const goToDocuments = () => goTo({ kind: RouteKind.LIST_DOCUMENTS_ROUTE });
      return (
        <StepCard
          title={strings["deleteIdentityUploadedDocument.title"]}
          backTestID="back_scrn_btn"
          onBack={goToDocuments}
        >
          <DeleteFileQuestion
            {...step.params}
            onDeleted={goToDocuments}
            onFailed={goToDocuments}
            onBack={goToDocuments}
          />
        </StepCard>
      );
    }
    // Also handles LIST_PERSONAL_DATA_ROUTE, to which the first two steps go back.
    default:
      return <Verification state={state} goTo={goTo} />;
  }
});
