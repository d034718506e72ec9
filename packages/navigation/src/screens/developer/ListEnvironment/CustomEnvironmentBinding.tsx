/*
 * Lists the built-in environment as the header and the developer's own ones as rows that can be
 * deleted. The rows only report presses. `EnvironmentListState` carries them out, and a change of
 * `current` in the configuration then moves the highlight.
 */
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { SafeAreaFlatList, SafeAreaInset } from "ui";
import { EnvironmentListState } from "./EnvironmentListState";
import { DeletableEnvironmentRow, EnvironmentRow } from "./EnvironmentRow";

/** Lets developers choose the server. */
export const CustomEnvironmentBinding = observer(function CustomEnvironmentBinding() {
  const root = useRoot();
  const { current, customEnvironments, defaultEnvironment } = root.configuration;
  // Must stay the same object across renders, because its `ServerSwitcher` remembers whether a
  // change is still running. A new one would accept a second press during the first change.
  const [state] = useState(() => new EnvironmentListState(root));
  return (
    <SafeAreaFlatList
      insets={SafeAreaInset.BOTTOM}
      data={customEnvironments}
      extraData={current}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={
        <EnvironmentRow
          environment={defaultEnvironment}
          isSelected={current.isDefault}
          onPress={() => void state.select()}
        />
      }
      renderItem={({ item }) => (
        <DeletableEnvironmentRow
          environment={item}
          isSelected={!current.isDefault && current.id === item.id}
          onPress={() => void state.select(item.id)}
          onDelete={() => void state.delete(item.id ?? "")}
        />
      )}
    />
  );
});
