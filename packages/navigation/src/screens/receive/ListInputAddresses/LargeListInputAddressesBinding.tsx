import { observer } from "mobx-react-lite";
import type { ScreenProps } from "../../../appNavigation";
import { ReceiveCryptoAddressesScreen } from "./ReceiveCryptoAddressesScreen";
import { useInputAddresses } from "./useInputAddresses";

export const LargeListInputAddressesBinding = observer(function LargeListInputAddressesBinding({
  route,
}: ScreenProps<"ListInputAddresses">) {
  return <ReceiveCryptoAddressesScreen {...useInputAddresses(route.params)} />;
});
