import type { PhoneScreenProps } from "../../../way";
import { useWay } from "../../../way";
import { TwoFaIntroductionScreen } from "./TwoFaIntroductionScreen";

/** Says what two-factor authentication is for, before the user sets it up with a provider or while he looks around. */
export function TwoFaIntroductionBinding(screen: PhoneScreenProps<"TwoFaIntroduction">) {
  const way = useWay();
  const providerKind = screen.route.params?.providerKind;
  const close = () => way.back();
  return (
    <TwoFaIntroductionScreen
      onEnable={providerKind ? () => way.replace("LinkAuthenticator", { providerKind }) : close}
      onClose={close}
    />
  );
}
