import { Children } from "react";
import { StyleSheet, Text, type TextProps } from "react-native";
import { renderDigitGroups } from "./renderDigitGroups";

/** The gap between two groups of digits, as a fraction of the font size. */
const GAP = 0.16;
const DEFAULT_FONT_SIZE = 14;

// Don't group decimals, because "1.234 567" would look like thousands.
const LARGE_INTEGER = /(?<![\d.])(\d{4,})/;
const GROUP_START = /(?=(?:\d{3})+$)/;

/**
 * Use this for every text that contains an amount. It shows the digits in groups of three. The gaps aren't part of the
 * text, so the clipboard and screen readers get the plain amount.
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
