import { CommonActions, useIsFocused } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import type { PhoneScreenProps } from "../../../way";
import { ActiveSessionsScreen } from "./ActiveSessionsScreen";
import { useActiveSessionsBindingState } from "./useActiveSessionsBindingState";

export const ListActiveSessionsBinding = observer(function ListActiveSessionsBinding({
  navigation,
}: PhoneScreenProps<"ListActiveSessions">) {
  const { current, other } = useActiveSessionsBindingState();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) {
      // The question that came along from a wide window has been answered.
      navigation.dispatch(CommonActions.setParams({ promptConfirmationToEndSession: undefined }));
    }
  }, [isFocused, navigation]);
  return (
    <ActiveSessionsScreen
      current={current}
      other={other}
      promptConfirmationToEndSession={(sessionId) =>
        navigation.navigate("PromptSessionDeletion", { sessionId })
      }
    />
  );
});
