import { observer } from "mobx-react-lite";
import type { WidePageProps } from "../../../way";
import { ReceiveCryptoAddressesScreen } from "./ReceiveCryptoAddressesScreen";
import { useInputAddresses } from "./useInputAddresses";

export const LargeListInputAddressesBinding = observer(function LargeListInputAddressesBinding(
  screen: WidePageProps<"ListInputAddresses">,
) {
  return <ReceiveCryptoAddressesScreen {...useInputAddresses(screen)} />;
});
