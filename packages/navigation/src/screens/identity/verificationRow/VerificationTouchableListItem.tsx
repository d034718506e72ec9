/*
 * Draws a pressable row with a label and, if given, a value and a colored badge. Props that aren't
 * about this content go to the row itself, including the test ID and press handlers. The styled
 * parts at the end turn flags such as `isInline` and `isLarge` into styles that are added to
 * `root`.
 */
import { useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { Text, View } from "react-native";
import { BaseSkeleton, TouchableListItem } from "ui";
import { type DocumentButtonBadgeVariant, mapBadgeVariantToColor } from "./badge";

interface Props extends Omit<ComponentProps<typeof Row>, "children"> {
  label: string;
  value?: string;
  badge?: { text: string; kind: DocumentButtonBadgeVariant };
  isLabelLarge?: boolean;
  /** Shows the value or badge next to the label instead of below it. */
  isInlineValue?: boolean;
  /** Whether the data of this row is still loading. */
  isLoading?: boolean;
}

/**
 * The label and the value can share this element, because React elements are never changed after
 * they are created.
 */
const BAR = <BaseSkeleton width={120} height={14} gap={2} />;

/** A row of the verification card. It isn't dimmed if it is disabled, because its information is still valid. */
export const VerificationTouchableListItem = observer(function VerificationTouchableListItem({
  label,
  value,
  badge,
  isLabelLarge,
  isInlineValue,
  isLoading = false,
  ...row
}: Props) {
  const theme = useTheme();
  // While loading, a small label stays readable and only a large one becomes a bar. The value gets
  // a bar only if `value` isn't `undefined`, so pass some text even before the real value is
  // known. The badge ignores `isLoading`. Its test ID is the row's ID plus `_status`, or
  // `documents_status` if the row has none.
  return (
    <Row {...row}>
      <Content isInline={isInlineValue}>
        {isLoading && isLabelLarge ? BAR : <Label isLarge={isLabelLarge}>{label}</Label>}
        {value !== undefined && (isLoading ? BAR : <Value>{value}</Value>)}
        {badge && (
          <Badge
            testID={`${row.testID ?? "documents"}_status`}
            style={{ backgroundColor: mapBadgeVariantToColor(theme)[badge.kind].primary }}
          >
            <BadgeText>{badge.text}</BadgeText>
          </Badge>
        )}
      </Content>
    </Row>
  );
});

/**
 * The second function sets a prop, not a style of the row. Without it, a disabled row would look
 * the way `TouchableListItem` draws it by default.
 */
const Row = variance(TouchableListItem)(
  ({ palette }) => ({
    root: { minHeight: 56, paddingHorizontal: 15, paddingVertical: 10, backgroundColor: palette.uiPrimary },
    large: { minHeight: 64 },
  }),
  () => ({ disabledStyle: { opacity: 1 } }),
);

/**
 * Inline content that doesn't fit moves to the next line. `columnGap` then sets 10 between
 * neighbors, while the 4 of `gap` still applies between the lines.
 */
const Content = variance(View)(() => ({
  root: { flexShrink: 1, alignItems: "flex-start", gap: 4 },
  isInline: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 10 },
}));

/**
 * `isLarge` overrides the size and color of `root`, which gives the label the same text style as
 * `Value`.
 */
const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 12, lineHeight: 16, color: palette.textAdditional2 },
  isLarge: {
    ...fontByWeight("700"),
    flexShrink: 1,
    fontSize: 14,
    lineHeight: 18,
    color: palette.textPrimary,
  },
}));

const Value = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, lineHeight: 18, color: palette.textPrimary },
}));

const Badge = variance(View)(() => ({
  root: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 4 },
}));

const BadgeText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 11, lineHeight: 14, color: palette.whitey },
}));
