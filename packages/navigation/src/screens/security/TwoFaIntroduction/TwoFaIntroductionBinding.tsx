import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { TwoFaIntroductionScreen } from "./TwoFaIntroductionScreen";

/** Says what two-factor authentication is for, before the user sets it up with a provider or while he looks around. */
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
