/*
 * Draws one pressable row with a title and, if there is a badge, a coloured status tag. The
 * badge's kind selects the colours of both the row and the tag.
 */
import { useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import { ItemTouchableWithLabel } from "ui";
import { Tag, TagContainer } from "ui/cards";
import type { getDocumentRows } from "../documents";
import { mapBadgeVariantToColor } from "../verificationRow";

/**
 * Derived from the result of `getDocumentRows`, so that a change to its rows shows up here at
 * compile time.
 */
interface Props extends Pick<ReturnType<typeof getDocumentRows>[number], "title" | "badge" | "Icon"> {
  disabled: boolean;
  testID: string;
  onPress: () => void;
}

/** The phone layout's row for a type of document, with its review status. */
export const DocumentButton = observer(function DocumentButton({ title, badge, testID, ...row }: Props) {
  const theme = useTheme();
  // Without a badge this is `undefined`, and the row gets no background colour of its own.
  const colors = badge && mapBadgeVariantToColor(theme)[badge.kind];
  return (
    <ItemTouchableWithLabel {...row} testID={`${testID}_btn`} style={{ backgroundColor: colors?.secondary }}>
      <Title>{title}</Title>
      {badge && (
        <TagContainer testID={`${testID}_status`} style={{ backgroundColor: colors?.primary }}>
          <Tag>{badge.text}</Tag>
        </TagContainer>
      )}
    </ItemTouchableWithLabel>
  );
});

/**
 * Shrinking lets a long title wrap instead of pushing the tag out of the row.
 */
const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 14, lineHeight: 18, color: palette.textPrimary },
}));
