/*
 * Edits the nickname in a single input that starts from the name in accountStore. As an observer
 * it renders again when the account changes, and without an account the input starts empty.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET, InputScreen, SafeAreaInset } from "ui";
import { closeScreen, type PhoneScreenProps } from "../../../helpers";
import { useSaveName } from "./useSaveName";

export const PromptNicknameBinding = observer(function PromptNicknameBinding(
  screen: PhoneScreenProps<"PromptNickname">,
) {
  const { accountStore } = useRoot();
  const strings = useStrings();
  // The screen closes only through this callback, which useSaveName calls after the server has
  // accepted the change. After a refusal the error is shown and the input stays open.
  const { save, isSaving } = useSaveName(() => closeScreen(screen));
  return (
    <InputScreen
      keyboardAvoiding
      insets={SafeAreaInset.BOTTOM}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
      value={accountStore.account?.name ?? ""}
      label={strings["profileSettingsScreen.updateNicknameLabel"]}
      placeholder={strings["profileSettingsScreen.updateNicknamePlaceholder"]}
      isSaving={isSaving}
      onSubmit={(name) => void save({ name })}
    />
  );
});
