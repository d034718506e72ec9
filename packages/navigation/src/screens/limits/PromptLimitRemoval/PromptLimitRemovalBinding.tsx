import { type NavigationProp, type ParamListBase, useNavigation } from "@react-navigation/native";
import { compact } from "common";
import { hasRouteInHistory, LimitRemovalAction, useRoot, useStrings, WalletLimitPeriod } from "core";
import { observer } from "mobx-react-lite";
import { useCallback, useState } from "react";
import {
  PromptSheet,
  useAppNavigation,
  useIsOpenedByLink,
  useLeaveScreenWhen,
  withRouteParams,
} from "../../../appNavigation";
import { useRetryUntilLoaded } from "../../../loading";
import { ConfirmationPrompt } from "../../../parts";
import { LimitCard } from "../cards/LimitCard";
import { type LimitRemoval, useDeleteLimit } from "../changes";
import { ListLimitsBindingState } from "../ListLimits/ListLimitsBindingState";
import { useLimitNavigation } from "../useLimitNavigation";

/**
 * Returns the name of the limit if a link has opened the prompt, because the user hasn't chosen that limit themselves.
 * The user can't confirm until the name has been loaded. Calls `leave` if there is no such limit.
 */
function useLinkedLimit(id: string, leave: () => void) {
  const root = useRoot();
  const strings = useStrings();
  const isLinked = useIsOpenedByLink();
  const [state] = useState(() => new ListLimitsBindingState(root));
  useRetryUntilLoaded(
    useCallback(
      async (signal) => {
        if (!isLinked) {
          return true;
        }
        await state.refresh({ signal });
        return state.limits !== undefined;
      },
      [isLinked, state],
    ),
  );
  const limit = state.getLimit(id);
  useLeaveScreenWhen(state.limits !== undefined && !limit, leave);
  const period = limit?.period === WalletLimitPeriod.Monthly ? "limitMonthlyInfo" : "limitDailyInfo";
  const name = limit && `${limit.currency}: ${strings[`limitsSettingsScreen.${period}`]}`;
  return { name, isLoading: isLinked && !limit };
}

/**
 * Asks the user for confirmation before removing a limit or cancelling a change, in a sheet on the phone or inside the
 * card in wide windows.
 */
export const LimitRemovalConfirmation = observer(function LimitRemovalConfirmation(removal: LimitRemoval) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { lists, showWallet, showChanged } = useLimitNavigation();
  const limit = lists?.getLimit(removal.limitId);
  const goBack = lists ? () => showWallet(limit) : appNavigation.back;
  const { submit, cancel, isSending, getError } = useDeleteLimit(
    () => appNavigation.replace("PromptOtpToLimitRemoval", removal),
    () => {
      // If the list of all limits is already open on the phone, show it again in place of this prompt. The back button
      // then returns to the wallet's own limits, which stay open below.
      if (!lists && hasRouteInHistory(navigation.getState(), "ListLimits")) {
        appNavigation.replace("ListLimits");
      } else {
        showChanged(limit);
      }
    },
  );
  const linked = useLinkedLimit(removal.limitId, showWallet);
  const isDeletion = removal.action === LimitRemovalAction.Delete;
  const title = strings[isDeletion ? "currencyLimitScreen.disableLimit" : "currencyLimitScreen.cancelChange"];
  const texts = compact([linked.name, isDeletion ? strings["currencyLimitScreen.warningLabel"] : undefined]);
  const prompt = (
    <ConfirmationPrompt
      text={texts.join("\n") || undefined}
      error={getError()}
      yes={{ title: strings["currencyLimitScreen.yesButton"], testID: "disable-submit-btn" }}
      no={{ title: strings["currencyLimitScreen.cancelButton"], testID: "cancel-submit-btn" }}
      isSending={isSending || linked.isLoading}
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
