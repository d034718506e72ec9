/*
 * Draws the form for a history period: two date fields, a button that applies them and one that
 * resets them. The screen keeps no dates itself. Each typed text goes up through a callback
 * together with the end it belongs to, and comes back in the texts. The calendar button inside a
 * field reports only which end was pressed, so the caller decides what to open and which dates to
 * pass on.
 */
import { LG_BREAKPOINT } from "common";
import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useCallback, useRef } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import {
  Button,
  ButtonColor,
  ButtonVariant,
  Heading,
  Input,
  PageCard,
  useIsDimensions,
  WideBackButton,
} from "ui";
import { CalendarWithoutCircle } from "ui/icons";

type Bound = "from" | "to";

interface Props {
  texts: Readonly<Record<Bound, string>>;
  onChange: (bound: Bound, text: string) => void;
  onCalendarPress: (bound: Bound) => void;
  /**
   * In wide windows the back button calls this too, so going back that way applies the typed
   * period instead of dropping it.
   */
  onApply: () => void;
  onReset: () => void;
}

/** Lets the user enter the first and last day of a period. */
export const HistoryPeriodFilterScreen = observer(function HistoryPeriodFilterScreen({
  texts,
  onChange,
  onCalendarPress,
  onApply,
  onReset,
}: Props) {
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  // Binds the shared callbacks to one end, so that both fields can use the same component. The
  // closures are new on every render.
  const createField = (bound: Bound) => ({
    value: texts[bound],
    onChangeText: (text: string) => onChange(bound, text),
    onCalendarPress: () => onCalendarPress(bound),
  });
  return (
    <PageCard keyboardAvoiding>
      {isWide && <WideBackButton title={strings["historyPeriodFilterScreen.backButton"]} onPress={onApply} />}
      <Title>{strings["historyPeriodFilterScreen.title"] + strings.colon}</Title>
      <Fields>
        <DateField
          {...createField("from")}
          testID="choose_from_date"
          label={strings["historyPeriodFilterScreen.inputFrom.label"]}
          placeholder={strings["historyPeriodFilterScreen.inputFrom.placeholder"]}
          message={strings["historyPeriodFilterScreen.inputFrom.helpText"]}
        />
        <DateField
          {...createField("to")}
          testID="choose_to_date"
          label={strings["historyPeriodFilterScreen.inputTo.label"]}
          placeholder={strings["historyPeriodFilterScreen.inputTo.placeholder"]}
          message={strings["historyPeriodFilterScreen.inputTo.helpText"]}
        />
      </Fields>
      <Buttons>
        <Button
          testID="period_apply_btn"
          title={strings["historyPeriodFilterScreen.submit"]}
          color={ButtonColor.Secondary}
          variant={ButtonVariant.Highlighted}
          style={isWide && styles.wideButton}
          onPress={onApply}
        />
        <Button
          testID="period_reset_btn"
          title={strings["historyPeriodFilterScreen.reset"]}
          color={ButtonColor.Secondary}
          variant={isWide ? ButtonVariant.PrimaryLight : ButtonVariant.SecondaryLight}
          style={isWide && styles.wideButton}
          onPress={onReset}
        />
      </Buttons>
    </PageCard>
  );
});

interface DateFieldProps {
  testID: string;
  label: string;
  placeholder: string;
  message: string;
  value: string;
  onChangeText: (text: string) => void;
  onCalendarPress: () => void;
}

/**
 * Fits a day with a full year, such as 31.12.2024, which has 8 digits and 2 dots.
 */
const MAX_DATE_LENGTH = 10;

/** A field for a day, which the user can type or choose in the calendar. */
const DateField = observer(function DateField({ onCalendarPress, ...field }: DateFieldProps) {
  // Holds the handler of the latest render. The memoized button below reads it at the moment of
  // the press, so it never calls an outdated closure that still knows the earlier texts.
  const latestPress = useRef(onCalendarPress);
  latestPress.current = onCalendarPress;
  // Input receives this function as a component. With a new function on every render, React would
  // see a different component type and mount the button again after each typed character. It
  // therefore changes only with the label.
  const Calendar = useCallback(
    () => <CalendarButton label={field.label} onPress={() => latestPress.current()} />,
    [field.label],
  );
  return (
    <Field>
      <Input {...field} maxLength={MAX_DATE_LENGTH} Slot={Calendar} style={styles.text} />
    </Field>
  );
});

/**
 * The label names the field as well as the calendar, because a screen reader would otherwise
 * announce the same words for both icon buttons.
 */
const CalendarButton = observer(function CalendarButton({
  label,
  onPress,
}: {
  label: string;
  onPress: () => void;
}) {
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <Slot accessibilityLabel={`${label}: ${strings["screenTitle.calendar"]}`} onPress={onPress}>
      <CalendarWithoutCircle color={palette.icon3} />
    </Slot>
  );
});

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 18, color: palette.textMain },
}));

const Fields = variance(View)(({ mediaQuery }) => ({
  root: { gap: 20, ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flexDirection: "row" } }) },
}));

/**
 * In wide windows the two fields share the row equally, but neither grows beyond 345.
 */
const Field = variance(View)(({ mediaQuery }) => ({
  root: mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flex: 1, maxWidth: 345 } }),
}));

/**
 * The automatic top margin pushes the buttons to the bottom of the card when there is spare
 * height. The reversed row puts the apply button, which comes first in the tree, on the right.
 */
const Buttons = variance(View)(({ mediaQuery }) => ({
  root: {
    gap: 15,
    marginTop: "auto",
    paddingTop: 30,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flexDirection: "row-reverse" } }),
  },
}));

const Slot = variance(TouchableOpacity)(({ palette }) => ({
  root: {
    width: 50,
    alignItems: "center",
    justifyContent: "center",
    borderLeftWidth: 1,
    borderLeftColor: palette.uiSecondary,
  },
}));

const styles = StyleSheet.create({
  wideButton: { flex: 1 },
  text: { fontVariant: ["tabular-nums"] },
});
