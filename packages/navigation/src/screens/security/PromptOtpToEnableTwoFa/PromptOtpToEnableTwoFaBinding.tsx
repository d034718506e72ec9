import type { PhoneScreenProps } from "../../../helpers";
import { EnableTwoFa } from "./EnableTwoFa";

export function PromptOtpToEnableTwoFaBinding({ route }: PhoneScreenProps<"PromptOtpToEnableTwoFa">) {
  return <EnableTwoFa {...route.params} />;
}
