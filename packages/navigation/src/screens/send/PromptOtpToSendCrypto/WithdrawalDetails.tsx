/*
 * Lists the amount, the address and the network from the route parameters, so that they match what
 * was shown at the confirmation. Only the number of decimals and the name of the network are
 * looked up.
 */
import { formatCryptoValue } from "common";
import { type RouteParams, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { MoneyText } from "ui";
import { CodeDetails, DetailsRow } from "../../../parts";
import { useNetworkName } from "../useNetworkName";

/** Shows the payment that the user is about to confirm. */
export const WithdrawalDetails = observer(function WithdrawalDetails({
  withdrawal,
}: {
  withdrawal: RouteParams<"PROMPT_OTP_TO_SEND_CRYPTO_ROUTE">;
}) {
  const { addressTo, amount, currency } = withdrawal;
  const strings = useStrings();
  // If the currency isn't found, the amount still shows, formatted without a given number of
  // decimals.
  const crypto = useRoot().currencyStore.getCryptoCurrency(currency);
  // Without a name, the network row is left out.
  const network = useNetworkName(withdrawal);
  return (
    <CodeDetails>
      <DetailsRow
        isFirst
        isHighlighted
        label={strings["sendCrypto.confirm.amount"]}
        value={<MoneyText>{`${formatCryptoValue(amount, crypto?.decimals)} ${currency}`}</MoneyText>}
      />
      <DetailsRow label={strings["sendCrypto.confirm.to"]} value={addressTo} />
      {network && <DetailsRow label={strings["sendCrypto.confirm.network"]} value={network} />}
    </CodeDetails>
  );
});
