import { observer } from "mobx-react-lite";
import type { WidePageProps } from "../../../way";
import { ReceiveCryptoAddressesScreen } from "./ReceiveCryptoAddressesScreen";
import { useInputAddresses } from "./useInputAddresses";

export const LargeListInputAddressesBinding = observer(function LargeListInputAddressesBinding({
  route,
}: WidePageProps<"ListInputAddresses">) {
  return <ReceiveCryptoAddressesScreen {...useInputAddresses(route.params)} />;
});
