import type { JsonRpcResult } from "api";
import { useRoot } from "core";
import { useCallback, useState } from "react";
import { useRetryUntilLoaded } from "../../../loading";

const METHOD = "accounts.ip_settings.get";

type IpSettings = JsonRpcResult<typeof METHOD>;

/**
 * Returns the lists of allowed and blocked IP addresses, and keeps them up to date while the screen is visible. If
 * loading fails, it returns the previous lists.
 */
export function useIpSettings(): IpSettings | undefined {
  const { tovrinWalletJsonRpcClient } = useRoot();
  const [settings, setSettings] = useState<IpSettings>();
  useRetryUntilLoaded(
    useCallback(
      async (signal) => {
        const answer = await tovrinWalletJsonRpcClient.call(METHOD, {}, { signal });
        if (answer.success) {
          setSettings(answer.right);
        }
        return answer.success;
      },
      [tovrinWalletJsonRpcClient],
    ),
  );
  return settings;
}
