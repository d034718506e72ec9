import { observer } from "mobx-react-lite";
import { type PhoneScreenProps, useWay, type WidePageProps } from "../../../way";
import { GeneratePayMeLinkScreen } from "./GeneratePayMeLinkScreen";
import { useGeneratePayMeLink } from "./useGeneratePayMeLink";

export const GeneratePayMeLinkBinding = observer(function GeneratePayMeLinkBinding({
  route,
}: PhoneScreenProps<"GeneratePayMeLink"> | WidePageProps<"GeneratePayMeLink">) {
  return <GeneratePayMeLinkScreen state={useGeneratePayMeLink(route.params)} goBack={useWay().back} />;
});
