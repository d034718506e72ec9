import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { BottomSheet } from "ui";
import { useAppNavigation } from "../../../appNavigation";
import { PromptSignOutScreen } from "./PromptSignOutScreen";

export const PromptSignOutBinding = observer(function PromptSignOutBinding() {
  const { authHelper } = useRoot();
  const way = useAppNavigation();
  return (
    <BottomSheet onClose={way.back}>
      <PromptSignOutScreen
        // A refusal leaves the question. Who is out meets none of these screens again.
        onConfirm={() => void authHelper.signOut({ reason: "PromptSignOutBinding" })}
        onCancel={way.back}
      />
    </BottomSheet>
  );
});
