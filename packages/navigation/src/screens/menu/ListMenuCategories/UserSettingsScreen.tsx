/*
 * Stacks the header on top of the settings list. Props other than the name and the close handler
 * go to the list unchanged, so a new prop of `UserSettingsList` needs no edit here.
 */
import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { UserSettingsList } from "ui";
import { UserSettingsHeader } from "./UserSettingsHeader";

interface Props extends ComponentProps<typeof UserSettingsList> {
  displayName: string;
  onClosePress: () => void;
}

/** The phone's menu. */
export function UserSettingsScreen({ displayName, onClosePress, ...actions }: Props) {
  return (
    <View style={styles.screen}>
      <UserSettingsHeader name={displayName} onClosePress={onClosePress} />
      <UserSettingsList {...actions} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
