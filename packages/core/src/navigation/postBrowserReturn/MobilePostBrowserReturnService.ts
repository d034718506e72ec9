import {
  APP_WINDOW_ACTIVE,
  APP_WINDOW_FOCUS,
  type AppWindowEvents,
  batchDisposers,
  type Disposer,
  isRecord,
  type RouterImpl,
  TaskCounter,
} from "common";
import { when } from "mobx";
import type { AppStateHelperService } from "../../auth/AppStateHelper";
import type { LocationSource } from "../../platform";
import type { JsonKeyValueStoreImpl } from "../../storage";
import type { JugglerNavigationContainer } from "../container";
import { DepositType, type RouteParams } from "../routeModel";

const KEY = "screenParams";

type ReceiveParams = RouteParams<"SHOW_QR_TO_RECEIVE_CRYPTO_ROUTE">;

/** Leads the user back to the purchase that he left the app for. */
export class MobilePostBrowserReturnService {
  private readonly _returns = new TaskCounter();

  constructor(
    private readonly root: {
      readonly appStateHelper: Pick<AppStateHelperService, "isReadyToMakeRequests">;
      readonly appWindow: { readonly updates: RouterImpl<AppWindowEvents> };
      readonly jsonKeyValueStore: Pick<JsonKeyValueStoreImpl, "get" | "set" | "delete">;
      readonly locationSource: LocationSource;
      readonly navigationContainer: Pick<JugglerNavigationContainer, "ref">;
    },
  ) {}

  subscribe(): Disposer {
    const { appWindow, jsonKeyValueStore, locationSource } = this.root;
    const { updates } = appWindow;
    void this._returnAfterStart();
    return batchDisposers(
      updates.listen(APP_WINDOW_ACTIVE, () => void this._return()),
      // A page that opened in a window of its own leaves this one in view.
      updates.listen(APP_WINDOW_FOCUS, () => void this._return()),
      // Whoever comes by a link or a notification goes where it leads.
      locationSource.updates.listen(() => void jsonKeyValueStore.delete(KEY)),
    );
  }

  /** Keeps where the user is, for a page that he is about to open. The app may be gone when he comes back. */
  async handlePostBrowserMessage(): Promise<void> {
    const params = this.root.navigationContainer.ref?.getCurrentRoute()?.params;
    if (isReceiveParams(params)) {
      await this.root.jsonKeyValueStore.set(KEY, params);
    }
  }

  /** The system may have ended the app while its user was at his bank. */
  private async _returnAfterStart(): Promise<void> {
    const link = await this.root.locationSource.getInitial();
    if (link.success && link.right !== undefined) {
      await this.root.jsonKeyValueStore.delete(KEY);
    } else {
      await this._return();
    }
  }

  private async _return(): Promise<void> {
    // The window may come to the front once more before the connection is there.
    if (!this._returns.isRunning) {
      await this._returns.run(() => this._finishReturn());
    }
  }

  private async _finishReturn(): Promise<void> {
    if (!(await this._read())) {
      return;
    }
    const { appStateHelper, jsonKeyValueStore, navigationContainer } = this.root;
    await when(() => appStateHelper.isReadyToMakeRequests);
    // Whoever signed in meanwhile may be somebody else. Then the record is gone.
    const params = await this._read();
    if (params) {
      await jsonKeyValueStore.delete(KEY);
      navigationContainer.ref?.navigate("ShowQrToReceiveCrypto", { ...params, messageAfterBrowser: true });
    }
  }

  private async _read(): Promise<ReceiveParams | undefined> {
    const stored = await this.root.jsonKeyValueStore.get(KEY);
    return stored.success && isReceiveParams(stored.right) ? stored.right : undefined;
  }
}

function isReceiveParams(params: unknown): params is ReceiveParams {
  return (
    isRecord(params) &&
    [params.walletId, params.address, params.addressCurrency, params.addressNetwork].every(
      (value) => typeof value === "string" && value !== "",
    ) &&
    [undefined, DepositType.Receive, DepositType.Buy].some((type) => type === params.depositType) &&
    ["undefined", "boolean"].includes(typeof params.messageAfterBrowser)
  );
}
