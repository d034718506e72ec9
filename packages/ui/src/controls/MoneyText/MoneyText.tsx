import { Children } from "react";
import { StyleSheet, Text, type TextProps } from "react-native";
import { renderDigitGroups } from "./renderDigitGroups";

/** Share of the font size. */
const GAP = 0.16;
const DEFAULT_FONT_SIZE = 14;

// Behind the point there are no groups: "1.234 567" would read as thousands.
const LARGE_INTEGER = /(?<![\d.])(\d{4,})/;
const GROUP_START = /(?=(?:\d{3})+$)/;

/**
 * For every text that holds an amount: its digits stand in groups of three. The gaps are only drawn, so what is copied
 * or read aloud is the plain amount.
 */
export function MoneyText({ children, ...others }: TextProps) {
  const { fontSize = DEFAULT_FONT_SIZE } = StyleSheet.flatten(others.style) ?? {};
  return (
    <Text {...others}>
      {Children.map(children, (part) =>
        typeof part === "string"
          ? part
              .split(LARGE_INTEGER)
              .map((text, index) =>
                index % 2 === 1 ? renderDigitGroups(text.split(GROUP_START), fontSize * GAP) : text,
              )
          : part,
      )}
    </Text>
  );
}
