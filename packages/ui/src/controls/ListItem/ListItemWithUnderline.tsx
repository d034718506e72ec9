import { useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ArrowRightSvg, type Icon as IconView, RoundedCheck } from "../../icons";
import { Switch, type SwitchProps } from "../Switch";
import { ItemCol, ItemTitle, ItemTouchable } from "./items";
import { Separator } from "./Separator";

interface Props {
  title?: string;
  /** Takes precedence over `title`. */
  getTitle?: () => string | undefined;
  Icon?: IconView;
  onPress?: () => void;
  disabled?: boolean;
  testID?: string;
  /** Shows a check mark instead of the chevron. */
  selected?: boolean;
  /** Shows a switch instead of the chevron or the check mark. */
  switched?: boolean;
  getIsActive?: SwitchProps["getIsActive"];
  onToggle?: SwitchProps["onChange"];
  /** Hides the line below the row. Set this for the last row of a group. */
  last?: boolean;
}

/** A row of the settings. */
export const ListItemWithUnderline = observer(function ListItemWithUnderline({
  title,
  getTitle,
  Icon,
  onPress,
  disabled,
  testID = "",
  selected = false,
  switched = false,
  getIsActive,
  onToggle,
  last = false,
}: Props) {
  const { palette } = useTheme();
  const shownTitle = getTitle?.() ?? title ?? "";
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.item}>
          <ItemTouchable
            testID={testID}
            onPress={onPress}
            disabled={disabled}
            accessibilityState={selected ? { selected } : undefined}
            bodyStyle={styles.body}
            Icon={switched || selected ? undefined : ArrowRightSvg}
          >
            <View style={styles.content}>
              {Icon && <Icon width={22} height={22} color={palette.primary} style={styles.icon} />}
              <ItemCol>
                <ItemTitle>{shownTitle}</ItemTitle>
              </ItemCol>
            </View>
            {selected && !switched && (
              <View testID={`${testID}_enabled`} style={styles.check}>
                <RoundedCheck width={22} height={22} color={palette.success} />
              </View>
            )}
          </ItemTouchable>
        </View>
        {/* Render the switch beside the row, so that pressing the switch doesn't press the row. */}
        {switched && (
          <Switch
            accessibilityLabel={shownTitle}
            getIsActive={getIsActive}
            onChange={onToggle}
            disabled={disabled}
            style={styles.switch}
          />
        )}
      </View>
      {!last && <Separator style={styles.separator} />}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  item: { flex: 1 },
  body: { justifyContent: "space-between" },
  content: { flexShrink: 1, flexDirection: "row", alignItems: "center" },
  icon: { marginVertical: -2.5, marginRight: 16 },
  check: { marginVertical: -2.5, paddingLeft: 10 },
  switch: { marginRight: 15 },
  separator: { marginLeft: 54, marginRight: 0 },
});
