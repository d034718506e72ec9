import { useStyles, useTheme, variance } from "common/views";
import { AggregationItemStatus, urlLinks, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import { TouchableListItem } from "ui";
import { HelpSvg } from "ui/icons";
import { mapStatusToColor, useGetTransactionStatusText } from "../../parts";

/** Shows the status of a transaction. A press opens the help page about the statuses. */
export const TransactionStatus = observer(function TransactionStatus({
  status,
  isUpperCase = false,
  testID,
}: {
  status: AggregationItemStatus;
  isUpperCase?: boolean;
  testID?: string;
}) {
  const { location } = useRoot();
  const { palette } = useTheme();
  const getStatusText = useGetTransactionStatusText();
  const { primary } = useStyles(mapStatusToColor)[status];
  return (
    // Use the same kind of pressable as the row around the status. Otherwise, a press on the status would also press
    // the row.
    <Area testID={testID} onPress={() => void location.open(urlLinks.transactionStatusFaq)}>
      <Name
        isUpperCase={isUpperCase}
        style={{ color: status === AggregationItemStatus.Completed ? palette.textAdditional2 : primary }}
      >
        {getStatusText(status)}
      </Name>
      <HelpSvg width={17} height={17} color={palette.uiAdditional1} />
    </Area>
  );
});

const Area = variance(TouchableListItem)(() => ({ root: { gap: 5 } }));

const Name = variance(Text)(({ fontByWeight }) => ({
  root: { ...fontByWeight("500"), fontSize: 12, lineHeight: 20 },
  isUpperCase: { textTransform: "uppercase" },
}));
