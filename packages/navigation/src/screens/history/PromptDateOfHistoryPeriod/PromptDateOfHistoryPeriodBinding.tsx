import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { CalendarModalScreen } from "./CalendarModalScreen";
import { changePeriod } from "./calendar";

/** Lets the user choose the first or last day of a period, in both layouts. */
export function PromptDateOfHistoryPeriodBinding({
  route: { params },
}: ScreenProps<"PromptDateOfHistoryPeriod">) {
  const appNavigation = useAppNavigation();
  const { from, to, value } = params;
  return (
    <CalendarModalScreen
      value={value}
      onApply={(date) =>
        appNavigation.backWith("PromptPeriodToFilterHistory", changePeriod(params, date.getTime()))
      }
      onBack={() => appNavigation.backWith("PromptPeriodToFilterHistory", { from, to })}
    />
  );
}
