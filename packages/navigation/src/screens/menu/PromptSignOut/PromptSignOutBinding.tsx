import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { BottomSheet } from "ui";
import { useAppNavigation } from "../../../appNavigation";
import { PromptSignOutScreen } from "./PromptSignOutScreen";

export const PromptSignOutBinding = observer(function PromptSignOutBinding() {
  const { authHelper } = useRoot();
  const appNavigation = useAppNavigation();
  return (
    <BottomSheet onClose={appNavigation.back}>
      <PromptSignOutScreen
        // Don't close the sheet here. It stays open if the sign-out fails, and disappears with all other screens if it
        // succeeds.
        onConfirm={() => void authHelper.signOut({ reason: "PromptSignOutBinding" })}
        onCancel={appNavigation.back}
      />
    </BottomSheet>
  );
});
