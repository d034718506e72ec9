import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { LinkAuthenticatorBaseScreen } from "./LinkAuthenticatorBaseScreen";
import { LinkAuthenticatorTelegramScreen } from "./LinkAuthenticatorTelegramScreen";
import { useSetupKey } from "./useSetupKey";

/** Telegram is the first provider, whose codes need a key, or comes beside another one. */
export const LinkAuthenticatorTelegramContainer = observer(function LinkAuthenticatorTelegramContainer() {
  return useRoot().accountStore.account?.tfa ? <LinkAuthenticatorTelegramScreen /> : <WithSetupKey />;
});

const WithSetupKey = observer(function WithSetupKey() {
  const { getSecret, getError } = useSetupKey();
  return getSecret() === undefined && getError() ? (
    <LinkAuthenticatorBaseScreen stepsList={[]} error={getError()} />
  ) : (
    <LinkAuthenticatorTelegramScreen getSecret={getSecret} />
  );
});
