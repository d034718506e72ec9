import type { TwoFaProviderKind } from "api";
import { asScreen, useLeaveWhen, useWay } from "../../../way";
import { TwoFaSecretScreen } from "./TwoFaSecretScreen";

export const ShowGeneratedSecretBinding = asScreen(function GeneratedSecret({
  providerKind,
}: {
  providerKind?: TwoFaProviderKind;
}) {
  const way = useWay();
  // A link names no provider.
  useLeaveWhen(!providerKind, () => way.replace("TwoFaIntroduction"));
  return providerKind ? <TwoFaSecretScreen providerKind={providerKind} /> : null;
});
