import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { BottomSheet } from "ui";
import { goBackOrFallbackToTab, type PhoneScreenProps } from "../../../way";
import { AddressTypeRows } from "./AddressTypeRows";
import { useAddressTypes } from "./useAddressTypes";

const HEIGHT = 250;

export const PromptAddressFormatBinding = observer(function PromptAddressFormatBinding(
  screen: PhoneScreenProps<"PromptAddressFormat">,
) {
  const strings = useStrings();
  const { navigation } = screen;
  const { types, defaultType, isIdle, onSelect } = useAddressTypes(screen);
  const close = () => goBackOrFallbackToTab("PromptCryptoToReceive", navigation);
  useEffect(() => {
    if (isIdle) {
      close();
    }
  }, [isIdle]);
  return types && !isIdle ? (
    <BottomSheet title={strings["receiveCryptoScreen.bottomSheetTitle"]} height={HEIGHT} onClose={close}>
      <AddressTypeRows types={types} defaultType={defaultType} onSelect={onSelect} />
    </BottomSheet>
  ) : null;
});
