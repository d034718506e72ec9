import { StepCard, type StepViews } from "../../../way";
import { FaqLimitCard } from "./FaqLimitCard";
import { PromptLimitOtpCard, PromptLimitRemovalOtpCard, PromptNewLimitOtpCard } from "./PromptLimitOtpCard";
import { PromptLimitRemovalCard } from "./PromptLimitRemovalCard";
import { PromptLimitUpdateCard } from "./PromptLimitUpdateCard";
import { PromptNewLimitCard } from "./PromptNewLimitCard";
import { ShowLimitCard } from "./ShowLimitCard";

const STEPS: StepViews<"limit" | "limitCode"> = {
  SHOW_LIMIT_ROUTE: ShowLimitCard,
  PROMPT_NEW_LIMIT_ROUTE: PromptNewLimitCard,
  PROMPT_LIMIT_UPDATE_ROUTE: PromptLimitUpdateCard,
  PROMPT_LIMIT_REMOVAL_ROUTE: PromptLimitRemovalCard,
  PROMPT_OTP_TO_LIMIT_CREATE_ROUTE: PromptNewLimitOtpCard,
  PROMPT_OTP_TO_LIMIT_UPDATE_ROUTE: PromptLimitOtpCard,
  PROMPT_OTP_TO_LIMIT_REMOVAL_ROUTE: PromptLimitRemovalOtpCard,
};

/** The right card of the wide page: the step in which the user is. */
export function LimitStepCard() {
  return <StepCard card="limit" steps={STEPS} First={FaqLimitCard} id="walletId" />;
}
