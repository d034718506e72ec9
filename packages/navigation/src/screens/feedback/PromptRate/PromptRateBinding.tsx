/*
 * Connects the rating prompt to its state, which receives the navigation actions as functions and
 * so doesn't depend on the navigation library.
 */
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useNavigationGetIsFocused } from "ui";
import { useAppNavigation } from "../../../appNavigation";
import { RateModalBindingStateImpl } from "./RateModalBindingState";
import { RateModalScreen } from "./RateModalScreen";

/** Asks how the user likes the app. */
export const PromptRateBinding = observer(function PromptRateBinding() {
  const root = useRoot();
  const getIsFocused = useNavigationGetIsFocused();
  const appNavigation = useAppNavigation();
  const [state] = useState(
    () =>
      new RateModalBindingStateImpl(root, {
        getIsFocused,
        close: appNavigation.back,
        // Replaces the prompt, so going back from the feedback form doesn't return to it.
        promptFeedback: (rating) => appNavigation.replace("PromptFeedback", { rating }),
      }),
  );
  // The disposer that `subscribe` returns becomes the effect's cleanup. Without it, the countdown
  // could still open the store after the prompt has closed.
  useEffect(() => state.subscribe(), [state]);
  return (
    <RateModalScreen
      rating={state.rating}
      isStoreOffered={state.isRatingGood}
      getSecondsLeft={() => state.secondsLeft}
      onChange={state.changeRating}
      onClose={appNavigation.back}
      onGoToGooglePlay={() => void state.openStore()}
    />
  );
});
