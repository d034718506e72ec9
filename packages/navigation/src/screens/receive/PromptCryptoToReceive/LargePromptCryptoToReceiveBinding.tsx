import { observer } from "mobx-react-lite";
import type { WidePageProps } from "../../../helpers";
import { SelectionForReceiveScreen } from "./SelectionForReceiveScreen";
import { usePromptCryptoToReceiveContainer } from "./usePromptCryptoToReceiveContainer";

export const LargePromptCryptoToReceiveBinding = observer(function LargePromptCryptoToReceiveBinding(
  screen: WidePageProps<"PromptCryptoToReceive">,
) {
  return <SelectionForReceiveScreen {...usePromptCryptoToReceiveContainer(screen)} />;
});
