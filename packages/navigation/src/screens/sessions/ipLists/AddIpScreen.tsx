import type { IpType } from "api";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { InputType } from "ui";
import { useSecuritySteps } from "../../security/steps";
import { IpForm, type TypedIp } from "./IpForm";
import { useAddIp } from "./ipChanges";
import { getIpList } from "./ipLists";

interface Props extends TypedIp {
  type: IpType;
  keep: (typed: TypedIp) => void;
}

/** The form for a new entry, in either layout. */
export const AddIpScreen = observer(function AddIpScreen(props: Props) {
  const { type } = props;
  const strings = useStrings();
  const steps = useSecuritySteps();
  const { submit, ...form } = useAddIp(
    (entry) => steps.open("PromptOtpToAddIp", entry),
    () => steps.backTo(getIpList(type).screen),
  );
  return (
    <IpForm
      {...props}
      {...form}
      inputType={InputType.Email}
      nameTestId="name-ip-input"
      ipTestId="ip-input"
      caution={strings[getIpList(type).caution]}
      button={{ title: strings["secureSettings.ipList.addButton"], testID: "add-ip-btn" }}
      onSubmit={(ip, name) => submit({ ip, name, type })}
    />
  );
});
