import { formatQuery, isRecord, randomId } from "common";
import type { GoogleAnswer } from "core";
import { getSignInPageUrl, type SignInPageRoot } from "./getSignInPageUrl";

const CHECK_INTERVAL = 300;

/** Opens our server's sign-in page for Google or Apple in a new window, and waits for the message with its answer. */
export function openServerSignInPage(
  root: SignInPageRoot,
  provider: "google" | "apple",
  state = randomId(),
): Promise<GoogleAnswer> {
  const url = `${getSignInPageUrl(root, provider)}?${formatQuery({ origin: location.origin, state })}`;
  const page = window.open(url, "sign-in", "popup,width=480,height=680");
  return new Promise((resolve, reject) => {
    if (!page) {
      reject(new Error("The browser has blocked the sign-in page"));
      return;
    }
    const finish = (answer: GoogleAnswer) => {
      window.removeEventListener("message", onMessage);
      clearInterval(timer);
      resolve(answer);
    };
    const onMessage = ({ data, source }: MessageEvent<unknown>) => {
      if (source === page && isRecord(data) && data.state === state) {
        finish({ type: "success", idToken: String(data.id_token) });
      }
    };
    window.addEventListener("message", onMessage);
    // Browsers don't report that a window was closed, so check regularly. Then wait for one more interval, because the
    // page's message may arrive slightly later.
    let wasClosed = false;
    const timer = setInterval(() => {
      if (wasClosed) {
        finish({ type: "dismiss" });
      }
      wasClosed = page.closed;
    }, CHECK_INTERVAL);
  });
}
