/*
 * Renders the status of a transaction as a coloured tab, closed on the right by a mirrored corner
 * shape in the same colour.
 */
import { useStyles, variance } from "common/views";
import type { AggregationItemStatus } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { RoundShape } from "ui/icons";
import { mapStatusToColor, useGetTransactionStatusText } from "../../../parts";

/** The tab with the status of the last transaction. The tab on its left partly covers it. */
export const WalletSlideTransactionStatus = observer(function WalletSlideTransactionStatus({
  status,
}: {
  status: AggregationItemStatus;
}) {
  const getStatusText = useGetTransactionStatusText();
  // `mapStatusToColor` gives a pair of colours for each status: `primary` is for the text,
  // `secondary` for the tab and its corner.
  const { primary, secondary } = useStyles(mapStatusToColor)[status];
  return (
    <>
      <Tab style={{ backgroundColor: secondary }}>
        <StatusText numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7} style={{ color: primary }}>
          {getStatusText(status)}
        </StatusText>
      </Tab>
      <RoundShape color={secondary} style={{ transform: [{ scaleX: -1 }] }} />
    </>
  );
});

/**
 * The negative margin slides the tab 15 points under its left neighbour. The padding of 20 makes
 * up for that, so the text starts 5 points after the neighbour's edge.
 */
const Tab = variance(View)(() => ({
  root: {
    flexShrink: 1,
    marginLeft: -15,
    paddingLeft: 20,
    paddingRight: 8,
    paddingTop: 5,
    paddingBottom: 2,
    borderTopRightRadius: 6,
  },
}));

const StatusText = variance(Text)(({ fontByWeight }) => ({
  root: { ...fontByWeight("500"), fontSize: 12, lineHeight: 15 },
}));
