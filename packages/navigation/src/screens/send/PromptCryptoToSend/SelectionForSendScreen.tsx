import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { FundsPicker } from "../../../parts";

type Props = Omit<ComponentProps<typeof FundsPicker>, "emptyBackTitle" | "noFunds">;

/** The wallets that can be sent from. */
export const SelectionForSendScreen = observer(function SelectionForSendScreen(props: Props) {
  const strings = useStrings();
  return (
    <FundsPicker
      {...props}
      emptyBackTitle={strings["screenTitle.sendCrypto"]}
      noFunds={{ title: "selectionForSend.empty.title", message: "selectionForSend.empty.description" }}
    />
  );
});
