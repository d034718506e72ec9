/*
 * Turns the parameters of a payment into the texts of a result screen. They hold the amount and a
 * currency code, while the decimals needed to format the amount come from the currency store,
 * which is asked to refresh. A set `error` changes the title and is passed on to the screen.
 */
import { formatCryptoValue } from "common";
import { type RouteParams, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { useLoadWhenReady } from "../../../loading";
import { CryptoSuccessScreen, useCopyToClipboard } from "../../../parts";
import { useNetworkName } from "../useNetworkName";

type Props = RouteParams<"NOTIFY_ABOUT_SUCCESSFUL_SENDING_ROUTE">;

/** Shows what was sent and to which address, or that the payment has failed. */
export const NotifyAboutSuccessfulSendingContainer = observer(function NotifyAboutSuccessfulSendingContainer(
  sent: Props,
) {
  const { amount, currency, addressTo, error } = sent;
  const { currencyStore, translation } = useRoot();
  const { strings } = translation;
  useLoadWhenReady(useCallback(() => void currencyStore.refreshCryptoCurrencies(), [currencyStore]));
  // If the store doesn't know the currency, this is `undefined` and no payment value is passed;
  // the title and the address don't depend on it.
  const crypto = currencyStore.getCryptoCurrency(currency);
  return (
    <CryptoSuccessScreen
      title={strings[error ? "screenTitle.sentError" : "screenTitle.sendSuccess"]}
      paymentValue={crypto && `${formatCryptoValue(amount, crypto.decimals)} ${crypto.code}`}
      paymentText={strings["sendCrypto.success.sendToAddressText"]}
      addressTo={addressTo}
      network={useNetworkName(sent)}
      onCopy={useCopyToClipboard()}
      error={error}
    />
  );
});
