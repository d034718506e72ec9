/*
 * Draws one network of a list as a row that can be pressed. It keeps no selection itself: the
 * parent decides which entry is current and what a press does.
 */
import type { NetworkEntry } from "api";
import { useTheme, variance } from "common/views";
import { formatCurrencyShortDescription } from "core";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import { TouchableListItem } from "ui";
import { CheckSvg } from "ui/icons";

interface Props {
  entry: NetworkEntry;
  /**
   * Shows the check mark and also sets the accessibility state, because a screen reader can't rely
   * on the icon.
   */
  isCurrent: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** A network that can be chosen. */
export const NetworkRow = observer(function NetworkRow({ entry, isCurrent, disabled, onPress }: Props) {
  const { palette } = useTheme();
  return (
    <Row
      testID={`blockchain_item_${entry.name.replace(/\s+/g, "_")}`}
      accessibilityState={{ selected: isCurrent }}
      disabled={disabled}
      onPress={onPress}
    >
      <Name>{formatCurrencyShortDescription(entry.name, entry.contract_type)}</Name>
      {isCurrent && <CheckSvg color={palette.info} style={{ marginLeft: "auto" }} />}
    </Row>
  );
});

/**
 * The same height and padding as the rows of `OptionListSkeleton`, so that rows keep their size
 * when the loaded list replaces it. Change both together.
 */
const Row = variance(TouchableListItem)(() => ({ root: { minHeight: 59, padding: 15 } }));

/**
 * Shrinks so that a long name wraps instead of pushing the check mark out of the row.
 */
const Name = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 16, color: palette.textPrimary },
}));
