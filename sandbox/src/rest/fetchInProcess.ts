import type { RestApp } from "./RestApp";

/**
 * `fetch` without a network. Handles the abort signal itself, because in newer versions of Node, `Request` rejects the
 * signals of jsdom.
 */
export async function fetchInProcess(
  app: RestApp,
  input: string | URL | Request,
  { signal, ...init }: RequestInit = {},
): Promise<Response> {
  const request = new Request(input, init);
  const answer = Promise.resolve(app.fetch(request, { ip: "127.0.0.1" }));
  if (!signal) {
    return answer;
  }
  const aborted = new Promise<never>((_, reject) => {
    const stop = () => reject(signal.reason);
    if (signal.aborted) {
      stop();
    }
    signal.addEventListener("abort", stop, { once: true });
  });
  return Promise.race([answer, aborted]);
}
