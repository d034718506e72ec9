/*
 * Turns the currencies and values of a finished exchange into texts for `CryptoSuccessScreen`. The
 * given amount appears twice: alone as the payment value, and in the sentence that also names the
 * received amount.
 */
import { formatCryptoValue } from "common";
import { type RouteParams, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { CryptoSuccessScreen } from "../../../parts";

type Props = RouteParams<"NOTIFY_ABOUT_SUCCESSFUL_EXCHANGE_ROUTE">;

/**
 * Keeps an amount and its currency code on the same line when the sentence wraps.
 */
const NO_BREAK_SPACE = "\u00a0";

/** Shows the result of an exchange: what the user has given and received. */
export const NotifyAboutSuccessfulExchangeContainer = observer(
  function NotifyAboutSuccessfulExchangeContainer({ currencyFrom, valueFrom, currencyTo, valueTo }: Props) {
    const {
      currencyStore,
      translation: { strings, templates },
    } = useRoot();
    // For a currency that the store doesn't know, `decimals` is undefined and the code is still
    // shown.
    const formatAmount = (value: string, code: string) =>
      formatCryptoValue(value, currencyStore.getCryptoCurrency(code)?.decimals) + NO_BREAK_SPACE + code;
    const from = formatAmount(valueFrom, currencyFrom);
    return (
      <CryptoSuccessScreen
        title={strings["userSettings.notifications.exchange.exchangeSuccess"]}
        paymentValue={from}
        paymentText={templates["exchangeCrypto.exchangeResult"]({
          from,
          to: formatAmount(valueTo, currencyTo),
        })}
      />
    );
  },
);
