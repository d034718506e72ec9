import type { ReactNode } from "react";
import { Text } from "react-native";

/**
 * Within a text Android knows no margins, only the spacing of a letter, half of which it puts before the letter and
 * half behind it. So every other group is spaced, and inside it the halves cancel out.
 */
export function drawGroups(groups: string[], gap: number): ReactNode {
  return groups.map((group, index) =>
    (groups.length - index) % 2 === 1
      ? group
      : [...group].map((digit, place) => (
          <Text
            key={`${index}-${place}`}
            style={{ letterSpacing: (group.length - place) % 2 === 1 ? 2 * gap : -2 * gap }}
          >
            {digit}
          </Text>
        )),
  );
}
