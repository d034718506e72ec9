/*
 * Draws one environment as a single line of JSON that can be pressed to select it.
 * `DeletableEnvironmentRow` reuses `EnvironmentRow` and fills its `right` slot with a delete
 * button. Neither keeps any state: the parent decides what is selected and what a press does.
 */
import type { Environment } from "common";
import { TouchableWithoutFeedback, variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { CircledTrashSvg } from "ui/icons";

interface Props {
  environment: Environment;
  isSelected: boolean;
  onPress: () => void;
  /** Shown at the end of the row. */
  right?: ReactNode;
}

export const EnvironmentRow = observer(function EnvironmentRow({
  environment,
  isSelected,
  onPress,
  right,
}: Props) {
  return (
    <Row>
      <Values isSelected={isSelected} numberOfLines={1} accessibilityRole="button" onPress={onPress}>
        {JSON.stringify(environment.values)}
      </Values>
      {right}
    </Row>
  );
});

/**
 * The delete button is a sibling of the pressable text, not its child, so deleting a row doesn't
 * select it as well.
 */
export const DeletableEnvironmentRow = observer(function DeletableEnvironmentRow({
  onDelete,
  ...row
}: Omit<Props, "right"> & { onDelete: () => void }) {
  return (
    <EnvironmentRow
      {...row}
      right={
        <TouchableWithoutFeedback accessibilityLabel="Delete" hitSlop={10} onPress={onDelete}>
          <CircledTrashSvg width={24} height={24} />
        </TouchableWithoutFeedback>
      }
    />
  );
});

const Row = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 10, padding: 15 },
}));

/**
 * `flex: 1` gives the text the width that `right` leaves over, so long JSON is cut off instead of
 * pushing the delete button out of the row.
 */
const Values = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), flex: 1, fontSize: 16, color: palette.textPrimary },
  isSelected: { ...fontByWeight("700"), color: palette.primary },
}));
