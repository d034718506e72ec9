import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import type { TextInput } from "react-native";
import { Button, ButtonColor, ButtonVariant, InputType, useFocusInputOnNavigationFocus } from "ui";
import { useSecuritySteps } from "../../security/steps";
import { IpForm, type TypedIp } from "./IpForm";
import { type ChangedIp, useUpdateIp } from "./ipChanges";
import { getIpList } from "./ipLists";

interface Props extends ChangedIp, TypedIp {
  keep: (typed: TypedIp) => void;
}

/** The form that changes or deletes an entry, in either layout. */
export const IpModal = observer(function IpModal({
  id,
  ip,
  name,
  type,
  typedIp = ip,
  typedName = name,
  keep,
}: Props) {
  const strings = useStrings();
  const steps = useSecuritySteps();
  const ipField = useRef<TextInput>(null);
  useFocusInputOnNavigationFocus(ipField);
  const { submit, ...form } = useUpdateIp(
    (entry) => steps.open("PromptOtpToUpdateIp", entry),
    () => steps.backTo(getIpList(type).screen),
  );
  return (
    <IpForm
      {...form}
      typedIp={typedIp}
      typedName={typedName}
      keep={keep}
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
        onPress={() => steps.open("PromptToDeleteIp", { id, ip, type })}
      />
    </IpForm>
  );
});
