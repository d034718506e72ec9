/*
 * Shows the e-mail address in a disabled input. Submitting saves nothing and only goes back.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET, InputScreen, SafeAreaInset } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";

/** Shows the user's e-mail address, which can't be changed. */
export const PromptEmailBinding = observer(function PromptEmailBinding({
  route,
}: ScreenProps<"PromptEmail">) {
  // An address in the route's parameters takes precedence over the one in the account. If neither
  // is there, for example because no account is loaded, the field is empty.
  const { accountStore } = useRoot();
  const strings = useStrings();
  return (
    <InputScreen
      disabled
      insets={SafeAreaInset.BOTTOM}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
      testID="email_mobile"
      value={route.params?.email ?? accountStore.account?.email ?? ""}
      label={strings["profileSettingsScreen.updateEmailLabel"]}
      placeholder={strings["profileSettingsScreen.updateEmailPlaceholder"]}
      onSubmit={useAppNavigation().back}
    />
  );
});
