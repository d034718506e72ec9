import { device, formatCryptoValue, throttleLeading } from "common";
import { type RouteParams, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { type ComponentProps, useCallback, useMemo } from "react";
import { CryptoSuccessScreen, useLoadWhenReady } from "../../../helpers";

type Props = Pick<ComponentProps<typeof CryptoSuccessScreen>, "onSubmit" | "onBuyCrypto" | "onBack"> & {
  params: RouteParams<"NOTIFY_ABOUT_SUCCESSFUL_SENDING_ROUTE">;
};

const COPY_PAUSE = 3000;

/** What was sent, and where to. */
export const NotifyAboutSuccessfulSendingContainer = observer(function NotifyAboutSuccessfulSendingContainer({
  params: { amount, currency, addressTo, error },
  ...actions
}: Props) {
  const { currencyStore, flashMessage, translation } = useRoot();
  const { strings } = translation;
  useLoadWhenReady(useCallback(() => void currencyStore.refreshCryptoCurrencies(), [currencyStore]));
  const copy = useMemo(
    () =>
      throttleLeading((address: string) => {
        void device.clipboard.write(address);
        flashMessage.showMessage({ title: "copied", variant: "success" });
      }, COPY_PAUSE),
    [flashMessage],
  );
  const crypto = currencyStore.getCryptoCurrency(currency);
  return (
    <CryptoSuccessScreen
      {...actions}
      title={strings[error ? "screenTitle.sentError" : "screenTitle.sendSuccess"]}
      paymentValue={crypto && `${formatCryptoValue(amount, crypto.decimals)} ${crypto.code}`}
      paymentText={strings["sendCrypto.success.sendToAddressText"]}
      addressTo={addressTo}
      onCopy={copy}
      error={error}
    />
  );
});
