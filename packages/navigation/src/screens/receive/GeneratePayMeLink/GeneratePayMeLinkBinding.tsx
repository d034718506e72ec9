/*
 * Connects the pay-me link form to the app's navigation: the route's parameters determine the
 * form's state, and the back action comes from `useAppNavigation`.
 */
import { observer } from "mobx-react-lite";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { GeneratePayMeLinkScreen } from "./GeneratePayMeLinkScreen";
import { useGeneratePayMeLink } from "./useGeneratePayMeLink";

export const GeneratePayMeLinkBinding = observer(function GeneratePayMeLinkBinding({
  route,
}: ScreenProps<"GeneratePayMeLink">) {
  return (
    <GeneratePayMeLinkScreen state={useGeneratePayMeLink(route.params)} goBack={useAppNavigation().back} />
  );
});
