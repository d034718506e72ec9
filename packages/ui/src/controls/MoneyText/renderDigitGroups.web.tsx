/*
 * Puts a margin before each group except the first, so "43" and "463" get one gap.
 */
import type { ReactNode } from "react";
import { Text } from "react-native";

export function renderDigitGroups(groups: string[], gap: number): ReactNode {
  return groups.map((group, index) =>
    index === 0 ? (
      group
    ) : (
      <Text key={index} style={{ marginLeft: gap }}>
        {group}
      </Text>
    ),
  );
}
