import { IpType } from "api";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { TwoFaCardSetCode, type useConfirmedChange } from "../../../helpers";
import { useSecuritySteps } from "../../security/steps";
import {
  type ChangedIp,
  type NewIp,
  useAddIpWithOtp,
  useClearAllowedIpListWithOtp,
  useDeleteIpWithOtp,
  useUpdateIpWithOtp,
} from "./ipChanges";
import { getIpList } from "./ipLists";

/** The way back from a code: to the form on the phone, to the list in wide windows. */
interface Way {
  onBack: () => void;
}

export const AddIpCode = observer(function AddIpCode({ onBack, ...entry }: NewIp & Way) {
  const steps = useSecuritySteps();
  const confirmation = useAddIpWithOtp(entry, () => steps.backTo(getIpList(entry.type).screen));
  return <IpSettingsOtpCard {...confirmation} type={entry.type} onBack={onBack} />;
});

export const UpdateIpCode = observer(function UpdateIpCode({ onBack, ...entry }: ChangedIp & Way) {
  const steps = useSecuritySteps();
  const confirmation = useUpdateIpWithOtp(entry, () => steps.backTo(getIpList(entry.type).screen));
  return <IpSettingsOtpCard {...confirmation} type={entry.type} onBack={onBack} />;
});

export const DeleteIpCode = observer(function DeleteIpCode({
  id,
  type,
  onBack,
}: Pick<ChangedIp, "id" | "type"> & Way) {
  const steps = useSecuritySteps();
  const confirmation = useDeleteIpWithOtp(id, () => steps.backTo(getIpList(type).screen));
  return <IpSettingsOtpCard {...confirmation} type={type} onBack={onBack} />;
});

export const ClearAllowedListCode = observer(function ClearAllowedListCode({ onBack }: Way) {
  const steps = useSecuritySteps();
  const confirmation = useClearAllowedIpListWithOtp(() => steps.backTo("ListBlockedIp"));
  return <IpSettingsOtpCard {...confirmation} type={IpType.Allowed} onBack={onBack} />;
});

type Props = ReturnType<typeof useConfirmedChange> & Way & { type: IpType };

/** The question for the code of a change, in either layout. */
const IpSettingsOtpCard = observer(function IpSettingsOtpCard({ type, ...confirmation }: Props) {
  const strings = useStrings();
  return (
    <TwoFaCardSetCode
      {...confirmation}
      headerText={strings[getIpList(type).title]}
      titleText={strings["promptOtpToUpdateIpList.title"]}
    />
  );
});
