import type { PhoneScreenProps } from "../../../helpers";
import { DisableTwoFa } from "./DisableTwoFa";

export function PromptOtpToDisableTwoFaBinding({ route }: PhoneScreenProps<"PromptOtpToDisableTwoFa">) {
  return <DisableTwoFa {...route.params} />;
}
