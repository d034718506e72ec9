/*
 * Passes everything that `useDepositAddresses` derives from the route straight to the screen,
 * inside an observer because the hook reads observable state.
 */
import { observer } from "mobx-react-lite";
import type { ScreenProps } from "../../../appNavigation";
import { ReceiveCryptoAddressesScreen } from "./ReceiveCryptoAddressesScreen";
import { useDepositAddresses } from "./useDepositAddresses";

export const LargeListInputAddressesBinding = observer(function LargeListInputAddressesBinding({
  route,
}: ScreenProps<"ListInputAddresses">) {
  return <ReceiveCryptoAddressesScreen {...useDepositAddresses(route.params)} />;
});
