/*
 * Draws the inputs for the first name, last name and date of birth, with one shared error line
 * below them. Each input shows a value from the form state and passes edits back through its
 * setter, so the date reappears already formatted. Errors come from `errorMap`, which is undefined
 * until the user submits and again after the next edit. Creating the state, saving and the busy
 * flag are left to `usePersonalForm`, and the surrounding `AccountDataForm` gets the submit
 * handler.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { Ref } from "react";
import type { TextInput } from "react-native";
import { Input, InputType, InputVariant, LiveRegionText } from "ui";
import { AccountDataForm } from "../forms";
import { BIRTHDAY_ERROR_TO_LOCALE } from "./birthday";
import { type PersonalFormProps, usePersonalForm } from "./usePersonalForm";

const FIRST_NAME_LENGTH = 30;
const LAST_NAME_LENGTH = 30;
/**
 * Counts the dashes as well as the digits: 1990-01-01 has eight digits and two dashes.
 */
const BIRTHDAY_LENGTH = 10;

interface Props extends PersonalFormProps {
  submitTestID: string;
  firstInputRef?: Ref<TextInput>;
}

/** Asks for the name and the date of birth. */
export const PersonalForm = observer(function PersonalForm({ submitTestID, firstInputRef, ...form }: Props) {
  const strings = useStrings();
  const { formState, isSaving, handleSubmit } = usePersonalForm(form);
  const { errorMap } = formState;
  // The form has a single error line, so a missing name takes precedence over a wrong birthday.
  // With an empty last name and an underage birthday, both inputs are marked, but the text is the
  // one for "Empty".
  const isNameMissing = errorMap?.firstName || errorMap?.lastName;
  const error = isNameMissing ? "Empty" : errorMap?.birthday;
  return (
    <AccountDataForm
      text="profileSettingsScreen.verificationInfoText"
      submitText="profileSettingsScreen.nextButton"
      submitTestID={submitTestID}
      isSaving={isSaving}
      onSubmit={handleSubmit}
    >
      <Input
        ref={firstInputRef}
        testID="verif_first_name_input"
        label={`${strings["profileSettingsScreen.verificationLabel"]} *`}
        accessibilityLabel={strings["profileSettingsScreen.verificationPlaceholderFirst"]}
        placeholder={strings["profileSettingsScreen.verificationPlaceholderFirst"]}
        autoComplete="given-name"
        maxLength={FIRST_NAME_LENGTH}
        variant={getInputVariant(errorMap?.firstName)}
        value={formState.firstName}
        onChangeText={formState.setFirstName}
      />
      <Input
        testID="verif_last_name_input"
        placeholder={strings["profileSettingsScreen.verificationPlaceholderSecond"]}
        autoComplete="family-name"
        maxLength={LAST_NAME_LENGTH}
        variant={getInputVariant(errorMap?.lastName)}
        value={formState.lastName}
        onChangeText={formState.setLastName}
      />
      <Input
        testID="verif_birth_date_input"
        type={InputType.Numeric}
        label={`${strings["profileSettingsScreen.verification.personInfo.birthDateLabel"]} (${strings.datePlaceholder}) *`}
        placeholder={strings.datePlaceholder}
        maxLength={BIRTHDAY_LENGTH}
        variant={getInputVariant(errorMap?.birthday !== undefined)}
        value={formState.birthday}
        onChangeText={formState.setBirthday}
        containerStyle={{ marginTop: 20 }}
      />
      <ErrorLine testID="age_error_text">{error && strings[BIRTHDAY_ERROR_TO_LOCALE[error]]}</ErrorLine>
    </AccountDataForm>
  );
});

/**
 * The default covers the time when there is no `errorMap`: `errorMap?.firstName` is then
 * undefined, and the input keeps its normal look.
 */
function getInputVariant(isWrong = false): InputVariant {
  return isWrong ? InputVariant.Error : InputVariant.Default;
}

const ErrorLine = variance(LiveRegionText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), fontSize: 14, lineHeight: 20, color: palette.error },
}));
