/*
 * Lets the user page through months and select a day, and reports the day only when it is
 * confirmed. The selected day and the visible month are kept together in one reducer, which
 * handles the arrows and the first press on a day. A press on the day that is already selected
 * confirms it, as does the button at the bottom. Closing the dialog calls `onBack` and reports no
 * day.
 */
import { ScrollView, TouchableOpacity, useDateFormatting, useTheme, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useReducer } from "react";
import { Text, View } from "react-native";
import { Button, ButtonColor, ButtonVariant, capitalizeFirstLetter, Dialog, Heading } from "ui";
import { ArrowLeftWide, ArrowRightSvg, CheckSvg } from "ui/icons";
import { CalendarCell } from "./CalendarCell";
import { addMonths, calendarReducer, createCalendarState, getCellCalendarInfo } from "./calendar";

interface Props {
  /** The day that is selected at first. Defaults to today. */
  value?: number;
  onApply: (date: Date) => void;
  onBack: () => void;
}

/**
 * Fits seven cells of 40 and the month's padding of 10 on both sides: 7 × 40 + 2 × 10 = 300. The
 * grid wraps by width alone, so in a narrower dialog the seventh day would move to the next line.
 */
const WIDTH = 300;
/**
 * These labels must follow the same order as the first seven days from `getCellCalendarInfo`, or
 * they would stand above the wrong columns.
 */
const WEEK = [0, 1, 2, 3, 4, 5, 6];

/** A calendar that shows one month at a time, and in which the user selects a day. */
export const CalendarModalScreen = observer(function CalendarModalScreen({ value, onApply, onBack }: Props) {
  const strings = useStrings();
  const { time } = useRoot();
  const { palette } = useTheme();
  const { formatDate, formatLocaleDays, formatLocaleMonth, formatLocaleShortDays } = useDateFormatting();
  // Read once per render, so that the limit for the next month, the future days and the press
  // handlers all use the same moment.
  const now = time.now();
  // React uses the initial value only for the first render, so a later change of `value` doesn't
  // move the selection while the dialog is open.
  const [{ date, month }, change] = useReducer(calendarReducer, value ?? now, createCalendarState);
  // Also names the month that each arrow leads to. The year is part of it because an arrow can
  // cross into another year, as from January back to December.
  const writeMonth = (shown: Date) =>
    capitalizeFirstLetter(`${formatLocaleMonth(shown.getMonth())} ${shown.getFullYear()}`);
  // Passes the current time through `createCalendarState` to get a month in the same form as the
  // one in the state. The timestamps are compared because two `Date` objects are equal only if
  // they are the same object.
  const isLastMonth = createCalendarState(now).month.getTime() === month.getTime();
  // The selected day is found by its exact timestamp, so the reducer and `getCellCalendarInfo`
  // have to use the same time of day. Otherwise no cell would be marked, and a second press
  // wouldn't confirm the day.
  return (
    <Dialog testID="calendar-modal" width={WIDTH} onClose={onBack}>
      <Header>
        <HeaderText accessibilityLiveRegion="polite">
          {capitalizeFirstLetter(`${formatLocaleDays(date.getDay())}, ${formatDate(date)}`)}
        </HeaderText>
      </Header>
      <Month>
        <Line>
          <Arrow accessibilityLabel={writeMonth(addMonths(month, -1))} onPress={() => change("PREV_MONTH")}>
            <ArrowLeftWide color={palette.textMain} />
          </Arrow>
          <MonthText accessibilityLiveRegion="polite">{writeMonth(month)}</MonthText>
          <Arrow
            accessibilityLabel={writeMonth(addMonths(month, 1))}
            disabled={isLastMonth}
            isHidden={isLastMonth}
            onPress={() => change("NEXT_MONTH")}
          >
            <ArrowRightSvg color={palette.textMain} />
          </Arrow>
        </Line>
        <Line>
          {WEEK.map((day) => (
            <WeekDay key={day}>{formatLocaleShortDays(day)}</WeekDay>
          ))}
        </Line>
        <Days>
          {getCellCalendarInfo(month).map((day) => (
            <CalendarCell
              key={day.getTime()}
              day={day}
              label={formatDate(day)}
              isActive={day.getTime() === date.getTime()}
              isOutside={day.getMonth() !== month.getMonth()}
              isFuture={day.getTime() > now}
              onPress={() =>
                day.getTime() === date.getTime() ? onApply(date) : change({ newDay: day, now })
              }
            />
          ))}
        </Days>
      </Month>
      <Apply>
        <Button
          testID="apply_calendar_btn"
          title={strings["historyPeriodFilterScreen.submit"]}
          Icon={CheckSvg}
          variant={ButtonVariant.Highlighted}
          color={ButtonColor.Secondary}
          onPress={() => onApply(date)}
        />
      </Apply>
    </Dialog>
  );
});

/** Leaves room at the right end for the dialog's close button. */
const Header = variance(View)(({ palette }) => ({
  root: {
    justifyContent: "center",
    minHeight: 62,
    paddingVertical: 15,
    paddingLeft: 15,
    paddingRight: 60,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: palette.primary,
  },
}));

/**
 * One line takes 20 + 2 × 15 = 50, which is less than the header's minimum of 62, so it is
 * centred. Two lines take 70 and make the header grow.
 */
const HeaderText = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, lineHeight: 20, color: palette.whitey },
}));

/** Scrolls if the window isn't tall enough for six weeks. */
const Month = variance(ScrollView)(
  () => ({ root: { flexGrow: 0 } }),
  () => ({ contentContainerStyle: { padding: 10, paddingBottom: 0 } }),
);

/**
 * Stays outside the scrolling part, so the button remains in view in a low window.
 */
const Apply = variance(View)(() => ({ root: { padding: 10, paddingTop: 15 } }));

const Line = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
}));

/**
 * A hidden arrow keeps its place. If it were removed, `space-between` would push the name of the
 * month to the right end of the line.
 */
const Arrow = variance(TouchableOpacity)(() => ({
  root: { width: 40, height: 40, alignItems: "center", justifyContent: "center" },
  isHidden: { opacity: 0 },
}));

const MonthText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, color: palette.textMain },
}));

/**
 * Has the same width as a day, so that each label stands above its column.
 */
const WeekDay = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    width: 40,
    paddingVertical: 10,
    fontSize: 12,
    textAlign: "center",
    color: palette.textAdditional2,
  },
}));

const Days = variance(View)(() => ({
  root: { flexDirection: "row", flexWrap: "wrap" },
}));
