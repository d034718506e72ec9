import { useRoot } from "core";
import { useEffect, useState } from "react";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { getFilterFromParams } from "../historyFilter";
import { formatDate, type Period, parseDate, parsePeriod } from "./dates";
import { HistoryPeriodFilterScreen } from "./HistoryPeriodFilterScreen";

/** Lets the user limit the history to a period, in both layouts. */
export function PromptPeriodToFilterHistoryBinding({
  route: { params = {} },
}: ScreenProps<"PromptPeriodToFilterHistory">) {
  const { time } = useRoot();
  const appNavigation = useAppNavigation();
  const { texts, setText } = useDates(params);
  const readTexts = () => ({ from: parseDate(texts.from), to: parseDate(texts.to) });
  const apply = ({ from, to }: Period) =>
    appNavigation.backWith("ListHistoryFilters", { ...getFilterFromParams(params), from, to });
  return (
    <HistoryPeriodFilterScreen
      texts={texts}
      onChange={setText}
      onCalendarPress={(bound) => {
        const period = readTexts();
        // Save the typed dates in the route first. Otherwise, a user who types 2 May over 1 May and then selects 1 May
        // in the calendar would still see 2 May, because the date in the route hasn't changed.
        appNavigation.saveInRoute(period);
        appNavigation.open("PromptDateOfHistoryPeriod", { ...period, isSourceRequested: bound === "from" });
      }}
      onApply={() => apply(parsePeriod(texts, time.now()))}
      onReset={() => apply({})}
    />
  );
}

/** The texts of the two fields. They show the dates of the route until the user types others. */
function useDates({ from, to }: Period) {
  const [texts, setTexts] = useState({ from: "", to: "" });
  useEffect(
    () =>
      setTexts((current) => ({
        from: formatDate(from) ?? current.from,
        to: formatDate(to) ?? current.to,
      })),
    [from, to],
  );
  return {
    texts,
    setText: (bound: keyof Period, text: string) =>
      setTexts((current) => ({ ...current, [bound]: text.replace(/[^\d.]/g, "") })),
  };
}
