/*
 * Shows one address of a list as a pressable row: the name above the address on the left, the date
 * above the time of its creation on the right. The row only reports presses; the list decides what
 * they open.
 */
import type { IpInfo } from "api";
import { useDateFormatting, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { TouchableListItem, useAbbreviateText } from "ui";
import { ArrowRightSvg } from "ui/icons";

interface Props {
  item: IpInfo;
  testID: string;
  onPress: () => void;
}

export const IpListItem = observer(function IpListItem({ item, testID, onPress }: Props) {
  const { formatDate, formatTime } = useDateFormatting();
  // Only the name is abbreviated. The address is shown in full, since it identifies the entry.
  const { getAbbreviateTextForIpField } = useAbbreviateText();
  return (
    <Row testID={testID} Icon={ArrowRightSvg} onPress={onPress}>
      <Names>
        <Name>{getAbbreviateTextForIpField(item.name)}</Name>
        <Small>{item.ip}</Small>
      </Names>
      <Time>
        <Small atEnd>{formatDate(item.created_at)}</Small>
        <Small atEnd>{formatTime(item.created_at)}</Small>
      </Time>
    </Row>
  );
});

const Row = variance(TouchableListItem)(() => ({ root: { gap: 10, padding: 15 } }));

/**
 * Takes up the spare width, which pushes the time to the right, but may shrink as well when a row
 * is too narrow for both columns.
 */
const Names = variance(View)(() => ({ root: { flexGrow: 1, flexShrink: 1, gap: 5 } }));

const Time = variance(View)(() => ({ root: { flexShrink: 1, gap: 5 } }));

const Name = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, lineHeight: 18, color: palette.textPrimary },
}));

const Small = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 12, lineHeight: 18, color: palette.textAdditional1 },
  atEnd: { textAlign: "right" },
}));
