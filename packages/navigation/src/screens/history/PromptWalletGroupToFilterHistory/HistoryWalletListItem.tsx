/*
 * Draws one wallet group as a row, with its icon and type on the left and its two amounts in a
 * column. The row gets no press handler, so it only displays data.
 */
import { formatCryptoValue } from "common";
import type { Icon as IconView } from "ui/icons";
import { TovrinWalletLogoDarkSvg, WalletPrivateSvg, WalletTradingSvg } from "ui/images";
import {
  HistoryItemColumn,
  HistoryItemContainer,
  HistoryItemCurrency,
  HistoryItemFiatCurrency,
  HistoryItemTitle,
} from "../historyFilterOptionViews";
import { type WalletGroupData, WalletType } from "./sampleWalletGroups";

/**
 * The Record type demands an icon for every wallet type, so a new enum member doesn't compile
 * until it has one here.
 */
const ICONS: Readonly<Record<WalletType, IconView>> = {
  [WalletType.All]: TovrinWalletLogoDarkSvg,
  [WalletType.Private]: WalletPrivateSvg,
  [WalletType.Trading]: WalletTradingSvg,
};

export function HistoryWalletListItem({ data }: { data: WalletGroupData }) {
  const Icon = ICONS[data.walletType];
  // The fiat value is printed as it is, so 12.187 keeps its three decimals. Only the crypto value
  // goes through a formatter.
  return (
    <HistoryItemContainer>
      <Icon width={40} height={40} />
      <HistoryItemTitle>{data.walletType}</HistoryItemTitle>
      <HistoryItemColumn>
        <HistoryItemFiatCurrency>
          {data.walletFiatValue} {data.walletFiat.code}
        </HistoryItemFiatCurrency>
        <HistoryItemCurrency>
          {formatCryptoValue(data.walletCurrencyValue)} {data.walletCurrency.code}
        </HistoryItemCurrency>
      </HistoryItemColumn>
    </HistoryItemContainer>
  );
}
