/*
 * Draws one session as a row, for the active sessions, the history and the question about ending a
 * session, and a skeleton of similar shape for the time before it has loaded. The row first
 * derives a status text and its color from the session. Then it lays out an optional device icon,
 * the time with the status, the title and an info line. It keeps no state of its own; a press goes
 * to the caller.
 */
import { type Palette, useDateFormatting, useTheme, variance } from "common/views";
import { type SessionListItem, type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { BaseSkeleton, DeviceIcon, IconRing, SkeletonColor, TouchableListItem } from "ui";
import { CrossSvg } from "ui/icons";

interface Props {
  session: SessionListItem;
  /** Set this for active sessions, so that the row also shows whether the device is online. */
  isActive?: boolean;
  /** Shows the whole name of the device, even if it needs several lines. */
  isWrapped?: boolean;
  /** Called when the user wants to end the session. */
  onPress?: () => void;
}

/** Shows when, from where and with which device the user has signed in. */
export const SessionRow = observer(function SessionRow({
  session,
  isActive = false,
  isWrapped = false,
  onPress,
}: Props) {
  const { palette } = useTheme();
  const strings = useStrings();
  const { formatDateTimeWithYear } = useDateFormatting();
  const { platform, time, title, info } = session;
  // `status` is a text key, not the text itself, and is `undefined` when the row shows no status.
  const [status, color] = getStatus(session, isActive);
  // The cross appears only together with `onPress`, so rows that can't be ended, such as those in
  // the history, have none.
  return (
    <Row Icon={onPress && CrossSvg} onPress={onPress}>
      {platform && (
        <IconRing style={{ marginRight: 15 }}>
          <DeviceIcon type={platform} />
        </IconRing>
      )}
      <Texts>
        <Line>
          <Small>{formatDateTimeWithYear(time)}</Small>
          {status && <Status style={{ color: palette[color] }}>{strings[status]}</Status>}
        </Line>
        <Title numberOfLines={isWrapped ? undefined : 1}>{title}</Title>
        <Small testID="ip">{info}</Small>
      </Texts>
    </Row>
  );
});

/**
 * The order of the checks matters: a blocked session shows as blocked in the history too, and even
 * while it's connected. For example, `blocked` with an active connection gives the `error` color,
 * not `info`.
 */
function getStatus(
  { status, hasActiveConnection }: SessionListItem,
  isActive: boolean,
): [text: TextKey | undefined, color: keyof Palette] {
  if (status === "blocked") {
    return ["secureSettingsScreen.blocked", "error"];
  }
  // The color has no effect here, since the row leaves out a status without a text.
  if (!isActive) {
    return [undefined, "textMain"];
  }
  return hasActiveConnection
    ? ["secureSettingsScreen.activeSessions.onlineStatus", "info"]
    : ["secureSettingsScreen.activeSessions.loggedInStatus", "success"];
}

/** A placeholder for a session that is still loading. */
export function SessionSkeleton() {
  return (
    <Row>
      <BaseSkeleton
        width={40}
        height={40}
        isRounded
        color={SkeletonColor.Light}
        style={{ marginRight: 15 }}
      />
      <View>
        <BaseSkeleton width={120} color={SkeletonColor.Light} />
        <BaseSkeleton width={140} gap={5} color={SkeletonColor.Light} />
        <BaseSkeleton width={96} color={SkeletonColor.Light} />
      </View>
    </Row>
  );
}

const Row = variance(TouchableListItem)(() => ({ root: { padding: 15 } }));

/**
 * `flex: 1` limits the texts to the width beside the icon, so a long title is cut there.
 */
const Texts = variance(View)(() => ({ root: { flex: 1, gap: 4 } }));

const Line = variance(View)(() => ({ root: { flexDirection: "row", flexWrap: "wrap", columnGap: 6 } }));

const Small = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 12, lineHeight: 16, color: palette.textAdditional1 },
}));

/**
 * Has no color of its own, because the color depends on the session and is set in the row.
 */
const Status = variance(Text)(({ fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 12, lineHeight: 16 },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, lineHeight: 18, color: palette.textPrimary },
}));
