/*
 * Draws the same two titled groups as the loaded lists, with skeletons instead of wallets, so that
 * the page keeps its structure when the data arrives.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { SettingsGroupTitle } from "ui";
import { LimitsSettingsEmptyListLimitSkeleton, LimitsSettingsEmptyListSkeleton } from "../items";

/**
 * The numbers only serve as React keys. The length of the array sets the number of skeletons in
 * each group.
 */
const ROWS = [0, 1, 2, 3];

/** Shown on the phone until the lists of wallets have been loaded. */
export const LimitsSettingsEmptyList = observer(function LimitsSettingsEmptyList() {
  const strings = useStrings();
  return (
    <Lists>
      <SettingsGroupTitle first title={strings["limitsSettingsScreen.activeTitle"]} />
      <Group>
        {ROWS.map((row) => (
          <LimitsSettingsEmptyListLimitSkeleton key={row} />
        ))}
      </Group>
      <SettingsGroupTitle title={strings["limitsSettingsScreen.noSetTitle"]} />
      <Group>
        {ROWS.map((row) => (
          <LimitsSettingsEmptyListSkeleton key={row} />
        ))}
      </Group>
    </Lists>
  );
});

/**
 * This is a plain view that doesn't scroll, so skeletons that don't fit on a small screen are cut
 * off.
 */
const Lists = variance(View)(() => ({ root: { flex: 1, overflow: "hidden", padding: 16 } }));

const Group = variance(View)(({ palette }) => ({
  root: { borderRadius: 16, backgroundColor: palette.uiAdditional2 },
}));
