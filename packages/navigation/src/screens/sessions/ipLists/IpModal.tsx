/*
 * Lets the user change an entry's name and address or go on to delete it. Saving goes through the
 * update hook, which either opens the code step with the edited entry or leads back to the list.
 * The hook also supplies the error and progress that the form displays.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import type { TextInput } from "react-native";
import { Button, ButtonColor, ButtonVariant, InputType, useFocusInputOnNavigationFocus } from "ui";
import { StepHeader, useAppNavigation } from "../../../appNavigation";
import { IpForm } from "./IpForm";
import { type ChangedIp, useUpdateIp } from "./ipListChanges";
import { getIpListConfig } from "./ipLists";

/** The form that changes or deletes an IP address, in both layouts. */
export const IpModal = observer(function IpModal({ id, ip, name, type }: ChangedIp) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const ipField = useRef<TextInput>(null);
  useFocusInputOnNavigationFocus(ipField);
  // `submit` is taken out because it expects a whole entry, while the form only knows the address
  // and name. The rest is passed to the form as it is.
  const { submit, ...form } = useUpdateIp(
    (entry) => appNavigation.open("PromptOtpToUpdateIp", entry),
    () => appNavigation.backTo(getIpListConfig(type).screen),
  );
  // Saving adds the id and type to the typed values. Deleting uses the id and the address from the
  // props, so unsaved edits do not change which entry the question names.
  return (
    <>
      <StepHeader title={strings["lgSecureSettingsScreen.editIp"]} />
      <IpForm
        {...form}
        initialIp={ip}
        initialName={name}
        ref={ipField}
        type={type}
        inputType={InputType.Default}
        button={{ title: strings["secureSettings.ipList.save"], testID: "save-ip-btn" }}
        onSubmit={(newIp, newName) => submit({ id, ip: newIp, name: newName, type })}
      >
        <Button
          testID="rem-ip-btn"
          variant={ButtonVariant.Danger}
          color={ButtonColor.Error}
          title={strings["secureSettings.ipList.deleteButton"]}
          onPress={() => appNavigation.open("PromptToDeleteIp", { id, ip, type })}
        />
      </IpForm>
    </>
  );
});
