import type { ReactNode } from "react";
import { Text } from "react-native";

/**
 * Creates the gaps with letter spacing, because Android doesn't support margins inside a text. Android adds half of a
 * digit's spacing on each side of the digit. Inside a group, positive and negative spacing alternate, so the halves
 * between two digits cancel each other out. Where two groups meet, both halves are positive and add up to a gap.
 */
export function renderDigitGroups(groups: string[], gap: number): ReactNode {
  return groups.map((group, index) =>
    [...group].map((digit, place) => (
      <Text key={`${index}-${place}`} style={{ letterSpacing: getSpacing(group, place) * gap }}>
        {digit}
      </Text>
    )),
  );
}

function getSpacing(group: string, place: number): number {
  const isOuter = (group.length - place) % 2 === 1;
  // Don't go below -0.25 for the first digit, because its left edge would be cut off.
  return isOuter ? 1 : place === 0 ? -0.25 : -1;
}
