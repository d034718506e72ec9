import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { FundsPicker } from "../../parts";
import { useWay } from "../../way";

type Props = Omit<
  ComponentProps<typeof FundsPicker>,
  "hideSearch" | "emptyBackTitle" | "noFunds" | "onBack" | "onBuyCryptoPress" | "onReceivePress"
>;

/** A list of what can be exchanged. */
export const SelectionForExchangeScreen = observer(function SelectionForExchangeScreen(props: Props) {
  const strings = useStrings();
  const { deviceInfo } = useRoot();
  const way = useWay();
  const receive = (activeTab: "buy" | "receive") =>
    way.open("PromptCryptoToReceive", { activeTab, isNotEmptyScreen: true });
  return (
    <FundsPicker
      {...props}
      hideSearch={deviceInfo.isTablet()}
      emptyBackTitle={strings["screenTitle.change"]}
      noFunds={{ title: "selectionForExchange.empty.title", message: "selectionForExchange.empty.text" }}
      onBack={way.back}
      onBuyCryptoPress={() => receive("buy")}
      onReceivePress={() => receive("receive")}
    />
  );
});
