/*
 * Shows the currencies that can be bought, for the wide layout. `usePromptBuyCrypto` supplies the
 * list and its handlers, and this component adds the title and action for going back.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { SelectionForAddScreen } from "../../../parts";
import { goBackOrHome, type WidePageProps } from "../../../way";
import { usePromptBuyCrypto } from "./usePromptBuyCrypto";

export const LargePromptBuyCryptoBinding = observer(function LargePromptBuyCryptoBinding(
  screen: WidePageProps<"PromptBuyCrypto">,
) {
  const strings = useStrings();
  return (
    <SelectionForAddScreen
      {...usePromptBuyCrypto(screen)}
      backTitle={strings["buyCrypto.title"]}
      onBack={() => goBackOrHome(screen.navigation)}
    />
  );
});
