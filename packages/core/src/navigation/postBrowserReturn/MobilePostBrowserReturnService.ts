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

/** Brings users back to the purchase for which they left the app. */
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
      // Also listen for the focus. If the external page was open in a separate window, the app was never in the
      // background, so `APP_WINDOW_ACTIVE` isn't sent.
      updates.listen(APP_WINDOW_FOCUS, () => void this._return()),
      // Forget the purchase if a link or notification arrives, because that opens a screen of its own.
      locationSource.updates.listen(() => void jsonKeyValueStore.delete(KEY)),
    );
  }

  /**
   * Saves the purchase that the current screen shows, so that the user returns to it from the external page. This also
   * works if the system terminates the app in the meantime.
   */
  async handlePostBrowserMessage(): Promise<void> {
    const params = this.root.navigationContainer.ref?.getCurrentRoute()?.params;
    if (isReceiveParams(params)) {
      await this.root.jsonKeyValueStore.set(KEY, params);
    }
  }

  /** Returns to the purchase if the system terminated the app while the user was on the external page. */
  private async _returnAfterStart(): Promise<void> {
    const link = await this.root.locationSource.getInitial();
    if (link.success && link.right !== undefined) {
      await this.root.jsonKeyValueStore.delete(KEY);
    } else {
      await this._return();
    }
  }

  private async _return(): Promise<void> {
    // Handle the return only once, even if the window becomes active again while the app is still connecting.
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
    // Read the purchase again, because it's deleted if the user signs out while the app is still connecting.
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
