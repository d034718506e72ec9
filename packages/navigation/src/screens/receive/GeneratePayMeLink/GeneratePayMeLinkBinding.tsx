import { observer } from "mobx-react-lite";
import type { PhoneScreenProps } from "../../../way";
import { GeneratePayMeLinkScreen } from "./GeneratePayMeLinkScreen";
import { useGeneratePayMeLink } from "./useGeneratePayMeLink";

export const GeneratePayMeLinkBinding = observer(function GeneratePayMeLinkBinding(
  screen: PhoneScreenProps<"GeneratePayMeLink">,
) {
  return <GeneratePayMeLinkScreen state={useGeneratePayMeLink(screen)} />;
});
