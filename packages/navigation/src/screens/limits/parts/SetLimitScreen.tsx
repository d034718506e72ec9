import { observer } from "mobx-react-lite";
import { SettingsPage } from "ui";
import { LimitForm, type LimitFormProps } from "./LimitForm";

/** The phone's page for the value of a limit. */
export const SetLimitScreen = observer(function SetLimitScreen(form: LimitFormProps) {
  return (
    <SettingsPage keyboardAvoiding>
      <LimitForm {...form} />
    </SettingsPage>
  );
});
