/*
 * Starts the Apple sign-in service with a stored `state` of "mine" and various initial links, and
 * checks which screen follows. Only a link to the redirect page with the same `state` may lead to
 * the PIN screen.
 */
import { ASK_PIN, WELCOME } from "core";
import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { MobileAppleOAuth2ProviderServiceFactory } from ".";

const PAGE = "com.tovrinwallet:/oauthredirect";

it.each([
  [
    "continues the sign-in after a link from Apple's page has started the app, but only once",
    `${PAGE}#id_token=demo&state=mine`,
    ASK_PIN,
  ],
  ["ignores a link that belongs to another sign-in", `${PAGE}#id_token=demo&state=other`, WELCOME],
  [
    "ignores a sign-in token in a link to a screen",
    "com.tovrinwallet://wallets#id_token=demo&state=mine",
    WELCOME,
  ],
])("%s", async (_, link, kind) => {
  const { root, device, tick } = await createTestRoot();
  device.initialLink = link;
  await root.jsonKeyValueStore.set("appleSignIn", "mine");
  // A new service on the same root stands for another start of the app with the same link.
  const start = async () => {
    new MobileAppleOAuth2ProviderServiceFactory(root).create().subscribe();
    await tick(0);
    return root.authNavigationHelper.route;
  };
  expect(await start()).toEqual({ kind });
  // Returns to the welcome screen, the only one where a sign-in resumes. Otherwise, the second
  // start would be ignored because of the route, not because the `state` is used up.
  await root.authClient.signOut({ local: true });
  expect(await start()).toEqual({ kind: WELCOME });
});
