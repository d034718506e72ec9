import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { BottomNotice } from "../BottomNotice";

/** Replaces the blocking prompt if the server rejects the retry. */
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
