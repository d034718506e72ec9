import type { Wallet } from "api";
import { MoneyStatic } from "common";
import { toCurrencyDescriptionFromCrypto, toCurrencyDescriptionFromFiat, useRoot } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { WalletHeader } from "ui";

interface Props
  extends Omit<
    ComponentProps<typeof WalletHeader>,
    "cryptoCurrency" | "cryptoValue" | "fiatCurrency" | "fiatValue" | "hasNoPrice"
  > {
  /** `undefined` until it has been loaded. */
  wallet: Wallet | undefined;
}

/** Shows a wallet and its balance at the top of a screen. */
export const WalletSummary = observer(function WalletSummary({ wallet, ...others }: Props) {
  const { accountStore, currenciesRateStore, currencyStore } = useRoot();
  const baseFiat = accountStore.account?.base_fiat;
  const crypto = currencyStore.getCryptoCurrency(wallet?.currency);
  const fiat = currencyStore.getFiatCurrency(baseFiat);
  const pair = wallet && baseFiat ? ([wallet.currency, baseFiat] as const) : undefined;
  const rate = pair && currenciesRateStore.getRate(...pair)?.rate;
  return (
    <WalletHeader
      {...others}
      cryptoCurrency={crypto && toCurrencyDescriptionFromCrypto(crypto)}
      cryptoValue={wallet?.total}
      fiatCurrency={fiat && toCurrencyDescriptionFromFiat(fiat)}
      fiatValue={wallet && rate ? MoneyStatic.convert(wallet.total, rate) : undefined}
      hasNoPrice={pair && !rate && currenciesRateStore.isRateKnown(...pair)}
    />
  );
});
