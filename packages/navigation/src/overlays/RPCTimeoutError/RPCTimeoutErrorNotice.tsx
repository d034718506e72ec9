import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { BottomNotice } from "../BottomNotice";

/** Takes the place of the prompt where the server goes on refusing. */
export const RPCTimeoutErrorNotice = observer(function RPCTimeoutErrorNotice() {
  const strings = useStrings();
  const { appStateHelper, rpcTimeoutErrorVisibility } = useRoot();
  return rpcTimeoutErrorVisibility.isNoticeVisible && appStateHelper.isReadyToMakeRequests ? (
    <BottomNotice
      title={strings["modalRefresh.title"]}
      description={strings["modalRefresh.desc"]}
      onPress={() => rpcTimeoutErrorVisibility.callRegisteredAction()}
    />
  ) : null;
});
