import type { PhoneScreenProps } from "../../../helpers";
import { ChangeTwoFaSettings } from "./ChangeTwoFaSettings";

export function PromptOtpToChangeTwoFaSettingsBinding({
  route,
}: PhoneScreenProps<"PromptOtpToChangeTwoFaSettings">) {
  return <ChangeTwoFaSettings {...route.params} />;
}
