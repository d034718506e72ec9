import { StepCard, type StepViews } from "../../../appNavigation";
import {
  LimitChangeOtpCard,
  LimitRemovalOtpCard,
  NewLimitOtpCard,
} from "../otpToLimit/PromptOtpToLimitBinding";
import { LimitRemovalConfirmation } from "../PromptLimitRemoval/PromptLimitRemovalBinding";
import { EditLimitForm } from "../PromptLimitUpdate/PromptLimitUpdateBinding";
import { CreateLimitForm } from "../PromptNewLimit/PromptNewLimitBinding";
import { FaqLimitCard } from "./FaqLimitCard";
import { CardFrame } from "./LimitCard";
import { ShowLimitCard } from "./ShowLimitCard";

const STEPS: StepViews<"limit" | "limitCode"> = {
  SHOW_LIMIT_ROUTE: ShowLimitCard,
  PROMPT_NEW_LIMIT_ROUTE: CreateLimitForm,
  PROMPT_LIMIT_UPDATE_ROUTE: EditLimitForm,
  PROMPT_LIMIT_REMOVAL_ROUTE: LimitRemovalConfirmation,
  PROMPT_OTP_TO_LIMIT_CREATE_ROUTE: NewLimitOtpCard,
  PROMPT_OTP_TO_LIMIT_UPDATE_ROUTE: LimitChangeOtpCard,
  PROMPT_OTP_TO_LIMIT_REMOVAL_ROUTE: LimitRemovalOtpCard,
};

/**
 * The right card on the limits page of the wide layout. It shows help until the user selects a wallet, and then lets
 * them view and change the limits of that wallet.
 */
export function LimitStepCard() {
  return (
    <StepCard card="limit" steps={STEPS} First={FaqLimitCard} id="walletId">
      {(view) => <CardFrame>{view}</CardFrame>}
    </StepCard>
  );
}
