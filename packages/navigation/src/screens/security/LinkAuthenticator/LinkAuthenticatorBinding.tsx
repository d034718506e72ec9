import type { PhoneScreenProps } from "../../../helpers";
import { LinkAuthenticator } from "./LinkAuthenticator";

export function LinkAuthenticatorBinding({ route }: PhoneScreenProps<"LinkAuthenticator">) {
  return <LinkAuthenticator {...route.params} />;
}
