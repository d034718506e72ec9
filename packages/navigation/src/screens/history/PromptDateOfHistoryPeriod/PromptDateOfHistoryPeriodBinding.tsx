import { type PhoneScreenProps, useStackNavigateBack } from "../../../way";
import { CalendarModalScreen } from "./CalendarModalScreen";
import { changePeriod } from "./calendar";

export function PromptDateOfHistoryPeriodBinding({
  navigation,
  route: { params },
}: PhoneScreenProps<"PromptDateOfHistoryPeriod">) {
  const navigateBack = useStackNavigateBack(navigation);
  const { from, to, value } = params;
  return (
    <CalendarModalScreen
      value={value}
      onApply={(date) => navigateBack("PromptPeriodToFilterHistory", changePeriod(params, date.getTime()))}
      onBack={() => navigateBack("PromptPeriodToFilterHistory", { from, to })}
    />
  );
}
