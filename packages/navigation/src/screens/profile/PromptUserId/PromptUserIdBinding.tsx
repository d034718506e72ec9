/*
 * A form with one field for the user ID. It uses useSaveAccount directly with the back navigation
 * as its callback, so unlike the nickname form it adds no success message. The submitted change
 * holds the user ID alone, without the name.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET, InputScreen, SafeAreaInset } from "ui";
import { useAppNavigation } from "../../../appNavigation";
import { useSaveAccount } from "../useSaveAccount";

export const PromptUserIdBinding = observer(function PromptUserIdBinding() {
  const { accountStore } = useRoot();
  const strings = useStrings();
  const { save, isSaving } = useSaveAccount(useAppNavigation().back);
  return (
    <InputScreen
      keyboardAvoiding
      insets={SafeAreaInset.BOTTOM}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
      value={accountStore.account?.user_id ?? ""}
      label={strings["profileSettingsScreen.updateUserIdLabel"]}
      placeholder={strings["profileSettingsScreen.updateUserIdPlaceholder"]}
      isSaving={isSaving}
      onSubmit={(userId) => void save({ user_id: userId })}
    />
  );
});
