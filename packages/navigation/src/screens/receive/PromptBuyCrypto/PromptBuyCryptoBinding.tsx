import { observer } from "mobx-react-lite";
import { closeScreen, type PhoneScreenProps, SelectionForAddScreen } from "../../../helpers";
import { usePromptBuyCrypto } from "./usePromptBuyCrypto";

export const PromptBuyCryptoBinding = observer(function PromptBuyCryptoBinding(
  screen: PhoneScreenProps<"PromptBuyCrypto">,
) {
  return (
    <SelectionForAddScreen {...usePromptBuyCrypto(screen)} title="" onBack={() => closeScreen(screen)} />
  );
});
