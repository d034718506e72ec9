import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Text, View, type ViewStyle } from "react-native";

interface Props {
  label: string;
  value: ReactNode;
  isHighlighted?: boolean;
  hasError?: boolean;
  /** Omits the line above the row. */
  isFirst?: boolean;
  /** Moves the value below the label if there isn't enough space next to it. */
  wraps?: boolean;
  testID?: string;
  /** Buttons next to the value, for example to copy or edit it. */
  children?: ReactNode;
}

/** A labelled detail of a transaction. */
export const DetailsRow = observer(function DetailsRow({
  label,
  value,
  isHighlighted = false,
  hasError = false,
  isFirst = false,
  wraps = false,
  testID,
  children,
}: Props) {
  const strings = useStrings();
  return (
    <Row testID={testID} isFirst={isFirst} wraps={wraps}>
      <Label>{label + strings.colon}</Label>
      <Value isHighlighted={isHighlighted} hasError={hasError} wraps={wraps}>
        {value || "-"}
      </Value>
      {children}
    </Row>
  );
});

/** The container of several `DetailsRow`s. It is as wide as its parent. */
export const DetailsRows = variance(View)(({ palette }) => ({
  root: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: palette.uiSecondary },
}));

/** Contains the details that the user has to confirm. In wide windows, it has a frame. */
export const DetailsBox = variance(DetailsRows)(({ palette, mediaQuery }) => ({
  root: mediaQuery<ViewStyle>({
    [LG_BREAKPOINT]: { borderWidth: 1, borderRadius: 10, backgroundColor: palette.background },
  }),
}));

/**
 * A `DetailsBox` above the prompt for a one-time code. On the phone, it has no line at the top, because it touches the
 * navigation bar, which already has a line.
 */
export const CodeDetails = variance(DetailsBox)(({ mediaQuery }) => ({
  root: {
    marginTop: -15,
    marginHorizontal: -15,
    borderTopWidth: 0,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { marginTop: 0, marginHorizontal: 0, borderTopWidth: 1 } }),
  },
}));

const Row = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: 15,
    minHeight: 48,
    paddingVertical: 12,
    paddingHorizontal: 15,
    borderTopWidth: 1,
    borderTopColor: palette.uiSecondary,
  },
  isFirst: { borderTopWidth: 0 },
  wraps: { flexWrap: "wrap" },
}));

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 14, lineHeight: 20, color: palette.textPrimary },
}));

const Value = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    // A minimum in percent lets a long address shrink and wrap, so that the buttons next to it fit. A long label has to
    // wrap, too, because it can't take this part of the row.
    minWidth: "30%",
    fontSize: 14,
    lineHeight: 20,
    textAlign: "right",
    color: palette.textSecondary,
  },
  isHighlighted: { ...fontByWeight("700"), color: palette.primary },
  hasError: { color: palette.error },
  wraps: { flexBasis: "auto" },
}));
