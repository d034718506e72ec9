/*
 * Gives the shared `SourceWalletPicker` the texts for sending and passes all other props through.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { SourceWalletPicker } from "../../../parts";

/**
 * The two omitted props are set below, after the spread, so callers can't replace the texts.
 */
type Props = Omit<ComponentProps<typeof SourceWalletPicker>, "emptyBackTitle" | "noFunds">;

/** Lets the user choose the wallet to send from. */
export const SelectionForSendScreen = observer(function SelectionForSendScreen(props: Props) {
  const strings = useStrings();
  return (
    <SourceWalletPicker
      {...props}
      emptyBackTitle={strings["screenTitle.sendCrypto"]}
      noFunds={{ title: "selectionForSend.empty.title", message: "selectionForSend.empty.description" }}
    />
  );
});
