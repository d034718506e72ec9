import { formatCryptoValue } from "common";
import { type RouteParams, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { type ComponentProps, useCallback } from "react";
import { CryptoSuccessScreen, useCopy, useLoadWhenReady } from "../../../helpers";

type Props = Pick<ComponentProps<typeof CryptoSuccessScreen>, "onSubmit" | "onBuyCrypto" | "onBack"> & {
  params: RouteParams<"NOTIFY_ABOUT_SUCCESSFUL_SENDING_ROUTE">;
};

/** What was sent, and where to. */
export const NotifyAboutSuccessfulSendingContainer = observer(function NotifyAboutSuccessfulSendingContainer({
  params: { amount, currency, addressTo, error },
  ...actions
}: Props) {
  const { currencyStore, translation } = useRoot();
  const { strings } = translation;
  useLoadWhenReady(useCallback(() => void currencyStore.refreshCryptoCurrencies(), [currencyStore]));
  const crypto = currencyStore.getCryptoCurrency(currency);
  return (
    <CryptoSuccessScreen
      {...actions}
      title={strings[error ? "screenTitle.sentError" : "screenTitle.sendSuccess"]}
      paymentValue={crypto && `${formatCryptoValue(amount, crypto.decimals)} ${crypto.code}`}
      paymentText={strings["sendCrypto.success.sendToAddressText"]}
      addressTo={addressTo}
      onCopy={useCopy()}
      error={error}
    />
  );
});
