/*
 * A form with one field that is given the account's current name and submits the new one. The
 * saving is left to useSaveNickname, which shows a message on success and then calls the back
 * navigation passed to it.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET, InputScreen, SafeAreaInset } from "ui";
import { useAppNavigation } from "../../../appNavigation";
import { useSaveNickname } from "./useSaveNickname";

export const PromptNicknameBinding = observer(function PromptNicknameBinding() {
  // While there is no account, the field gets an empty string.
  const { accountStore } = useRoot();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const { save, isSaving } = useSaveNickname(appNavigation.back);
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
