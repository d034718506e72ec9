import type { FrontField } from "api";
import { formatCryptoValue, formatExchangeRate, shortenWalletAddress } from "common";
import { ScrollView } from "common/views";
import { type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { MoneyText, useIsDimensions } from "ui";
import { DetailsRow, DetailsRows } from "../../../parts";
import { CopyAndLinkButtons } from "./CopyAndLinkButtons";
import { HistoryDetailsComment } from "./HistoryDetailsComment";
import type { TransactionDetails } from "./prepareTransaction";

interface Props {
  transaction: TransactionDetails;
  onCopy: (text: string) => void;
}

/** In wide windows, the details scroll inside their box, so that the buttons below stay in view. */
const WIDE_HEIGHT = 265;

/**
 * Shows the details of a transaction in the order in which the server lists them. Skips details that this version of
 * the app doesn't know.
 */
export const Details = observer(function Details({ transaction, onCopy }: Props) {
  const strings = useStrings();
  const isRoomy = useIsDimensions("md");
  const isWide = useIsDimensions("lg");
  const rows = (transaction.info.showFields ?? []).flatMap((field) => {
    const row = describeField(field, transaction, isRoomy);
    return row ? { field, row } : [];
  });
  const list = rows.map(({ field, row: { value, testID, ...actions } }, index) => (
    <DetailsRow
      key={field}
      label={strings[LABELS[field]]}
      value={value}
      isFirst={index === 0}
      testID={testID}
    >
      <CopyAndLinkButtons {...actions} onCopy={onCopy} />
    </DetailsRow>
  ));
  return (
    <DetailsRows>
      {isWide ? (
        <ScrollView nestedScrollEnabled style={{ maxHeight: WIDE_HEIGHT }}>
          {list}
        </ScrollView>
      ) : (
        list
      )}
    </DetailsRows>
  );
});

const LABELS: Readonly<Record<FrontField, TextKey>> = {
  fromAddress: "historyDetailsScreen.senderAddress",
  txId: "historyDetailsScreen.txid",
  comment: "historyDetailsScreen.memoComment",
  network: "historyDetailsScreen.network",
  toCurrency: "historyDetailsScreen.toCurrency",
  fromCurrency: "historyDetailsScreen.fromCurrency",
  walletFee: "historyDetailsScreen.walletFee",
  minerFee: "historyDetailsScreen.minerFee",
  rate: "historyDetailsScreen.rate",
  currency: "historyDetailsScreen.addressCurrency",
  toAddress: "historyDetailsScreen.address",
};

interface DescribedField {
  value: ReactNode;
  /** The full text to copy, because `value` may be shortened. */
  copied?: string;
  link?: string;
  testID?: string;
}

function describeField(
  field: FrontField,
  { info, network, explorerLink, fractionDigits }: TransactionDetails,
  isRoomy: boolean,
): DescribedField | undefined {
  switch (field) {
    case "fromAddress":
    case "toAddress": {
      const address = info[field];
      return {
        value: isRoomy ? address : shortenWalletAddress(address ?? "", 10),
        copied: address,
        testID: field === "fromAddress" ? "sender_address" : undefined,
      };
    }
    case "txId":
      return {
        value: shortenWalletAddress(info.txId ?? "", isRoomy ? 25 : 10),
        copied: info.txId,
        link: explorerLink,
        testID: "txid",
      };
    case "comment":
      return info.comment ? { value: <HistoryDetailsComment comment={info.comment} /> } : undefined;
    case "network":
      return network === undefined ? undefined : { value: network };
    case "walletFee":
    case "minerFee":
      return {
        value: (
          <MoneyText>
            {formatCryptoValue(info[field] || "0", fractionDigits)} {info.currency}
          </MoneyText>
        ),
      };
    case "rate":
      return {
        value: info.rate && Number(info.rate) ? <MoneyText>{formatExchangeRate(info.rate)}</MoneyText> : " ",
      };
    case "toCurrency":
    case "fromCurrency":
    case "currency":
      return { value: info[field] };
    default:
      return undefined;
  }
}
