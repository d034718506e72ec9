/*
 * Gives a tester the two pages of Telegram that the app depends on. The login turns any name into
 * a user and sends it back to the app. The bot page lists the accounts linked to a Telegram user
 * with the codes sent to them, and its buttons post a new chat state, which is stored in the
 * account.
 */
import { RestErrorCode } from "api";
import { html } from "hono/html";
import { RestError } from "../domain/ApiError";
import type { Server } from "../Server";
import { type AccountState, BOT_STATES, type BotState, hashText } from "../state";
import { htmlPage } from "./htmlPage";
import type { RestApp } from "./RestApp";
import { isTrustedRedirect } from "./trustedOrigins";

const AUTH_PATH = "/dev/v1/telegram/auth";
const BOT_PATH = "/dev/v1/telegram/bot";
/**
 * Each label names the action that leads to the state: deleting the chat makes it `new` again.
 */
const BUTTONS: Record<BotState, string> = {
  new: "Delete the chat",
  started: "Start",
  blocked: "Block the bot",
};

function linkedAccounts(server: Server): AccountState[] {
  return [...server.state.accounts.values()].filter(({ profile }) => profile.telegram_uid !== null);
}

/**
 * Simulates Telegram's login, which returns its result in the fragment of the URL, and the chats with the bot that
 * sends codes.
 */
export function addTelegramPages(app: RestApp, server: Server): void {
  app.get(AUTH_PATH, (c) => {
    const { return_to: target = "", name = "" } = c.req.query();
    // Comes before the form too, so a refused target is never written into the page.
    if (!isTrustedRedirect(target, c.req.url)) {
      throw new RestError(
        RestErrorCode.InvalidParams,
        "Only the app and pages on this computer can request a login",
      );
    }
    if (name.trim() === "") {
      return c.html(
        htmlPage(
          "Log in with Telegram",
          html`<p>to let Tovrin Wallet know who you are</p>
<form>
<input type="hidden" name="return_to" value="${target}">
<label>User <input name="name" placeholder="any name" autocomplete="off" required></label>
<button>Accept</button>
<button type="button" onclick="window.close()">Cancel</button>
</form>`,
        ),
      );
    }
    // The id is derived from the name, so the same name is the same user each time. A hash can be
    // negative, and Math.abs removes the sign.
    const user = { id: Math.abs(hashText(name)), first_name: name, username: name, hash: "unchecked" };
    const result = Buffer.from(JSON.stringify(user)).toString("base64url");
    // An existing fragment is cut off first, so the result is the only one in the URL.
    return c.redirect(`${target.split("#")[0]}#tgAuthResult=${result}`);
  });

  app.get(BOT_PATH, (c) => {
    // A chat whose state was never set counts as started. Buttons are shown only for the states it
    // isn't in.
    const chats = linkedAccounts(server).map(
      ({
        profile,
        bot = "started",
        twoFa,
      }) => html`<h2>${profile.telegram_username ?? profile.telegram_uid}</h2>
${twoFa.sentCodes.map(({ code }) => html`<p>Your one-time code: <b>${code}</b></p>`)}
<form method="post">
<input type="hidden" name="account" value="${profile.id}">
${BOT_STATES.filter((state) => state !== bot).map(
  (state) => html`<button name="bot" value="${state}">${BUTTONS[state]}</button>`,
)}
</form>`,
    );
    return c.html(
      htmlPage("Tovrin Wallet bot", html`${chats.length > 0 ? chats : html`<p>No account is linked.</p>`}`),
    );
  });

  app.post(BOT_PATH, async (c) => {
    const body = await c.req.parseBody();
    // Searches the linked accounts only, so an account without a Telegram user is refused like an
    // unknown id.
    const account = linkedAccounts(server).find(({ profile }) => profile.id === body.account);
    const bot = BOT_STATES.find((state) => state === body.bot);
    if (!account || !bot) {
      throw new RestError(RestErrorCode.InvalidParams, "Unknown chat");
    }
    account.bot = bot;
    // Status 303 makes the browser load the page with GET, so reloading it doesn't post the form
    // again.
    return c.redirect(BOT_PATH, 303);
  });
}
