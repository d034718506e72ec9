/*
 * Draws one country as a pressable row with its flag and name, and passes the whole record to
 * onPress.
 */
import { variance } from "common/views";
import type { CountryRecord } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { FlagIcon, ItemTouchable } from "ui";

interface Props {
  item: CountryRecord;
  onPress: (item: CountryRecord) => void;
}

export const CountryListItem = observer(function CountryListItem({ item, onPress }: Props) {
  // The test ID contains the displayed name, so it changes with the language of the list.
  return (
    <ItemTouchable second testID={`${item.name}_country_list`} onPress={() => onPress(item)}>
      <Flag>
        <FlagIcon code={item.alpha2} />
      </Flag>
      <Name>{item.name}</Name>
    </ItemTouchable>
  );
});

/**
 * The fixed width makes all names start at the same position.
 */
const Flag = variance(View)(() => ({
  root: { alignItems: "center", justifyContent: "center", width: 30, height: 22, marginRight: 12 },
}));

/**
 * Shrinks so that a long name wraps within the row.
 */
const Name = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), flexShrink: 1, fontSize: 15, lineHeight: 20, color: palette.textPrimary },
}));
