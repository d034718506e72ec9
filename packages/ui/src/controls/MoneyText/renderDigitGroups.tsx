import type { ReactNode } from "react";
import { Text } from "react-native";

/**
 * Within a text Android knows no margins, only the spacing of a letter, half of which it puts before the letter and half
 * behind it. So the digits of each group take turns: their halves cancel out, and add up to a gap between two groups.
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
  // Drawn farther to the left, the first digit would lose its edge.
  return isOuter ? 1 : place === 0 ? -0.25 : -1;
}
