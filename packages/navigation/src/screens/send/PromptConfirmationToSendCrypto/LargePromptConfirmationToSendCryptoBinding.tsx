/*
 * Joins the two halves of the confirmation for the wide layout: `useSendConfirmation` supplies
 * data and handlers, `SendConfirmScreen` draws them, and `useWay` provides the way back.
 */
import { observer } from "mobx-react-lite";
import type { WidePageProps } from "../../../way";
import { useWay } from "../../../way";
import { SendConfirmScreen } from "./SendConfirmScreen";
import { useSendConfirmation } from "./useSendConfirmation";

export const LargePromptConfirmationToSendCryptoBinding = observer(
  function LargePromptConfirmationToSendCryptoBinding(
    screen: WidePageProps<"PromptConfirmationToSendCrypto">,
  ) {
    return <SendConfirmScreen confirmation={useSendConfirmation(screen)} onBackPress={useWay().back} />;
  },
);
