import { variance } from "common/views";
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { FullSeparator, Separator, TouchableListItem } from "../../controls";
import { ArrowRightSvg } from "../../icons";

interface UserSettingsScreenItemProps {
  icon: ReactNode;
  text: string;
  withArrow?: boolean;
  onPress: () => void;
  /** Hides the line below the row. Set this for the last row of a group. */
  last?: boolean;
  danger?: boolean;
  disabled?: boolean;
  testID?: string;
}

export function UserSettingsScreenItem(props: UserSettingsScreenItemProps) {
  return (
    <>
      <MenuRow {...props} />
      {!props.last && <IndentedSeparator />}
    </>
  );
}

export function LgUserSettingsScreenItem(props: UserSettingsScreenItemProps) {
  return (
    <>
      <MenuRow {...props} />
      {!props.last && <FullSeparator />}
    </>
  );
}

function MenuRow({
  icon,
  text,
  withArrow = false,
  onPress,
  danger = false,
  disabled = false,
  testID,
}: UserSettingsScreenItemProps) {
  return (
    <Row Icon={withArrow ? ArrowRightSvg : undefined} disabled={disabled} testID={testID} onPress={onPress}>
      <Content>
        {icon}
        <Title danger={danger}>{text}</Title>
      </Content>
    </Row>
  );
}

const Row = variance(TouchableListItem)(() => ({ root: { paddingHorizontal: 15 } }));

const Content = variance(View)(() => ({
  root: { flexShrink: 1, flexDirection: "row", alignItems: "center", paddingVertical: 10 },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, marginLeft: 15, fontSize: 16, color: palette.textMain },
  danger: { color: palette.error },
}));

const IndentedSeparator = variance(Separator)(() => ({ root: { marginLeft: 54, marginRight: 0 } }));
