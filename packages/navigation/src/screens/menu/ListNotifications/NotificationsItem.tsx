/*
 * Renders one notification: the time with an optional unread dot, the title, an icon for its
 * group, and the body below. Group and read status may be absent from the data, and the defaults
 * then give a plain, read settings notification.
 */
import { type Palette, useDateFormatting, useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { IconRing } from "ui";
import { GearOutlinedSvg, type Icon, KeySvg, LockThinSvg, ReceiptFragmentSvg } from "ui/icons";
import { NotificationGroup, type NotificationItem } from "./NotificationsState";
import { Row, RowTop } from "./notificationRowLayout";

/**
 * The `Record` type makes the compiler demand an entry for each group. Colours are stored as
 * palette keys and looked up during rendering, so they follow the current theme.
 */
const ICONS: Readonly<Record<NotificationGroup, { Icon: Icon; color: keyof Palette }>> = {
  [NotificationGroup.Auth]: { Icon: LockThinSvg, color: "error" },
  [NotificationGroup.Wallet]: { Icon: KeySvg, color: "uiMain" },
  [NotificationGroup.Settings]: { Icon: GearOutlinedSvg, color: "uiMain" },
  [NotificationGroup.Transactions]: { Icon: ReceiptFragmentSvg, color: "primary" },
};

/**
 * The defaults apply only to `undefined`. Without `isRead` the item counts as read, so the dot
 * appears only for an explicit `false`.
 */
export const NotificationsItem = observer(function NotificationsItem({
  data: { title, body, createdAt, group = NotificationGroup.Settings, isRead = true },
  testID,
}: {
  data: NotificationItem;
  testID: string;
}) {
  const { palette } = useTheme();
  const { formatDateTimeWithYear } = useDateFormatting();
  // `group` has to be a key of `ICONS`, as destructuring a missing entry would throw.
  const { Icon, color } = ICONS[group];
  return (
    <Row testID={testID}>
      <RowTop>
        <View style={{ flex: 1, gap: 5 }}>
          <TimeRow>
            <Time>{formatDateTimeWithYear(createdAt)}</Time>
            {!isRead && <UnreadDot />}
          </TimeRow>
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

const TimeRow = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center", gap: 5 } }));

/**
 * `flexShrink` lets a long date give way, so that the dot next to it stays inside the row.
 */
const Time = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), flexShrink: 1, fontSize: 12, color: palette.textAdditional1 },
}));

/**
 * A radius of 3 is half of the 6 wide square, which makes it a circle.
 */
const UnreadDot = variance(View)(({ palette }) => ({
  root: { width: 6, height: 6, borderRadius: 3, backgroundColor: palette.error },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, color: palette.textMain },
}));

const Body = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 14, lineHeight: 20, color: palette.textMain },
}));
