import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useNavigationGetIsFocused } from "ui";
import { type ScreenProps, useAppNavigation, useSaveDraft } from "../../../appNavigation";
import { RateModalBindingStateImpl } from "./RateModalBindingState";
import { RateModalScreen } from "./RateModalScreen";

/** Asks how the user likes the app. */
export const PromptRateBinding = observer(function PromptRateBinding({ route }: ScreenProps<"PromptRate">) {
  const root = useRoot();
  const getIsFocused = useNavigationGetIsFocused();
  const way = useAppNavigation();
  const [state] = useState(
    () =>
      new RateModalBindingStateImpl(
        root,
        {
          getIsFocused,
          close: way.back,
          promptFeedback: (rating) => way.replace("PromptFeedback", { rating }),
        },
        route.params?.rating,
      ),
  );
  useSaveDraft(() => way.saveInRoute({ rating: state.rating }));
  useEffect(() => state.subscribe(), [state]);
  return (
    <RateModalScreen
      rating={state.rating}
      isStoreOffered={state.isRatingGood}
      getSecondsLeft={() => state.secondsLeft}
      onChange={state.changeRating}
      onClose={way.back}
      onGoToGooglePlay={() => void state.openStore()}
    />
  );
});
