import { runInAction } from "mobx";
import { reportUnexpectedError } from "./unexpectedErrors";

const MAX_DELAY = 100;

/** Queues a store update, so that it's published together with others. */
export type Postpone = (publish: () => void) => void;

export interface LoadOptions {
  signal?: AbortSignal;
  postpone?: Postpone;
}

/**
 * Batches the store updates of several loads, so that the screen doesn't re-render after each load. An update is
 * published after `MAX_DELAY` at the latest. `publishNow` immediately publishes the updates that have been queued so
 * far.
 */
export async function executeWithPostpone<O extends object, T>(
  run: (options: O & { postpone: Postpone }, publishNow: () => void) => Promise<T>,
  options?: O,
): Promise<T> {
  let changes: (() => void)[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isRunning = true;

  const publishAll = () => {
    clearTimeout(timer);
    timer = undefined;
    const current = changes;
    changes = [];
    runInAction(() => {
      for (const publish of current) {
        try {
          publish();
        } catch (thrown) {
          reportUnexpectedError(thrown);
        }
      }
    });
  };

  const postpone: Postpone = (publish) => {
    changes.push(publish);
    if (!isRunning) {
      publishAll();
    } else if (timer === undefined) {
      timer = setTimeout(publishAll, MAX_DELAY);
    }
  };

  try {
    return await run({ ...(options as O), postpone }, publishAll);
  } finally {
    isRunning = false;
    publishAll();
  }
}
