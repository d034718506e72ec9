/*
 * Turns the field names that come with a transaction into labelled rows. A table maps each name to
 * a label and a function, which picks the value from the transaction and may also give a text to
 * copy, a link and a test ID. Names without an entry or without a row are dropped before
 * rendering, and the rest keep their order.
 */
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
  // Two breakpoints are in use: this one decides how much of an address or ID is shown, and the
  // larger one below decides whether the list scrolls.
  const isRoomy = useIsDimensions("md");
  const isWide = useIsDimensions("lg");
  const rows = (transaction.info.showFields ?? []).flatMap((field) => {
    // The optional chaining matters although the type promises an entry for every field, because
    // the server may send a name that the table lacks.
    const row = FIELDS[field]?.describe(transaction, isRoomy);
    return row ? { field, row } : [];
  });
  // The index counts only the rows that are left. If the first listed field is skipped, the second
  // one still becomes the first row. The lookup of the label can't fail here, since unknown fields
  // are already gone.
  const list = rows.map(({ field, row: { value, testID, ...actions } }, index) => (
    <DetailsRow
      key={field}
      label={strings[FIELDS[field].label]}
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

interface DescribedField {
  value: ReactNode;
  /** The full text to copy, because `value` may be shortened. */
  copied?: string;
  link?: string;
  testID?: string;
}

interface Field {
  label: TextKey;
  /** Returns `undefined` if the transaction has no such row. */
  describe: (transaction: TransactionDetails, isRoomy: boolean) => DescribedField | undefined;
}

/**
 * The Record type makes the compiler ask for an entry whenever FrontField gains a name.
 */
const FIELDS: Readonly<Record<FrontField, Field>> = {
  fromAddress: {
    label: "historyDetailsScreen.senderAddress",
    describe: ({ info }, isRoomy) => ({
      ...describeAddress(info.fromAddress, isRoomy),
      testID: "sender_address",
    }),
  },
  txId: {
    label: "historyDetailsScreen.txid",
    // The ID is shortened even in roomy windows, only less, while the copy button always gets it
    // in full.
    describe: ({ info, explorerLink }, isRoomy) => ({
      value: shortenWalletAddress(info.txId ?? "", isRoomy ? 25 : 10),
      copied: info.txId,
      link: explorerLink,
      testID: "txid",
    }),
  },
  comment: {
    label: "historyDetailsScreen.memoComment",
    // An empty comment counts as none, so no row with a blank value appears.
    describe: ({ info: { comment } }) =>
      comment ? { value: <HistoryDetailsComment comment={comment} /> } : undefined,
  },
  network: {
    label: "historyDetailsScreen.network",
    describe: ({ network }) => (network === undefined ? undefined : { value: network }),
  },
  toCurrency: {
    label: "historyDetailsScreen.toCurrency",
    describe: ({ info }) => ({ value: info.toCurrency }),
  },
  fromCurrency: {
    label: "historyDetailsScreen.fromCurrency",
    describe: ({ info }) => ({ value: info.fromCurrency }),
  },
  walletFee: {
    label: "historyDetailsScreen.walletFee",
    describe: (transaction) => describeFee(transaction.info.walletFee, transaction),
  },
  minerFee: {
    label: "historyDetailsScreen.minerFee",
    describe: (transaction) => describeFee(transaction.info.minerFee, transaction),
  },
  rate: {
    label: "historyDetailsScreen.rate",
    // A missing rate, a zero such as "0.00" and a text that isn't a number all give a single
    // space. The row stays, with its label but no figure.
    describe: ({ info: { rate } }) => ({
      value: rate && Number(rate) ? <MoneyText>{formatExchangeRate(rate)}</MoneyText> : " ",
    }),
  },
  currency: {
    label: "historyDetailsScreen.addressCurrency",
    describe: ({ info }) => ({ value: info.currency }),
  },
  toAddress: {
    label: "historyDetailsScreen.address",
    describe: ({ info }, isRoomy) => describeAddress(info.toAddress, isRoomy),
  },
};

function describeAddress(address: string | undefined, isRoomy: boolean): DescribedField {
  // Roomy windows show the whole address. Elsewhere it is shortened, but the full one is still
  // copied.
  return { value: isRoomy ? address : shortenWalletAddress(address ?? "", 10), copied: address };
}

/**
 * Both fees are shown in the currency of the transaction and with its number of fraction digits.
 */
function describeFee(
  fee: string | undefined,
  { info: { currency }, fractionDigits }: TransactionDetails,
): DescribedField {
  // A missing or empty fee is formatted as zero, so the row appears whenever the server lists the
  // field.
  return {
    value: (
      <MoneyText>
        {formatCryptoValue(fee || "0", fractionDigits)} {currency}
      </MoneyText>
    ),
  };
}
