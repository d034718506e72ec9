import type { JsonRpcResult } from "api";
import { useRoot } from "core";
import { createContext, type ReactNode, useCallback, useContext, useState } from "react";
import { useLoadUntilThere } from "../../../loading";

const METHOD = "accounts.ip_settings.get";

type IpSettings = JsonRpcResult<typeof METHOD>;
type Kept = [settings: IpSettings | undefined, keep: (settings: IpSettings) => void];

const KeptIpSettings = createContext<Kept | undefined>(undefined);

/** For a page that goes from step to step: a list that was there before does not load from nothing. */
export function IpSettingsKeeper({ children }: { children: ReactNode }) {
  return <KeptIpSettings value={useState<IpSettings>()}>{children}</KeptIpSettings>;
}

/** Both lists, kept current while the screen is in view. A failure leaves what is there. */
export function useIpSettings(): IpSettings | undefined {
  const { tovrinWalletJsonRpcClient } = useRoot();
  const own = useState<IpSettings>();
  const [settings, keep] = useContext(KeptIpSettings) ?? own;
  useLoadUntilThere(
    useCallback(
      async (signal) => {
        const answer = await tovrinWalletJsonRpcClient.call(METHOD, {}, { signal });
        if (answer.success) {
          keep(answer.right);
        }
        return answer.success;
      },
      [tovrinWalletJsonRpcClient, keep],
    ),
  );
  return settings;
}
