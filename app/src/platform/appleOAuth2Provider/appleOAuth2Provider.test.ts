import { ASK_PIN, WELCOME } from "core";
import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { MobileAppleOAuth2ProviderServiceFactory } from ".";

const PAGE = "com.tovrinwallet:/oauthredirect";

it.each([
  [
    "signs in if the answer of Apple's page has restarted the app",
    `${PAGE}#id_token=demo&state=mine`,
    ASK_PIN,
  ],
  ["ignores the answer to another page", `${PAGE}#id_token=demo&state=other`, WELCOME],
  ["ignores a link to a screen of the app", "com.tovrinwallet://wallets#id_token=demo&state=mine", WELCOME],
])("%s, and ignores the same link the next time", async (_, link, kind) => {
  const { root, device, tick } = await createTestRoot();
  device.initialLink = link;
  await root.jsonKeyValueStore.set("appleSignIn", "mine");
  const start = async () => {
    new MobileAppleOAuth2ProviderServiceFactory(root).create().subscribe();
    await tick(0);
    return root.authNavigationHelper.route;
  };
  expect(await start()).toEqual({ kind });
  await root.authClient.signOut({ local: true });
  expect(await start()).toEqual({ kind: WELCOME });
});
