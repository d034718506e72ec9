import type { PhoneScreenProps } from "../../../helpers";
import { closePrompt, useSecuritySteps } from "../steps";
import { TwoFaIntroductionScreen } from "./TwoFaIntroductionScreen";

/** Says what two-factor authentication is for, before the user sets it up with a provider or while he looks around. */
export function TwoFaIntroductionBinding(screen: PhoneScreenProps<"TwoFaIntroduction">) {
  const steps = useSecuritySteps();
  const providerKind = screen.route.params?.providerKind;
  const close = () => closePrompt(screen);
  return (
    <TwoFaIntroductionScreen
      onEnable={providerKind ? () => steps.replace("LinkAuthenticator", { providerKind }) : close}
      onClose={close}
    />
  );
}
