import type { TwoFaProviderKind } from "api";
import { useAppNavigation, useLeaveScreenWhen, withRouteParams } from "../../../appNavigation";
import { TwoFaSecretScreen } from "./TwoFaSecretScreen";

export const ShowGeneratedSecretBinding = withRouteParams(function GeneratedSecret({
  providerKind,
}: {
  providerKind?: TwoFaProviderKind;
}) {
  const appNavigation = useAppNavigation();
  // Leave if the provider is missing, which is the case if a link has opened this screen.
  useLeaveScreenWhen(!providerKind, () => appNavigation.replace("TwoFaIntroduction"));
  return providerKind ? <TwoFaSecretScreen providerKind={providerKind} /> : null;
});
