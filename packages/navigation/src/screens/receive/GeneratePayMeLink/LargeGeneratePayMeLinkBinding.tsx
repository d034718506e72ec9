/*
 * Shows the same pay-me link form as a page of the wide layout. Here the hook that supplies the
 * state receives the page's props themselves.
 */
import { observer } from "mobx-react-lite";
import { goBackOrTo, type WidePageProps } from "../../../way";
import { GeneratePayMeLinkScreen } from "./GeneratePayMeLinkScreen";
import { useGeneratePayMeLink } from "./useGeneratePayMeLink";

export const LargeGeneratePayMeLinkBinding = observer(function LargeGeneratePayMeLinkBinding(
  screen: WidePageProps<"GeneratePayMeLink">,
) {
  return (
    <GeneratePayMeLinkScreen
      state={useGeneratePayMeLink(screen)}
      onBackPress={() => goBackOrTo("PromptCryptoToReceive", screen.navigation)}
    />
  );
});
