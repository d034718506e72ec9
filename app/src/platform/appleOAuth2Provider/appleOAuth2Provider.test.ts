import { ASK_PIN, WELCOME } from "core";
import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { MobileAppleOAuth2ProviderServiceFactory } from ".";

const PAGE = "com.tovrinwallet:/oauthredirect";

it.each([
  ["an answer from Apple's page signs the user in", `${PAGE}#id_token=demo&state=mine`, ASK_PIN],
  ["an answer to another sign-in is ignored", `${PAGE}#id_token=demo&state=other`, WELCOME],
  [
    "a link to a screen of the app is ignored",
    "com.tovrinwallet://wallets#id_token=demo&state=mine",
    WELCOME,
  ],
])("handles the link that started the app only once: %s", async (_, link, kind) => {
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
