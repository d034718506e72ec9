/*
 * Shows the form for the name and birthdate, filled from the route's parameters, and opens the
 * address form after saving.
 */
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { type TextInput, View } from "react-native";
import { SettingsPage, useFocusInputOnNavigationFocus } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { PersonalForm } from "../personalData";

export const PromptNameAndBirthdateBinding = observer(function PromptNameAndBirthdateBinding({
  route,
}: ScreenProps<"PromptNameAndBirthdate">) {
  const appNavigation = useAppNavigation();
  // Shared by the form, which receives it for its first input, and the hook, which focuses that
  // input when the screen gets the focus.
  const firstInput = useRef<TextInput>(null);
  useFocusInputOnNavigationFocus(firstInput);
  return (
    <SettingsPage keyboardAvoiding>
      <View testID="verif_name" style={{ flexGrow: 1 }}>
        <PersonalForm
          typed={route.params}
          firstInputRef={firstInput}
          submitTestID="pers_info_next_btn"
          onSaved={() => appNavigation.open("PromptResidentialAddress")}
        />
      </View>
    </SettingsPage>
  );
});
