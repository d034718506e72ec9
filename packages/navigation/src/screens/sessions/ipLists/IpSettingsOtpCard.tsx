import { IpType } from "api";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useAppNavigation } from "../../../appNavigation";
import { TwoFaCardSetCode, type useTwoFaConfirmedChange } from "../../../parts";
import {
  type ChangedIp,
  type NewIp,
  useAddIpWithOtp,
  useClearAllowedIpListWithOtp,
  useDeleteIpWithOtp,
  useUpdateIpWithOtp,
} from "./ipListChanges";
import { getIpListConfig } from "./ipLists";

export const AddIpOtpCard = observer(function AddIpOtpCard(entry: NewIp) {
  const way = useAppNavigation();
  const confirmation = useAddIpWithOtp(entry, () => way.backTo(getIpListConfig(entry.type).screen));
  return <IpSettingsOtpCard {...confirmation} type={entry.type} />;
});

export const UpdateIpOtpCard = observer(function UpdateIpOtpCard(entry: ChangedIp) {
  const way = useAppNavigation();
  const confirmation = useUpdateIpWithOtp(entry, () => way.backTo(getIpListConfig(entry.type).screen));
  return <IpSettingsOtpCard {...confirmation} type={entry.type} />;
});

export const DeleteIpOtpCard = observer(function DeleteIpOtpCard({
  id,
  type,
}: Pick<ChangedIp, "id" | "type">) {
  const way = useAppNavigation();
  const confirmation = useDeleteIpWithOtp(id, () => way.backTo(getIpListConfig(type).screen));
  return <IpSettingsOtpCard {...confirmation} type={type} />;
});

export const ClearAllowedListOtpCard = observer(function ClearAllowedListOtpCard() {
  const way = useAppNavigation();
  const confirmation = useClearAllowedIpListWithOtp(() => way.backTo("ListBlockedIp"));
  return <IpSettingsOtpCard {...confirmation} type={IpType.Allowed} />;
});

type Props = ReturnType<typeof useTwoFaConfirmedChange> & { type: IpType };

/** Asks for the one-time code that confirms a change to the IP lists, in both layouts. */
const IpSettingsOtpCard = observer(function IpSettingsOtpCard({ type, ...confirmation }: Props) {
  const strings = useStrings();
  const way = useAppNavigation();
  return (
    <TwoFaCardSetCode
      {...confirmation}
      headerText={strings[getIpListConfig(type).title]}
      titleText={strings["promptOtpToUpdateIpList.title"]}
      onBack={way.back}
    />
  );
});
