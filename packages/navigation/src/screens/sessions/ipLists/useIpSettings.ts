import type { IpInfo, JsonRpcResult } from "api";
import { useRoot } from "core";
import { observable, runInAction } from "mobx";
import { useCallback, useState } from "react";
import { useRetryUntilLoaded } from "../../../loading";
import { getIpListConfig } from "./ipLists";

const METHOD = "accounts.ip_settings.get";

type IpSettings = JsonRpcResult<typeof METHOD>;

/**
 * Returns the lists of allowed and blocked IP addresses, and keeps them up to date while the screen is visible. If
 * loading fails, it returns the previous lists. Only use this in observer components.
 */
export function useIpSettings(): IpSettings | undefined {
  const { tovrinWalletJsonRpcClient } = useRoot();
  const [settings] = useState(() => observable.box<IpSettings | undefined>(undefined, { deep: false }));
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

/**
 * Whether the list contains this address under this ID. A link may combine them wrongly, so that the user would change
 * or delete another address than the one they see. `undefined` until the list has been loaded.
 */
export function useIsIpListed({ id, ip, type }: Pick<IpInfo, "id" | "ip" | "type">): boolean | undefined {
  return useIpSettings()?.[getIpListConfig(type).addresses].some(
    (entry) => String(entry.id) === String(id) && entry.ip === ip,
  );
}
