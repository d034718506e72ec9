import type { TwoFaProviderKind } from "api";
import { asScreen, useGoOnWhen, useWay } from "../../../way";
import { TwoFaSecretScreen } from "./TwoFaSecretScreen";

export const ShowGeneratedSecretBinding = asScreen(function GeneratedSecret({
  providerKind,
}: {
  providerKind?: TwoFaProviderKind;
}) {
  const way = useWay();
  // A link names no provider.
  useGoOnWhen(!providerKind, () => way.replace("TwoFaIntroduction"));
  return providerKind ? <TwoFaSecretScreen providerKind={providerKind} /> : null;
});
