import type { TwoFaProviderKind } from "api";
import { useAppNavigation, useLeaveScreenWhen, withRouteParams } from "../../../appNavigation";
import { TwoFaSecretScreen } from "./TwoFaSecretScreen";

export const ShowGeneratedSecretBinding = withRouteParams(function GeneratedSecret({
  providerKind,
}: {
  providerKind?: TwoFaProviderKind;
}) {
  const way = useAppNavigation();
  // A link can open this screen without a provider.
  useLeaveScreenWhen(!providerKind, () => way.replace("TwoFaIntroduction"));
  return providerKind ? <TwoFaSecretScreen providerKind={providerKind} /> : null;
});
