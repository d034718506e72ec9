/*
 * Shows the form for adding an IP address to one of the lists, and connects it to the app's
 * navigation. The `type` chooses the texts, the help link and the list to return to. `useAddIp`
 * supplies the form's state and the submit function, and gets callbacks that lead to the next
 * screen.
 */
import type { IpType } from "api";
import { getAddIpFaqLink, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { InputType } from "ui";
import { HelpButton } from "ui/cards";
import { StepHeader, useAppNavigation } from "../../../appNavigation";
import { IpForm } from "./IpForm";
import { useAddIp } from "./ipListChanges";
import { getIpListConfig } from "./ipLists";

/** The form for a new IP address, in both layouts. */
export const AddIpScreen = observer(function AddIpScreen({ type }: { type: IpType }) {
  const { location } = useRoot();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  // The first callback hands the entry to the prompt for the one-time code; the second goes back
  // to the list of this `type`. `submit` is kept apart from the form's props because it also needs
  // the `type`, which `onSubmit` doesn't pass.
  const { submit, ...form } = useAddIp(
    (entry) => appNavigation.open("PromptOtpToAddIp", entry),
    () => appNavigation.backTo(getIpListConfig(type).screen),
  );
  return (
    <>
      <StepHeader title={strings[getIpListConfig(type).newTitle]}>
        <HelpButton onPress={() => void location.open(getAddIpFaqLink(type))} />
      </StepHeader>
      <IpForm
        type={type}
        {...form}
        inputType={InputType.Email}
        nameTestId="name-ip-input"
        ipTestId="ip-input"
        caution={strings[getIpListConfig(type).caution]}
        button={{ title: strings["secureSettings.ipList.addButton"], testID: "add-ip-btn" }}
        onSubmit={(ip, name) => submit({ ip, name, type })}
      />
    </>
  );
});
