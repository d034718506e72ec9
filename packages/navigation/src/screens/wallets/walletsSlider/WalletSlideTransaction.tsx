/*
 * Renders the bottom part of the balance card: a row of tabs with a label and the transaction's
 * status, above a strip with the transaction itself. The three states of `transaction` decide what
 * is filled in. An item shows both the status and the details, `null` shows a message instead, and
 * `undefined` leaves only the label and an empty strip.
 */
import { variance } from "common/views";
import { type AggregationItem, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { RoundShape } from "ui/icons";
import { WalletSlideTransactionBody } from "./WalletSlideTransactionBody";
import { WalletSlideTransactionStatus } from "./WalletSlideTransactionStatus";

interface Props {
  /** `undefined` until it has been loaded, `null` if there is none. */
  transaction: AggregationItem | null | undefined;
  onPress: () => void;
}

/** The user's last transaction, at the bottom of the card. */
export const WalletSlideTransaction = observer(function WalletSlideTransaction({
  transaction,
  onPress,
}: Props) {
  const strings = useStrings();
  return (
    <View>
      <Tabs testID="last_trans_status">
        <Corner />
        <LabelTab>
          <Label>{strings["walletsScreen.lastTransaction"] + strings.colon}</Label>
        </LabelTab>
        <Corner isMirrored />
        {transaction && <WalletSlideTransactionStatus status={transaction.status} />}
      </Tabs>
      <Info testID="last_trans_info">
        {transaction && <WalletSlideTransactionBody transaction={transaction} onPress={onPress} />}
        {transaction === null && <NoTransactions>{strings["walletsScreen.noTransactions"]}</NoTransactions>}
      </Info>
    </View>
  );
});

/**
 * Aligning the tabs to the bottom makes them touch the strip below, even if their heights differ.
 */
const Tabs = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "flex-end", paddingHorizontal: 10 },
}));

/**
 * The shape is drawn for one side of the tab, and `isMirrored` flips it horizontally for the
 * other. Its colour has to match `LabelTab` and `Info`, so that the three look like one surface.
 */
const Corner = variance(RoundShape)(
  // `zIndex` puts the right corner on top of the status tab, which it partly covers.
  () => ({ root: { zIndex: 1 }, isMirrored: { transform: [{ scaleX: -1 }] } }),
  ({ palette }) => ({ color: palette.uiAdditional2 }),
);

/**
 * `zIndex` is needed here as well: the status tab is rendered later and reaches to the left, so it
 * would otherwise cover this one.
 */
const LabelTab = variance(View)(({ palette }) => ({
  root: {
    zIndex: 1,
    paddingHorizontal: 8,
    paddingTop: 5,
    paddingBottom: 2,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    backgroundColor: palette.uiAdditional2,
  },
}));

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), fontSize: 12, lineHeight: 15, color: palette.textAdditional2 },
}));

/**
 * The minimum height keeps room for the content while the transaction is loading. The strip can
 * still grow when an amount wraps.
 */
const Info = variance(View)(({ palette }) => ({
  root: { minHeight: 44, backgroundColor: palette.uiAdditional2 },
}));

const NoTransactions = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    marginVertical: "auto",
    paddingHorizontal: 15,
    fontSize: 12,
    lineHeight: 15,
    color: palette.textAdditional3,
  },
}));
