import { observer } from "mobx-react-lite";
import type { WidePageProps } from "../../../helpers";
import { goBackOrToReceive } from "../goBackOrToReceive";
import { GeneratePayMeLinkScreen } from "./GeneratePayMeLinkScreen";
import { useGeneratePayMeLink } from "./useGeneratePayMeLink";

export const LargeGeneratePayMeLinkBinding = observer(function LargeGeneratePayMeLinkBinding(
  screen: WidePageProps<"GeneratePayMeLink">,
) {
  return (
    <GeneratePayMeLinkScreen
      state={useGeneratePayMeLink(screen)}
      onBackPress={() => goBackOrToReceive(screen.navigation)}
    />
  );
});
