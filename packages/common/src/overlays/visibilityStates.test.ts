import type { Advert, AdvertSpot, BlockchainNetwork, OpaqueId } from "api";
import { autorun, observable, runInAction } from "mobx";
import { beforeEach, expect, it } from "vitest";
import { type Either, error, KEY_VALUE_STORE_SET_ERROR, success } from "../basics";
import {
  AdSuspensionStateService,
  type AdTimeouts,
  AdVisibilityStateService,
  BlockchainNetworksSuspensionStateService,
  BlockchainNetworksVisibilityStateService,
} from ".";

const state = observable(
  {
    now: 0,
    isReady: true,
    latestState: [{ route: { kind: "WALLETS", params: {} } }],
    adverts: [] as Advert[],
  },
  undefined,
  { deep: false },
);
let closedAt: Map<string, number>;
let isStorageBroken: boolean;

beforeEach(() => {
  closedAt = new Map();
  isStorageBroken = false;
  change({ now: 0, isReady: true, adverts: [], latestState: [{ route: { kind: "WALLETS", params: {} } }] });
});

function change(changes: Partial<typeof state>): void {
  runInAction(() => Object.assign(state, changes));
}

/** Simulates the device's storage, which contains the times when the user closed adverts and warnings. */
async function store(key: string, time: number): Promise<Either> {
  if (isStorageBroken) {
    return error({ kind: KEY_VALUE_STORE_SET_ERROR });
  }
  closedAt.set(key, time);
  return success();
}

function createQuery() {
  const stored = new Map(closedAt);
  const isSuspended = (timeouts: AdTimeouts, id: OpaqueId, now: () => number) =>
    [...(timeouts.get(id) ?? [])].some(
      ([spot, timeout]) => now() < (stored.get(`${id} ${spot}`) ?? Number.NEGATIVE_INFINITY) + timeout,
    );
  return success({
    areSuspendedGlobally: (timeouts: AdTimeouts, now: () => number) =>
      [...timeouts.keys()].some((id) => isSuspended(timeouts, id, now)),
    selectPending: (timeouts: AdTimeouts, now: () => number) =>
      new Set([...timeouts.keys()].filter((id) => !isSuspended(timeouts, id, now))),
    selectLongestIntact: (ids: Iterable<OpaqueId>, spot: AdvertSpot) =>
      [...ids].sort((a, b) => (stored.get(`${a} ${spot}`) ?? -1) - (stored.get(`${b} ${spot}`) ?? -1))[0],
    areSuspended: (network: string, now: () => number) =>
      now() < (stored.get(network) ?? Number.NEGATIVE_INFINITY) + 100,
  });
}

const navigation = {
  navigationContainerState: {
    get latestState() {
      return state.latestState;
    },
  },
  timeState: { getNow: () => state.now },
};

const SPOT = "splash_mobile";
const advert = (id: string, options?: Advert["options"], spot: AdvertSpot = SPOT) =>
  ({ id, spot, options }) as Advert;

function createAds() {
  const select = (pick: (options: NonNullable<Advert["options"]>) => number | undefined): AdTimeouts =>
    new Map(
      state.adverts.flatMap(({ id, spot, options = {} }) => {
        const timeout = pick(options);
        return timeout === undefined ? [] : [[id, new Map([[spot, timeout]])]];
      }),
    );
  const adSuspensionState = new AdSuspensionStateService({
    adSuspensionRepository: {
      createAdsQuery: async () => createQuery(),
      suspendAd: (id, spot, time) => store(`${id} ${spot}`, time),
    },
  });
  const visibility = new AdVisibilityStateService(
    {
      ...navigation,
      adSuspensionState,
      appStateHelper: {
        get isReadyToShowUserInterface() {
          return state.isReady;
        },
      },
      adRepositoryState: {
        get adBySpotById() {
          return new Map(state.adverts.map((item) => [item.id, new Map([[item.spot, item]])]));
        },
        get localTimeouts() {
          return select(({ close_time }) => close_time);
        },
        get globalTimeouts() {
          return select(({ ttl }) => ttl);
        },
        get forcedAdsBySpot() {
          return new Map([[SPOT, state.adverts.filter(({ options }) => options?.force)]] as const);
        },
      },
    },
    new Set(["SEND"]),
  );
  return { adSuspensionState, spot: visibility.splashMobile, visibility };
}

it("shows an advert only while the app is ready and the current screen allows adverts", async () => {
  const { adSuspensionState, spot, visibility } = createAds();
  const shown: (OpaqueId | undefined)[] = [];
  const stop = autorun(() => shown.push(spot.adToDisplay?.id));
  change({ adverts: [advert("A"), advert("B", { force: true }), advert("C", {}, "new_modal_desktop")] });
  expect(shown).toEqual([undefined]);
  adSuspensionState.subscribe();
  await expect.poll(() => shown).toEqual([undefined, "B"]);
  expect(visibility.newModalDesktop.adToDisplay?.id).toBe("C");
  expect(visibility.installNativeMobile.adToDisplay).toBeUndefined();

  change({ latestState: [...state.latestState, { route: { kind: "SEND", params: {} } }] });
  change({ latestState: state.latestState.slice(0, 1) });
  change({ isReady: false });
  expect(shown).toEqual([undefined, "B", undefined, "B", undefined]);
  change({ isReady: true });
  // The same advert from a new connection must not cause a re-render.
  change({ adverts: [advert("A"), advert("B", { force: true })] });
  expect(shown).toEqual([undefined, "B", undefined, "B", undefined, "B"]);
  stop();
});

it("hides a closed advert until its waiting time is over", async () => {
  const { adSuspensionState, spot } = createAds();
  adSuspensionState.subscribe();
  change({ adverts: [advert("A", { close_time: 100 }), advert("B", { ttl: 10 })] });
  await expect.poll(() => spot.adToDisplay?.id).toBe("A");
  await spot.hideAd(0);
  expect(spot.adToDisplay?.id).toBe("B");
  await spot.hideAd(0);
  change({ now: 10 });
  expect(spot.adToDisplay).toBeUndefined();
  change({ now: 100 });
  expect(spot.adToDisplay?.id).toBe("A");

  isStorageBroken = true;
  await spot.hideAd(100);
  expect(spot.adToDisplay).toBeUndefined();
});

it("warns users who are about to use a blockchain network that has problems", async () => {
  const blockchainNetworksSuspensionState = new BlockchainNetworksSuspensionStateService({
    blockchainNetworksSuspensionRepository: {
      createBlockChainNetworksQuery: async () => createQuery(),
      suspendBlockChainNetworks: store,
    },
  });
  const slow = { wallet_network: "slow", status_message: { title: {} } } as BlockchainNetwork;
  const fine = { wallet_network: "fine", status_message: {} } as BlockchainNetwork;
  const { modal } = new BlockchainNetworksVisibilityStateService(
    {
      ...navigation,
      blockchainNetworksSuspensionState,
      blockchainNetworksRepositoryState: {
        blockchainNetworkByWalletNetwork: new Map([slow, fine].map((item) => [item.wallet_network, item])),
      },
    },
    new Set(["SEND"]),
  );
  const visit = (kind: string, addressNetwork?: string) =>
    change({ latestState: [{ route: { kind, params: { addressNetwork } } }] });
  blockchainNetworksSuspensionState.subscribe();
  visit("SEND", "slow");
  await expect.poll(() => modal.networkToDisplay).toEqual(slow);
  for (const [kind, network] of [["WALLETS", "slow"], ["SEND", "fine"], ["SEND", "new"], ["SEND"]] as const) {
    visit(kind, network);
    expect(modal.networkToDisplay).toBeUndefined();
  }

  visit("SEND", "slow");
  await modal.hideNetwork(0);
  expect(modal.networkToDisplay).toBeUndefined();
  change({ now: 100 });
  expect(modal.networkToDisplay).toEqual(slow);
  isStorageBroken = true;
  await modal.hideNetwork(100);
  expect(modal.networkToDisplay).toBeUndefined();
});
