import { batchDisposers, type Disposer, reportUnexpectedError } from "common";
import { type AccountIdStoreService, LOG_OUT } from "core";

/** Calls `run` after the first sign-in. If it fails, it is called again after the next one. */
export function onSignIn(
  { accountIdStore }: { readonly accountIdStore: Pick<AccountIdStoreService, "events"> },
  run: (end: AbortSignal) => Promise<void>,
): Disposer {
  const end = new AbortController();
  let isBusy = false;
  const stop = accountIdStore.events.domain.listen(async ({ theme, args: [accountId] }) => {
    if (theme === LOG_OUT || accountId === undefined || isBusy) {
      return;
    }
    isBusy = true;
    try {
      await run(end.signal);
      stop();
    } catch (thrown) {
      if (!end.signal.aborted) {
        reportUnexpectedError(thrown);
      }
    }
    isBusy = false;
  });
  return batchDisposers(stop, () => end.abort());
}
