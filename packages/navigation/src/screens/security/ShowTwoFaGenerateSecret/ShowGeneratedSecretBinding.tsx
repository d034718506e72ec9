import { useEffect } from "react";
import type { PhoneScreenProps } from "../../../way";
import { TwoFaSecretScreen } from "./TwoFaSecretScreen";

export function ShowGeneratedSecretBinding({
  navigation,
  route: { params },
}: PhoneScreenProps<"ShowTwoFaGenerateSecret">) {
  const providerKind = params?.providerKind;
  useEffect(() => {
    // A link names no provider.
    if (!providerKind) {
      navigation.replace("TwoFaIntroduction");
    }
  }, [navigation, providerKind]);
  return providerKind ? <TwoFaSecretScreen providerKind={providerKind} /> : null;
}
