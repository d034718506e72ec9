/*
 * Runs the whole app core against a simulated server and clock. The first test follows a warning
 * from its appearance until it returns a day after it was closed, and the second checks how server
 * settings survive a failed reload.
 */
import { expect, it } from "vitest";
import { RouteKind } from "../navigation/routeModel";
import { createTestRoot } from "../testing";

const DAY = 86_400_000;

it("hides a closed warning about a blockchain network for a day", async () => {
  const { root, server, network, connect, signIn, tick } = await createTestRoot();
  const text = { en: "Delays" };
  const status_message = { title: text, desc: text, btnText: text, img: { light: "", dark: "" } };
  // Both networks have a warning, so the test can show that closing one leaves the other visible.
  server.config({
    networks: ["ethereum:main", "tron:main"].map((wallet_network) => ({ wallet_network, status_message })),
  });
  await signIn("Ann");
  const { modal } = root.blockchainNetworksVisibilityState;
  // Replaces the whole navigation state with the screen for receiving on the given network.
  const show = (addressNetwork: string) =>
    root.navigationContainerState.setState([
      {
        route: {
          kind: RouteKind.SHOW_QR_TO_RECEIVE_CRYPTO_ROUTE,
          params: { walletId: "1", address: "2", addressCurrency: "3", addressNetwork },
        },
      },
    ]);
  expect(modal.networkToDisplay).toBeUndefined();
  show("ethereum:main");
  expect(modal.networkToDisplay?.wallet_network).toBe("ethereum:main");
  const closedAt = Date.now();
  await modal.hideNetwork(closedAt);
  expect(modal.networkToDisplay).toBeUndefined();
  show("tron:main");
  expect(modal.networkToDisplay?.wallet_network).toBe("tron:main");

  // The reload after the reconnection fails, so the warning must come back from the networks
  // loaded earlier.
  server.failNext("blockchain_network.list");
  network.cut();
  await connect();
  show("ethereum:main");
  // Stops one millisecond before the day is over, whatever time has passed since `closedAt`. If
  // that was 5 ms, the clock moves by 86,399,994 ms.
  await tick(closedAt + DAY - 1 - Date.now());
  expect(modal.networkToDisplay).toBeUndefined();
  await tick(1);
  expect(modal.networkToDisplay?.wallet_network).toBe("ethereum:main");
});

it("reloads the server's settings after reconnecting, and tries again if that fails", async () => {
  const { root, server, network, connect, signIn, tick } = await createTestRoot();
  await signIn("Ann");
  const getSettings = () => [
    root.blockchainNetworksRepositoryState.blockchainNetworkByWalletNetwork?.has("ethereum:main"),
    root.configExchange.exchangeConfig?.is_active,
  ];
  expect(getSettings()).toEqual([true, true]);
  server.config({ networks: [], exchange: false });
  server.failNext("blockchain_network.list");
  server.failNext("config.exchange");
  network.cut();
  await connect();
  // Both reloads have failed at this point, and the old values must remain.
  expect(getSettings()).toEqual([true, true]);
  await tick(10_000);
  // `false` instead of `undefined` shows that the new, empty list was loaded, not that the data is
  // gone.
  expect(getSettings()).toEqual([false, false]);
});
