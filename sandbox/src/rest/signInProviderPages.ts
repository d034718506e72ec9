/*
 * Lets a tester pick a user by name and issues an ID token for that user. One route serves both
 * stages: without an identity it shows forms that submit to the same address, and with one it
 * hands over the token. Who may receive the token is checked at both stages, before anything is
 * shown or issued.
 */
import { RestErrorCode } from "api";
import { html } from "hono/html";
import { RestError } from "../domain/ApiError";
import { issueIdToken } from "../domain/tokens";
import type { Server } from "../Server";
import { htmlPage } from "./htmlPage";
import type { RestApp } from "./RestApp";
import { isLoopbackUrl, isTrustedRedirect } from "./trustedOrigins";

const PROVIDERS: Record<string, string> = { google: "Google", apple: "Apple" };
const IDENTITIES = [
  { name: "life", about: "Two years of use" },
  { name: "demo", about: "A little of everything" },
  { name: "demo2fa", about: "The same with two-factor authentication" },
  { name: "empty", about: "No wallets" },
];

/**
 * Simulates the sign-in pages of Google and Apple. They return the ID token to the window that opened them, or in the
 * URL of a redirect.
 */
export function addSignInProviderPages(app: RestApp, server: Server): void {
  app.get("/sign-in/:provider", (c) => {
    const provider = PROVIDERS[c.req.param("provider")];
    const { redirect_uri: target, origin, state = "", identity = "" } = c.req.query();
    if (provider === undefined) {
      return c.notFound();
    }
    // `redirect_uri` decides if it's given, and `origin` otherwise. If both are missing, the empty
    // origin is refused.
    if (target === undefined ? !isLoopbackUrl(origin ?? "") : !isTrustedRedirect(target, c.req.url)) {
      throw new RestError(
        RestErrorCode.InvalidParams,
        "Only the app and pages on this computer can request a sign-in",
      );
    }

    if (identity.trim() === "") {
      // Submitting a GET form replaces the query string, so the parameters have to travel along as
      // hidden fields. Missing ones are left out, so they are still undefined in the second stage.
      const hidden = Object.entries({ redirect_uri: target, origin, state }).map(([name, value]) =>
        value === undefined ? "" : html`<input type="hidden" name="${name}" value="${value}">`,
      );
      const choices = IDENTITIES.map(
        ({ name, about }) =>
          html`<button name="identity" value="${name}"><b>${name}</b> <small>${about}</small></button>`,
      );
      return c.html(
        htmlPage(
          `Sign in with ${provider}`,
          html`<p>to continue to Tovrin Wallet</p>
<form>${hidden}${choices}</form>
<form>${hidden}
<label>Another user <input name="identity" placeholder="any name" autocomplete="off" required></label>
<button>Continue</button>
</form>`,
        ),
      );
    }

    const token = issueIdToken(server, identity.trim());
    if (target !== undefined) {
      // Drops a fragment that the target already has, since a URL can have only one. Encoding
      // keeps the state in one piece: `s&1` is sent as `s%261`.
      const [address] = target.split("#");
      return c.redirect(`${address}#${new URLSearchParams({ id_token: token, state })}`);
    }
    // The values reach the script as data attributes, which the html helper escapes, so a state
    // with markup in it stays plain text. The browser delivers the message only if the opener's
    // origin is `origin`.
    return c.html(
      htmlPage(
        "Signed in",
        html`<p>You can close this window.</p>
<script data-token="${token}" data-state="${state}" data-origin="${origin}">
  const { token, state, origin } = document.currentScript.dataset;
  window.opener?.postMessage({ id_token: token, state }, origin);
  window.close();
</script>`,
      ),
    );
  });
}
