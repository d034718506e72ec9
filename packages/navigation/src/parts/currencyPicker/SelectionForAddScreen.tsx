/*
 * Sets up the currency picker for adding a currency, and fills its empty state with other things
 * to do. The picker decides when that state appears; until then, the callbacks for receiving,
 * sending and exchanging stay unused. Each of them is optional, and leaving one out removes its
 * button.
 */
import { type CurrencySelectionItem, useRoot } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import {
  SelectionCryptoTopMessage,
  useIsDimensions,
  useIsExchangeAllowed,
  useIsSuspended,
  WalletActionKind,
} from "ui";
import { CurrencyPicker } from "./CurrencyPicker";
import { CurrencyListContainer, CurrencyListItem } from "./walletActionViews";

/**
 * The omitted props are the ones that this component sets itself, so callers can't pass values
 * that would be overwritten.
 */
interface Props
  extends Omit<
    ComponentProps<typeof CurrencyPicker<CurrencySelectionItem>>,
    "hideSearch" | "withSecondaryBackground" | "showValueAsRate" | "Empty"
  > {
  // Alternatives to offer if there is nothing to choose from.
  goToReceive?: () => void;
  goToSend?: () => void;
  goToExchange?: () => void;
}

/** A list of currencies that the user can add or buy. */
export const SelectionForAddScreen = observer(function SelectionForAddScreen({
  goToReceive,
  goToSend,
  goToExchange,
  ...picker
}: Props) {
  const { deviceInfo } = useRoot();
  return (
    <CurrencyPicker
      {...picker}
      hideSearch={deviceInfo.isTablet()}
      withSecondaryBackground
      showValueAsRate={false}
      Empty={<AllCoinsOwned goToReceive={goToReceive} goToSend={goToSend} goToExchange={goToExchange} />}
    />
  );
});

const AllCoinsOwned = observer(function AllCoinsOwned({
  goToReceive,
  goToSend,
  goToExchange,
}: Pick<Props, "goToReceive" | "goToSend" | "goToExchange">) {
  const isWide = useIsDimensions("lg");
  const isSuspended = useIsSuspended();
  const { isExchangeAllowed } = useIsExchangeAllowed();
  // The order here is the order on the screen. An action without a callback is left out, so if all
  // three callbacks are given but exchanging isn't allowed, only Receive and Send appear.
  // Suspension works differently: the buttons stay visible but are disabled.
  const actions = [
    { type: WalletActionKind.Receive, onPress: goToReceive },
    { type: WalletActionKind.Send, onPress: goToSend },
    { type: WalletActionKind.Exchange, onPress: isExchangeAllowed ? goToExchange : undefined },
  ];
  return (
    <>
      <SelectionCryptoTopMessage
        texts={{ title: "currencySelection.coinsFull.title", message: "currencySelection.coinsFull.message" }}
      />
      <CurrencyListContainer>
        {actions.map(
          ({ type, onPress }) =>
            onPress && (
              <CurrencyListItem
                key={type}
                type={type}
                disabled={isSuspended}
                style={isWide && { minHeight: 140 }}
                dataSet={{ app: "currency-item" }}
                onPress={onPress}
              />
            ),
        )}
      </CurrencyListContainer>
    </>
  );
});
