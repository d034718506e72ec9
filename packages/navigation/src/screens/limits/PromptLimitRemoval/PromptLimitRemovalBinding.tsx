import { type NavigationProp, type ParamListBase, useNavigation } from "@react-navigation/native";
import { hasRouteInHistory, LimitRemovalAction, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { PromptSheet, useAppNavigation, withRouteParams } from "../../../appNavigation";
import { ConfirmationPrompt } from "../../../parts";
import { LimitCard } from "../cards/LimitCard";
import { type LimitRemoval, useDeleteLimit } from "../changes";
import { useLimitNavigation } from "../useLimitNavigation";

/**
 * Asks the user for confirmation before removing a limit or cancelling a change, in a sheet on the phone or inside the
 * card in wide windows.
 */
export const LimitRemovalConfirmation = observer(function LimitRemovalConfirmation(removal: LimitRemoval) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { lists, leave, leaveAfterChange } = useLimitNavigation();
  const limit = lists?.getLimit(removal.limitId);
  const goBack = lists ? () => leave(limit) : appNavigation.back;
  const { submit, cancel, isSending, getError } = useDeleteLimit(
    () => appNavigation.replace("PromptOtpToLimitRemoval", removal),
    () => {
      // On the phone, return to the list of all limits if the user started there. The list replaces this prompt, so the
      // back button then opens the limits of this wallet.
      if (!lists && hasRouteInHistory(navigation.getState(), "ListLimits")) {
        appNavigation.replace("ListLimits");
      } else {
        leaveAfterChange(limit);
      }
    },
  );
  const isDeletion = removal.action === LimitRemovalAction.Delete;
  const title = strings[isDeletion ? "currencyLimitScreen.disableLimit" : "currencyLimitScreen.cancelChange"];
  const prompt = (
    <ConfirmationPrompt
      text={isDeletion ? strings["currencyLimitScreen.warningLabel"] : undefined}
      error={getError()}
      yes={{ title: strings["currencyLimitScreen.yesButton"], testID: "disable-submit-btn" }}
      no={{ title: strings["currencyLimitScreen.cancelButton"], testID: "cancel-submit-btn" }}
      isSending={isSending}
      onConfirm={() => void submit(removal)}
      onBack={goBack}
    />
  );
  return lists ? (
    <LimitCard title={title} onBack={goBack}>
      {prompt}
    </LimitCard>
  ) : (
    <PromptSheet title={title} onCloseStart={cancel} onClose={goBack}>
      {prompt}
    </PromptSheet>
  );
});

export const PromptLimitRemovalBinding = withRouteParams(LimitRemovalConfirmation);
