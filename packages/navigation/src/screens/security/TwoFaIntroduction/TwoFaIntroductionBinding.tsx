import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { TwoFaIntroductionScreen } from "./TwoFaIntroductionScreen";

/** Explains two-factor authentication, either on request or before the user sets up a provider. */
export function TwoFaIntroductionBinding(screen: ScreenProps<"TwoFaIntroduction">) {
  const way = useAppNavigation();
  const providerKind = screen.route.params?.providerKind;
  return (
    <TwoFaIntroductionScreen
      onEnable={providerKind ? () => way.replace("LinkAuthenticator", { providerKind }) : way.back}
      onClose={way.back}
    />
  );
}
