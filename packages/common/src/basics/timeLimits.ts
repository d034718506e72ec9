import { type ErrorObject, TIMEOUT_ERROR } from "./errors";

/** Milliseconds. A device that takes longer has lost the call. */
const LONGEST_STORAGE_CALL = 5000;

/** Ends the wait for work that may never end, by a time-out error. The work itself goes on. */
export async function limitTime<T>(work: Promise<T>, limit: number): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => {
      const reason: ErrorObject = {
        kind: TIMEOUT_ERROR,
        description: `No answer within ${limit / 1000} seconds`,
      };
      reject(reason);
    }, limit);
  });
  try {
    return await Promise.race([work, end]);
  } finally {
    clearTimeout(timer);
  }
}

/** Whatever reads or writes the device's storage waits here: one lost call must not hold up the app for ever. */
export function awaitStorage<T>(call: Promise<T>): Promise<T> {
  return limitTime(call, LONGEST_STORAGE_CALL);
}
