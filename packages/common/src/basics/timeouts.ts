import { type ErrorObject, TIMEOUT_ERROR } from "./errors";

/** Rejects with a timeout error if `work` takes too long. This doesn't stop the work itself. */
export async function withTimeout<T>(work: Promise<T>, limit: number): Promise<T> {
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
