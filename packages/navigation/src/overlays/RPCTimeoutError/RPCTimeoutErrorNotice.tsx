import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { BottomNotice } from "../BottomNotice";

/**
 * Offers to load the data again after the server has rejected a retry. Unlike `RPCTimeoutErrorModalStack`, this notice
 * doesn't block the app.
 */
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
