/*
 * Asks for the code that confirms a pending change to the IP lists and sends the change again with
 * it. Each card pairs one change with the list to return to and leaves the display to a shared
 * card. The change arrives as props, so these cards do not depend on the form or prompt before
 * them.
 */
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

/**
 * The whole entry is needed here, because nothing has been added yet: the request with the code
 * must carry the address, name and type again.
 */
export const AddIpOtpCard = observer(function AddIpOtpCard(entry: NewIp) {
  const appNavigation = useAppNavigation();
  const confirmation = useAddIpWithOtp(entry, () => appNavigation.backTo(getIpListConfig(entry.type).screen));
  return <IpSettingsOtpCard {...confirmation} type={entry.type} />;
});

export const UpdateIpOtpCard = observer(function UpdateIpOtpCard(entry: ChangedIp) {
  const appNavigation = useAppNavigation();
  const confirmation = useUpdateIpWithOtp(entry, () =>
    appNavigation.backTo(getIpListConfig(entry.type).screen),
  );
  return <IpSettingsOtpCard {...confirmation} type={entry.type} />;
});

/**
 * The id is enough to delete the entry. The type is only used for the header and the way back.
 */
export const DeleteIpOtpCard = observer(function DeleteIpOtpCard({
  id,
  type,
}: Pick<ChangedIp, "id" | "type">) {
  const appNavigation = useAppNavigation();
  const confirmation = useDeleteIpWithOtp(id, () => appNavigation.backTo(getIpListConfig(type).screen));
  return <IpSettingsOtpCard {...confirmation} type={type} />;
});

/**
 * The header names the allowed list, which is being cleared, but success leads back to the blocked
 * list, where the clearing is offered.
 */
export const ClearAllowedListOtpCard = observer(function ClearAllowedListOtpCard() {
  const appNavigation = useAppNavigation();
  const confirmation = useClearAllowedIpListWithOtp(() => appNavigation.backTo("ListBlockedIp"));
  return <IpSettingsOtpCard {...confirmation} type={IpType.Allowed} />;
});

/**
 * Whatever `useTwoFaConfirmedChange` returns is passed on unchanged, so a new field there reaches
 * the code view without a change here.
 */
type Props = ReturnType<typeof useTwoFaConfirmedChange> & { type: IpType };

/** Asks for the one-time code that confirms a change to the IP lists, in both layouts. */
const IpSettingsOtpCard = observer(function IpSettingsOtpCard({ type, ...confirmation }: Props) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  return (
    <TwoFaCardSetCode
      {...confirmation}
      headerText={strings[getIpListConfig(type).title]}
      titleText={strings["promptOtpToUpdateIpList.title"]}
      onBack={appNavigation.back}
    />
  );
});
