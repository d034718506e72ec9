import type { JsonRpcResult } from "api";
import { useRoot } from "core";
import { observable, runInAction } from "mobx";
import { useCallback } from "react";
import { useCardState } from "../../../appNavigation";
import { useRetryUntilLoaded } from "../../../loading";

const METHOD = "accounts.ip_settings.get";

type IpSettings = JsonRpcResult<typeof METHOD>;

/**
 * Returns the lists of allowed and blocked IP addresses, and keeps them up to date while the screen is visible. If
 * loading fails, it returns the previous lists. Only use this in observer components.
 */
export function useIpSettings(): IpSettings | undefined {
  const { tovrinWalletJsonRpcClient } = useRoot();
  const settings = useCardState("IP settings", () =>
    observable.box<IpSettings | undefined>(undefined, { deep: false }),
  );
  useRetryUntilLoaded(
    useCallback(
      async (signal) => {
        const answer = await tovrinWalletJsonRpcClient.call(METHOD, {}, { signal });
        if (answer.success) {
          runInAction(() => settings.set(answer.right));
        }
        return answer.success;
      },
      [tovrinWalletJsonRpcClient, settings],
    ),
  );
  return settings.get();
}
