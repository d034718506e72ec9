import { observer } from "mobx-react-lite";
import { SelectionForAddScreen } from "../../../parts";
import { closeScreen, type PhoneScreenProps } from "../../../way";
import { usePromptBuyCrypto } from "./usePromptBuyCrypto";

export const PromptBuyCryptoBinding = observer(function PromptBuyCryptoBinding(
  screen: PhoneScreenProps<"PromptBuyCrypto">,
) {
  return (
    <SelectionForAddScreen {...usePromptBuyCrypto(screen)} title="" onBack={() => closeScreen(screen)} />
  );
});
