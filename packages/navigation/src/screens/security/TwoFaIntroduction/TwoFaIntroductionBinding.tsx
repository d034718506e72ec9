import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { TwoFaIntroductionScreen } from "./TwoFaIntroductionScreen";

/** Explains two-factor authentication, either on request or before the user sets up a provider. */
export function TwoFaIntroductionBinding(screen: ScreenProps<"TwoFaIntroduction">) {
  const appNavigation = useAppNavigation();
  const providerKind = screen.route.params?.providerKind;
  return (
    <TwoFaIntroductionScreen
      onEnable={
        providerKind ? () => appNavigation.replace("LinkAuthenticator", { providerKind }) : appNavigation.back
      }
      onClose={appNavigation.back}
    />
  );
}
