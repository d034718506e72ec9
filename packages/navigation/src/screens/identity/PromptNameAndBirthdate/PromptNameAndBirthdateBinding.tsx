import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { type TextInput, View } from "react-native";
import { SettingsPage, useFocusInputOnNavigationFocus } from "ui";
import type { PhoneScreenProps } from "../../../way";
import { PersonalForm } from "../personalData";
import { useAccountVerificationBindingState } from "../verification";

export const PromptNameAndBirthdateBinding = observer(function PromptNameAndBirthdateBinding({
  navigation,
  route,
}: PhoneScreenProps<"PromptNameAndBirthdate">) {
  const state = useAccountVerificationBindingState();
  const firstInput = useRef<TextInput>(null);
  useFocusInputOnNavigationFocus(firstInput);
  return (
    <SettingsPage keyboardAvoiding>
      <View testID="verif_name" style={{ flexGrow: 1 }}>
        <PersonalForm
          state={state}
          typed={route.params}
          keep={(typed) => navigation.setParams(typed)}
          firstInputRef={firstInput}
          submitTestID="pers_info_next_btn"
          onSaved={() => navigation.navigate("PromptResidentialAddress")}
        />
      </View>
    </SettingsPage>
  );
});
