import type { TwoFaProviderKind } from "api";
import { useAppNavigation, useLeaveWhen, withRouteParams } from "../../../appNavigation";
import { TwoFaSecretScreen } from "./TwoFaSecretScreen";

export const ShowGeneratedSecretBinding = withRouteParams(function GeneratedSecret({
  providerKind,
}: {
  providerKind?: TwoFaProviderKind;
}) {
  const way = useAppNavigation();
  // A link can open this screen without a provider.
  useLeaveWhen(!providerKind, () => way.replace("TwoFaIntroduction"));
  return providerKind ? <TwoFaSecretScreen providerKind={providerKind} /> : null;
});
