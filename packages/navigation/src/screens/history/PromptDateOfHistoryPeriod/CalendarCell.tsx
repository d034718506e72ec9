/*
 * Draws one day of the month grid as a square button. The calendar works out the flags and handles
 * the press, so the cell has no state and does no date arithmetic.
 */
import { TouchableOpacity, variance } from "common/views";
import { Text } from "react-native";

interface Props {
  day: Date;
  isActive: boolean;
  isOutside: boolean;
  /**
   * Changes only the look of the day. Presses are reported for future days too, and the caller
   * decides what they do.
   */
  isFuture: boolean;
  label: string;
  onPress: () => void;
}

/** A day of the calendar. */
export function CalendarCell({ day, isActive, isOutside, isFuture, label, onPress }: Props) {
  // Days of the neighbouring months have a colour of their own, so a future day is faded only if
  // it belongs to the month shown.
  return (
    <Cell
      dataSet={{ app: "calendar-item" }}
      accessibilityLabel={label}
      accessibilityState={{ selected: isActive }}
      isOutside={isOutside}
      isActive={isActive}
      onPress={onPress}
    >
      <DayText isOutside={isOutside} isFuture={isFuture && !isOutside} isActive={isActive}>
        {day.getDate()}
      </DayText>
    </Cell>
  );
}

const Cell = variance(TouchableOpacity)(({ palette }) => ({
  root: { width: 40, height: 40, alignItems: "center", justifyContent: "center" },
  isOutside: { backgroundColor: palette.uiPrimary },
  isActive: { borderRadius: 10, backgroundColor: palette.primary },
}));

const DayText = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 14,
    fontVariant: ["tabular-nums"],
    color: palette.textMain,
  },
  isOutside: { color: palette.textAdditional2 },
  isFuture: { opacity: 0.2 },
  isActive: { ...fontByWeight("600"), color: palette.background },
}));
