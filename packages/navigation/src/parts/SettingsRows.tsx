/*
 * Draws a group of settings as one rounded box. Each title key is translated here, while the other
 * fields of a row go straight to `ListItemWithUnderline`, which also learns which row is the last.
 */
import { variance } from "common/views";
import { type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { ListItemWithUnderline } from "ui";
import type { Icon } from "ui/icons";

export interface SettingsRow {
  title: TextKey;
  Icon: Icon;
  /**
   * Doubles as the React key of the row, so it must be unique within `rows`.
   */
  testID: string;
  onPress: () => void;
  selected?: boolean;
}

interface Props {
  rows: readonly SettingsRow[];
  /** Adds a border, for parents with a similar background colour. */
  framed?: boolean;
}

/** A box with rows that belong together. */
export const SettingsRows = observer(function SettingsRows({ rows, framed }: Props) {
  const strings = useStrings();
  return (
    <Box framed={framed}>
      {rows.map(({ title, ...row }, index) => (
        <ListItemWithUnderline
          key={row.testID}
          {...row}
          title={strings[title]}
          last={index === rows.length - 1}
        />
      ))}
    </Box>
  );
});

/**
 * `overflow: "hidden"` clips the rows to the rounded corners.
 */
const Box = variance(View)(({ palette }) => ({
  root: { overflow: "hidden", borderRadius: 16, backgroundColor: palette.uiAdditional2 },
  framed: { borderWidth: 1, borderColor: palette.uiSecondary, borderRadius: 10 },
}));
