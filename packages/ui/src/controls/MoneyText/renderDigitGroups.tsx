import type { ReactNode } from "react";
import { Text } from "react-native";

/**
 * Android doesn't support margins inside a text, only letter spacing. It adds half of the spacing before the letter and
 * half after it. So the digits of a group alternate between positive and negative spacing. The halves cancel each other
 * out inside a group, and add up to a gap between two groups.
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
