import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { useNavigationGetIsFocused } from "ui";
import { closeScreen, type PhoneScreenProps, replaceScreen, useKeepTyped } from "../../../way";
import { RateModalBindingStateImpl } from "./RateModalBindingState";
import { RateModalScreen } from "./RateModalScreen";

/** Asks how the user likes the app. */
export const PromptRateBinding = observer(function PromptRateBinding(screen: PhoneScreenProps<"PromptRate">) {
  const root = useRoot();
  const getIsFocused = useNavigationGetIsFocused();
  const close = () => closeScreen(screen, root.layoutHelperState.isLarge ? undefined : "ListMenuCategories");
  const latestClose = useRef(close);
  latestClose.current = close;
  const [state] = useState(
    () =>
      new RateModalBindingStateImpl(
        root,
        {
          getIsFocused,
          close: () => latestClose.current(),
          promptFeedback: (rating) => replaceScreen(screen.navigation, "PromptFeedback", { rating }),
        },
        screen.route.params?.rating,
      ),
  );
  useKeepTyped(() => screen.navigation.setParams({ rating: state.rating }));
  useEffect(() => state.subscribe(), [state]);
  return (
    <RateModalScreen
      rating={state.rating}
      isStoreOffered={state.isRatingGood}
      getSecondsLeft={() => state.secondsLeft}
      onChange={state.changeRating}
      onClose={close}
      onGoToGooglePlay={() => void state.openStore()}
    />
  );
});
