import { type Route, RouteKind } from "core";
import { observer } from "mobx-react-lite";
import { FaqLimitCard } from "./FaqLimitCard";
import type { LimitSteps } from "./LimitSteps";
import { PromptLimitOtpCard, PromptLimitRemovalOtpCard } from "./PromptLimitOtpCard";
import { PromptLimitRemovalCard } from "./PromptLimitRemovalCard";
import { PromptLimitUpdateCard } from "./PromptLimitUpdateCard";
import { PromptNewLimitCard } from "./PromptNewLimitCard";
import { ShowLimitCard } from "./ShowLimitCard";

interface Props {
  step?: Route;
  steps: LimitSteps;
}

/** The right card of the wide page: the step in which the user is. What he typed for one wallet is not for another. */
export const LimitStepCard = observer(function LimitStepCard({ step, steps }: Props) {
  switch (step?.kind) {
    case undefined:
      return <FaqLimitCard />;
    case RouteKind.SHOW_LIMIT_ROUTE:
      return <ShowLimitCard key={step.params.walletId} {...step.params} steps={steps} />;
    case RouteKind.PROMPT_NEW_LIMIT_ROUTE:
      return <PromptNewLimitCard key={step.params.walletId} {...step.params} steps={steps} />;
    case RouteKind.PROMPT_LIMIT_UPDATE_ROUTE:
      return (
        <PromptLimitUpdateCard
          key={step.params.walletId + step.params.period}
          {...step.params}
          steps={steps}
        />
      );
    case RouteKind.PROMPT_LIMIT_REMOVAL_ROUTE:
      return <PromptLimitRemovalCard key={step.params.limitId} removal={step.params} steps={steps} />;
    case RouteKind.PROMPT_OTP_TO_LIMIT_CREATE_ROUTE:
      return <PromptLimitOtpCard change={step.params} isNew steps={steps} />;
    case RouteKind.PROMPT_OTP_TO_LIMIT_UPDATE_ROUTE:
      return <PromptLimitOtpCard change={step.params} steps={steps} />;
    case RouteKind.PROMPT_OTP_TO_LIMIT_REMOVAL_ROUTE:
      return <PromptLimitRemovalOtpCard removal={step.params} steps={steps} />;
    default:
      return null;
  }
});
