/*
 * Chooses the view for the current step of the IP lists in the wide settings and puts the matching
 * header above it. The list leads to the forms, a form or question leads to a code step if a code
 * is needed, and each way back ends at the list that the step's type names. What is typed into a
 * form is written to the navigation params, so the step itself carries it.
 */
import { CommonActions, useNavigation } from "@react-navigation/native";
import { IpType } from "api";
import { getAddIpFaqLink, type Route, RouteKind, urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { BodyTag, CardHeader, HelpButton } from "ui/cards";
import { useSecuritySteps } from "../../security/steps";
import { AddIpScreen } from "./AddIpScreen";
import { ClearAllowedListQuestion } from "./ClearAllowedListQuestion";
import { DeleteIpQuestion, getDeletionTitle } from "./DeleteIpQuestion";
import type { TypedIp } from "./IpForm";
import { IpListScreen } from "./IpListScreen";
import { IpModal } from "./IpModal";
import { AddIpCode, ClearAllowedListCode, DeleteIpCode, UpdateIpCode } from "./IpSettingsOtpCard";
import { useClearAllowedIpList } from "./ipChanges";
import { getIpList } from "./ipLists";

/** A step of the lists in the wide settings' card, where each leads back to its list. */
export const IpListStep = observer(function IpListStep({ step }: { step: Route }) {
  const { location } = useRoot();
  const strings = useStrings();
  const navigation = useNavigation();
  const steps = useSecuritySteps();
  // Returns a handler instead of navigating at once, so that it can be passed as `onBack`
  // directly. For `IpType.Blocked`, the handler goes back to the screen configured for the blocked
  // list.
  const toList = (type: IpType) => () => steps.backTo(getIpList(type).screen);
  // Stores what has been typed in the params of the current step. `setParams` merges only the top
  // level, so the whole step is passed again, with its kind and its other params; otherwise they
  // would be lost. Typed values come last and replace older ones of the same name.
  const keep = (typed: TypedIp) =>
    navigation.dispatch(
      CommonActions.setParams({ focusedSessions: { ...step, params: { ...step.params, ...typed } } }),
    );
  // The checks on `kind` also narrow the type of `step.params`, so read the params inside a case,
  // not before the switch.
  switch (step.kind) {
    case RouteKind.LIST_ALLOWED_IPS_ROUTE:
      return <IpListCard type={IpType.Allowed} />;
    case RouteKind.LIST_BLOCKED_IPS_ROUTE:
      return <IpListCard type={IpType.Blocked} />;
    case RouteKind.PROMPT_ADD_IP_ROUTE: {
      const { type } = step.params;
      return (
        <>
          <CardHeader title={strings[getIpList(type).newTitle]} onBack={toList(type)}>
            <HelpButton onPress={() => void location.open(getAddIpFaqLink(type))} />
          </CardHeader>
          <AddIpScreen {...step.params} keep={keep} />
        </>
      );
    }
    case RouteKind.PROMPT_UPDATE_IP_ROUTE:
      return (
        <>
          <CardHeader title={strings["lgSecureSettingsScreen.editIp"]} onBack={toList(step.params.type)} />
          <IpModal {...step.params} keep={keep} />
        </>
      );
    case RouteKind.PROMPT_TO_DELETE_IP_ROUTE: {
      // Shared by the header and the question, so that the back button and the negative answer
      // lead to the same place.
      const onBack = toList(step.params.type);
      return (
        <>
          <CardHeader title={getDeletionTitle(strings, step.params)} onBack={onBack} />
          <BodyTag>
            <DeleteIpQuestion
              {...step.params}
              yesTestId="rem-submit-btn"
              noTestId="rem-cancel-btn"
              onBack={onBack}
            />
          </BodyTag>
        </>
      );
    }
    case RouteKind.PROMPT_TO_CLEAR_ALLOWED_LIST_ROUTE:
      return <PromptClearAllowedListCard />;
    case RouteKind.PROMPT_OTP_TO_ADD_IP_ROUTE:
      return <AddIpCode {...step.params} onBack={toList(step.params.type)} />;
    case RouteKind.PROMPT_OTP_TO_UPDATE_IP_ROUTE:
      return <UpdateIpCode {...step.params} onBack={toList(step.params.type)} />;
    case RouteKind.PROMPT_OTP_TO_DELETE_IP_ROUTE:
      return <DeleteIpCode {...step.params} onBack={toList(step.params.type)} />;
    case RouteKind.PROMPT_OTP_TO_CLEAR_ALLOWED_LIST_ROUTE:
      // This step has no params. The way back is the blocked list, because the prompt to clear the
      // allowed list is opened there.
      return <ClearAllowedListCode onBack={toList(IpType.Blocked)} />;
    default:
      // Steps of other kinds render nothing here.
      return null;
  }
});

/**
 * The list is the first step, so its back button leaves the steps under `focusedSessions` instead
 * of going to another list.
 */
const IpListCard = observer(function IpListCard({ type }: { type: IpType }) {
  const { location } = useRoot();
  const strings = useStrings();
  const steps = useSecuritySteps();
  const { title, helpTestId } = getIpList(type);
  return (
    <>
      <CardHeader title={strings[title]} onBack={() => steps.leave("focusedSessions")}>
        <HelpButton testID={helpTestId} onPress={() => void location.open(urlLinks.ipListsFaq)} />
      </CardHeader>
      <IpListScreen type={type} />
    </>
  );
});

/**
 * The request lives here rather than in the question, which only displays its progress. No third
 * callback is needed: if the change fails, the card stays and the user can try again or go back.
 */
const PromptClearAllowedListCard = observer(function PromptClearAllowedListCard() {
  const strings = useStrings();
  const steps = useSecuritySteps();
  const toList = () => steps.backTo("ListBlockedIp");
  const { submit, isSending } = useClearAllowedIpList(
    () => steps.replace("PromptOtpToClearAllowedList"),
    toList,
  );
  return (
    <>
      <CardHeader title={strings["cleanWhiteListModal.title"]} onBack={toList} />
      <BodyTag>
        <ClearAllowedListQuestion isSending={isSending} onConfirm={() => void submit()} onBack={toList} />
      </BodyTag>
    </>
  );
});
