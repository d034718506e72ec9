import { batchDisposers, type Disposer, reportUnexpectedError } from "common";
import { type AccountIdStoreService, LOG_OUT } from "core";

/**
 * Calls `run` as soon as a user is signed in, even if they signed in before the app was started. If `run` fails, it is
 * called again after the next sign-in.
 */
export function runAfterSignIn(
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
