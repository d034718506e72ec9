/*
 * Connects the calendar to the phone navigator. Applying a day and going back take the same path:
 * both dispatch a reset that leaves only the period page under the root route, with either the
 * changed or the unchanged ends in its params.
 */
import { CommonActions, type NavigationState } from "@react-navigation/native";
import { ROOT } from "core";
import type { PhoneScreenProps } from "../../../way";
import { CalendarModalScreen } from "./CalendarModalScreen";
import { changePeriod } from "./calendar";

const PAGE = "PromptPeriodToFilterHistory";

export function LargePromptDateOfHistoryPeriodBinding({
  navigation,
  route: { params },
}: PhoneScreenProps<"PromptDateOfHistoryPeriod">) {
  const navigateBack = (period: ReturnType<typeof changePeriod>) =>
    navigation.dispatch((state) => showPeriod(state, period));
  const { from, to, value } = params;
  return (
    <CalendarModalScreen
      value={value}
      onApply={(date) => navigateBack(changePeriod(params, date.getTime()))}
      onBack={() => navigateBack({ from, to })}
    />
  );
}

/** The page under the calendar, with the period. A link may have opened the calendar over another page, or over none. */
function showPeriod(state: NavigationState, period: object): CommonActions.Action {
  const root = state.routes.find(({ name }) => name === ROOT);
  const page = root?.state?.routes[0];
  // An existing page keeps its key and its other params. The period is spread last, so an end that
  // is present but undefined also overwrites the old one.
  const shown =
    page?.name === PAGE ? { ...page, params: { ...page.params, ...period } } : { name: PAGE, params: period };
  // Only one page is left, so the index must be 0 whatever it was before.
  const pages = { ...root?.state, index: 0, routes: [shown] };
  return CommonActions.reset({
    ...state,
    index: 0,
    routes: [{ ...root, name: ROOT, state: pages }],
  } as NavigationState);
}
