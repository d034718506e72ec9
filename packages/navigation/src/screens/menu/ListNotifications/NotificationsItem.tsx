import { type Palette, useDateFormatting, useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { IconRing } from "ui";
import { GearOutlinedSvg, type Icon, LockThinSvg, ReceiptFragmentSvg } from "ui/icons";
import type { NotificationItem } from "./NotificationsState";
import { Row, RowTop } from "./rowLayout";

const ICONS: Readonly<Record<NotificationItem["group"], { Icon: Icon; color: keyof Palette }>> = {
  auth: { Icon: LockThinSvg, color: "error" },
  settings: { Icon: GearOutlinedSvg, color: "uiMain" },
  transactions: { Icon: ReceiptFragmentSvg, color: "primary" },
};

export const NotificationsItem = observer(function NotificationsItem({
  data: { title, body, createdAt, group },
  testID,
}: {
  data: NotificationItem;
  testID: string;
}) {
  const { palette } = useTheme();
  const { formatDateTimeWithYear } = useDateFormatting();
  // The server may know more groups than this app.
  const { Icon, color } = ICONS[group] ?? ICONS.settings;
  return (
    <Row testID={testID}>
      <RowTop>
        <View style={{ flex: 1, gap: 5 }}>
          <Time>{formatDateTimeWithYear(createdAt)}</Time>
          <Title>{title}</Title>
        </View>
        <IconRing>
          <Icon width={20} height={20} color={palette[color]} />
        </IconRing>
      </RowTop>
      <Body>{body}</Body>
    </Row>
  );
});

const Time = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 12, color: palette.textAdditional1 },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, color: palette.textMain },
}));

const Body = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 14, lineHeight: 20, color: palette.textMain },
}));
