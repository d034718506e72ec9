/*
 * Keeps the wallets in a `ServerRecordList` that is fed in three ways: full loads of the list,
 * answers to changes made here, and server events. Changes share `_change`, which stores the
 * wallet only after the server has confirmed it. Events for single wallets go through `_receive`,
 * which updates the list and then informs the listeners of `events`. A wallet that changes while a
 * list is loading is kept over the copy in that list.
 */
import type { Wallet } from "api";
import { action, computed, makeObservable, runInAction } from "mobx";
import {
  batchDisposers,
  type Disposer,
  type Either,
  error,
  type LoadOptions,
  listenToServerEvent,
  RouterImpl,
  type ServerNotificationSource,
  success,
  UNKNOWN_ERROR,
} from "../basics";
import type { JsonRpcCaller } from "../connection";
import { load } from "./load";
import { ServerRecordList } from "./ServerRecordList";

export const WALLET_CREATE: unique symbol = Symbol("WALLET_CREATE");
export const WALLET_VISIBILITY_CHANGE: unique symbol = Symbol("WALLET_VISIBILITY_CHANGE");
export const WALLET_BALANCE_UPDATE: unique symbol = Symbol("WALLET_BALANCE_UPDATE");

export interface WalletEvents {
  [WALLET_CREATE]: [Wallet];
  [WALLET_VISIBILITY_CHANGE]: [Wallet];
  [WALLET_BALANCE_UPDATE]: [];
}

/** All wallets of the user, including hidden ones. */
export class WalletStoreService {
  /** Reports new and changed wallets when the server sends an event, even if the change was made in this app. */
  readonly events = new RouterImpl<WalletEvents>();
  private readonly _wallets = new ServerRecordList<Wallet>(({ id }) => id);

  constructor(
    private readonly root: {
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
      readonly tovrinWalletJsonRpcServer: ServerNotificationSource;
    },
  ) {
    // The explicit type argument is needed because `_walletsByCode` is private, and TypeScript
    // would otherwise reject its name here.
    makeObservable<this, "_walletsByCode">(this, { _walletsByCode: computed, reset: action });
  }

  subscribe(): Disposer {
    return batchDisposers(
      listenToServerEvent(this.root, "wallet_create", (wallet) => this._receive(WALLET_CREATE, wallet)),
      listenToServerEvent(this.root, "wallet_visibility_change", (wallet) =>
        this._receive(WALLET_VISIBILITY_CHANGE, wallet),
      ),
      listenToServerEvent(this.root, "wallet_balance_update", () => {
        // A balance event refreshes a list that is already in use, but doesn't cause a first load.
        // The refresh isn't awaited, so listeners of `WALLET_BALANCE_UPDATE` run while the store
        // still returns the old balances.
        if (this.isLoaded()) {
          void this.refreshWallets();
        }
        this.events.send(WALLET_BALANCE_UPDATE);
      }),
    );
  }

  /** In the server's order. */
  getWallets(): Wallet[] | undefined {
    return this._wallets.current;
  }

  getWalletById(id?: string): Wallet | undefined {
    return this._wallets.get(id);
  }

  getWalletsByCode(code: string): Wallet[] {
    // An empty array can also mean that the list isn't loaded. Use `isLoaded` to tell the
    // difference.
    return this._walletsByCode.get(code) ?? [];
  }

  isLoaded(): boolean {
    return this._wallets.current !== undefined;
  }

  refreshWallets(options?: LoadOptions): Promise<Either<Wallet[]>> {
    return load(
      (callOptions) => this.root.tovrinWalletJsonRpcClient.call("wallets.list", {}, callOptions),
      this._wallets.startLoad(),
      options,
    );
  }

  createWallet(code: string, name = ""): Promise<Either<Wallet>> {
    return this._change((client) => client.call("wallets.create", { currency: code, name }));
  }

  updateWalletVisibility(id: string, isVisible: boolean): Promise<Either<Wallet>> {
    return this._change(async (client) => {
      const answer = await client.call("wallets.update", { wallet_id: id, is_visible: isVisible });
      if (!answer.success) {
        return answer;
      }
      // The answer may not contain the wallet.
      const known = this.getWalletById(id);
      // The wallet is looked up after the answer, so the fallback includes changes that arrived in
      // the meantime. It must be a copy: if the stored object were modified, the list would
      // compare it with itself, see no difference and not notify observers.
      const wallet = answer.right.wallet ?? (known && { ...known, is_visible: isVisible });
      return wallet
        ? success({ wallet })
        : error({ kind: UNKNOWN_ERROR, description: `The wallet ${id} is unknown` });
    });
  }

  createAddress(id: string, network: string, type?: string): Promise<Either<Wallet>> {
    return this._change((client) =>
      client.call("wallets.addresses.create", { wallet_id: id, network, type }),
    );
  }

  updateAddress(id: string, address: string, description: string): Promise<Either<Wallet>> {
    return this._change((client) =>
      client.call("wallets.addresses.update", { wallet_id: id, address, description }),
    );
  }

  reset(): void {
    this._wallets.reset();
  }

  /**
   * Groups the wallets in list order. For example, wallets in BTC, ETH and BTC give two entries,
   * and the one for BTC holds the first and third wallet. MobX caches the map while something
   * observes it.
   */
  private get _walletsByCode(): ReadonlyMap<string, Wallet[]> {
    const byCode = new Map<string, Wallet[]>();
    for (const wallet of this.getWallets() ?? []) {
      const wallets = byCode.get(wallet.currency);
      if (wallets) {
        wallets.push(wallet);
      } else {
        byCode.set(wallet.currency, [wallet]);
      }
    }
    return byCode;
  }

  private async _change(
    call: (client: JsonRpcCaller) => Promise<Either<{ wallet: Wallet }>>,
  ): Promise<Either<Wallet>> {
    // Must run before the call. If `reset` happens while the call is running, `publish` then
    // ignores the wallet, although the caller still receives it as a success.
    const publish = this._wallets.startChange();
    const answer = await call(this.root.tovrinWalletJsonRpcClient);
    if (!answer.success) {
      return answer;
    }
    const { wallet } = answer.right;
    runInAction(() => publish(wallet));
    return success(wallet);
  }

  private _receive(event: typeof WALLET_CREATE | typeof WALLET_VISIBILITY_CHANGE, wallet: Wallet): void {
    // Only store the wallet if the list is loaded. After a sign-out, events for the previous account may still arrive.
    if (this.isLoaded()) {
      // The change starts and ends at once, because the server has already made it. Its time is
      // later than the start of any list load in progress, so that load can't overwrite it.
      runInAction(() => this._wallets.startChange()(wallet));
    }
    // Comes after the update, so that a listener that reads the store finds the new wallet. It is
    // sent even if the list isn't loaded.
    this.events.send(event, wallet);
  }
}
