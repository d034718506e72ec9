import { ASK_PIN, WELCOME } from "core";
import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { MobileAppleOAuth2ProviderServiceFactory } from ".";

const PAGE = "com.tovrinwallet:/oauthredirect";

it.each([
  ["whom his page leads to an app that was ended meanwhile", `${PAGE}#id_token=demo&state=mine`, ASK_PIN],
  ["nobody by the answer to another page", `${PAGE}#id_token=demo&state=other`, WELCOME],
  ["nobody by a place in the app", "com.tovrinwallet://wallets#id_token=demo&state=mine", WELCOME],
])("signs in %s, and nobody by the same link later", async (_, link, kind) => {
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
