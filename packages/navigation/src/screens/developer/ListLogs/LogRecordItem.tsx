/*
 * Shows one log record: its time, and below it the body, which is cut to a few lines until a long
 * press expands it. A normal press copies the body.
 */
import { variance } from "common/views";
import type { LogRecord } from "core";
import dayjs from "dayjs";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Text, View } from "react-native";
import { CopyOnPressText } from "./CopyOnPressText";

const COLLAPSED_LINES = 10;

export const LogRecordItem = observer(function LogRecordItem({ record }: { record: LogRecord }) {
  // Kept per row, so expanding one record leaves the others as they are. Copying ignores it: a
  // collapsed record is still copied in full.
  const [isExpanded, setExpanded] = useState(false);
  return (
    <View style={{ padding: 10 }}>
      <Time>{dayjs(record.capturedAt).format()}</Time>
      <CopyOnPressText
        numberOfLines={isExpanded ? undefined : COLLAPSED_LINES}
        onLongPress={() => setExpanded((isOpen) => !isOpen)}
      >
        {record.content.body}
      </CopyOnPressText>
    </View>
  );
});

const Time = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 13, color: palette.textMain },
}));
