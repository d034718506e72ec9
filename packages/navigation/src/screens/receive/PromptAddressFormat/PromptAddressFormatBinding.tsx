/*
 * Shows the address types for the route in a bottom sheet, with the data and the selection handler
 * from `useAddressTypes`.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { BottomSheet } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { AddressTypeRows } from "./AddressTypeRows";
import { useAddressTypes } from "./useAddressTypes";

const HEIGHT = 250;

export const PromptAddressFormatBinding = observer(function PromptAddressFormatBinding({
  route,
}: ScreenProps<"PromptAddressFormat">) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const { types, ...rows } = useAddressTypes(route.params);
  // Renders nothing until there is a choice, so that no empty sheet appears before the hook leaves
  // the screen.
  return types ? (
    <BottomSheet
      title={strings["receiveCryptoScreen.bottomSheetTitle"]}
      height={HEIGHT}
      onClose={appNavigation.back}
    >
      <AddressTypeRows types={types} {...rows} />
    </BottomSheet>
  ) : null;
});
