import { useIsFocused } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useAppNavigation } from "../../../appNavigation";
import { ActiveSessionsScreen } from "./ActiveSessionsScreen";
import { useActiveSessionsBindingState } from "./useActiveSessionsBindingState";

export const ListActiveSessionsBinding = observer(function ListActiveSessionsBinding() {
  const { current, other } = useActiveSessionsBindingState();
  const appNavigation = useAppNavigation();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) {
      // The prompt to end a session isn't open now, so remove its parameter. Otherwise, the prompt would reopen when
      // the layout changes.
      appNavigation.saveInRoute({ promptConfirmationToEndSession: undefined });
    }
  }, [isFocused, appNavigation]);
  return (
    <ActiveSessionsScreen
      current={current}
      other={other}
      promptConfirmationToEndSession={(sessionId) =>
        appNavigation.open("PromptSessionDeletion", { sessionId })
      }
    />
  );
});
