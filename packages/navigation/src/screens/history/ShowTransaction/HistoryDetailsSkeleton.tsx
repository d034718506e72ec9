/*
 * Draws five placeholder rows, each with a short bar for the label and a longer one for the value,
 * while the details are loading.
 */
import { variance } from "common/views";
import { View } from "react-native";
import { BaseSkeleton } from "ui";
import { DetailsRows } from "../../../parts";

/** A placeholder for the details. */
export function HistoryDetailsSkeleton() {
  return (
    <DetailsRows>
      {Array.from({ length: 5 }, (_, index) => (
        <Row key={index} isFirst={index === 0}>
          <BaseSkeleton width={70} height={17} />
          <BaseSkeleton width={170} height={17} />
        </Row>
      ))}
    </DetailsRows>
  );
}

/**
 * Has the same height and side padding as a details row with one line of text, so little moves
 * when the real rows appear.
 */
const Row = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 48,
    paddingHorizontal: 15,
    borderTopWidth: 1,
    borderTopColor: palette.uiSecondary,
  },
  isFirst: { borderTopWidth: 0 },
}));
