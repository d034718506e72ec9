import { wrap } from "common";
import type { Root } from "core";

const NOTICE_TIMEOUT = 15_000;

type GoogleRoot = Pick<Root, "authHelper" | "flashMessage" | "googleOAuth2Provider" | "localization" | "log">;

/**
 * Signs in with Google, or stays on the same screen if the user cancels or Google reports an error. The sign-in client
 * reports the result to the whole app.
 */
export async function signInWithGoogle(root: GoogleRoot): Promise<void> {
  const { googleOAuth2Provider: google } = root;
  const answer = await wrap(async () =>
    (await google.hasPlayServices()) ? google.signIn() : google.signInByBrowser(),
  );
  if (!answer.success) {
    // Google also reports a network error if the phone's clock is wrong.
    if (answer.left.description === "NETWORK_ERROR") {
      root.flashMessage.showMessage({
        variant: "danger",
        title: "Chain_Validation_Faild_Title",
        text: root.localization.getTranslation("Chain_Validation_Faild_Description"),
        timeout: NOTICE_TIMEOUT,
      });
    }
    return;
  }
  const { type, idToken } = answer.right;
  root.log.write({ body: `Google -> ${JSON.stringify(answer.right, undefined, 2)}` });
  if (type === "success" && idToken) {
    await root.authHelper.preSignIn({ provider: "google", token: idToken });
  }
}
