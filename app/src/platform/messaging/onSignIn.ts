import { type Disposer, reportUnexpectedError } from "common";
import { type AccountIdStoreService, LOG_OUT } from "core";

/** Runs when the first user is in, and after a failure again with the next sign-in. */
export function onSignIn(
  { accountIdStore }: { readonly accountIdStore: Pick<AccountIdStoreService, "events"> },
  run: () => Promise<void>,
): Disposer {
  let isBusy = false;
  const stop = accountIdStore.events.domain.listen(async ({ theme, args: [accountId] }) => {
    if (theme === LOG_OUT || accountId === undefined || isBusy) {
      return;
    }
    isBusy = true;
    try {
      await run();
      stop();
    } catch (thrown) {
      reportUnexpectedError(thrown);
    }
    isBusy = false;
  });
  return stop;
}
