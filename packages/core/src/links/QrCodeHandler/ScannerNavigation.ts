import type {
  NavigationContainerRef,
  NavigationState,
  ParamListBase,
  PartialState,
} from "@react-navigation/native";
import type { LayoutHelperStateImpl } from "common";
import { ROOT, type ScreenName } from "../../navigation/routeModel";
import type { SendFormParams } from "../AddressUriHelper";

/** A route without a key hasn't been mounted yet. */
interface Route {
  name: string;
  key?: string;
  params?: object;
  state?: { routes: readonly Route[] };
}

/** The parameters that a scanned QR code changes in an open send form. */
export type Payment = Pick<
  SendFormParams,
  "addressTo" | "amount" | "comment" | "fee" | "minFreeWithdrawAmount"
>;

const SCANNER: ScreenName = "ScanQrCodeScanner";
const SEND_FORM: ScreenName = "PromptOutputAddress";
const HISTORY: ScreenName = "ListQrCodeHistory";

/** Navigates from the scanner to other screens, in the current layout. */
export class ScannerNavigation {
  constructor(
    private readonly root: {
      readonly layoutHelperState: Pick<LayoutHelperStateImpl, "isLarge">;
      readonly navigationContainer: { readonly ref?: NavigationContainerRef<ParamListBase> };
    },
  ) {}

  /**
   * The route key of the scanner if it's the current screen. Every time the user opens the scanner, it has a new key.
   */
  get scanner(): string | undefined {
    const { index, routes } = this._getState();
    const route = routes[index];
    return route?.name === SCANNER ? route.key : undefined;
  }

  /** The parameters of the send form from which the user opened the scanner. */
  get sendFormParams(): Partial<SendFormParams> | undefined {
    const form = this._findSendForm();
    return form && { ...form.params };
  }

  returnToSendForm(payment: Payment): void {
    const form = this._findSendForm();
    if (form) {
      this._show({ ...form, params: { ...form.params, ...payment } });
    }
  }

  /**
   * Opens a new send form. If another form is already open, the new one replaces it, and everything that the user has
   * entered there is lost.
   */
  openSendForm(params: SendFormParams): void {
    this._show({ name: SEND_FORM, params }, this._getState().routes.findLast(isSendForm));
  }

  openHistory(): void {
    this._show({ name: HISTORY });
  }

  private _findSendForm(): Route | undefined {
    const { index, routes } = this._getState();
    const below = this.scanner ? routes[index - 1] : undefined;
    return [this._isLarge ? below?.state?.routes[0] : below].find(isSendForm);
  }

  private get _isLarge(): boolean {
    return this.root.layoutHelperState.isLarge;
  }

  private _getState(): { index: number; routes: readonly Route[] } {
    return this.root.navigationContainer.ref?.getRootState() ?? { index: 0, routes: [] };
  }

  /**
   * Shows `route` instead of `replaced` and all screens on top of `replaced`. If `replaced` isn't open, `route` only
   * replaces the scanner. In the wide layout, `route` replaces all screens.
   */
  private _show(route: Route, replaced = route): void {
    if (this._isLarge) {
      this._reset([{ name: ROOT, state: { routes: [route] } }]);
      return;
    }
    const { index, routes } = this._getState();
    const position = routes.findIndex(({ key }) => key !== undefined && key === replaced.key);
    this._reset([...routes.slice(0, position < 0 ? index : position), route]);
  }

  private _reset(routes: Route[]): void {
    // Cast the state, because React Navigation expects mutable arrays.
    const state = { index: routes.length - 1, routes } as PartialState<NavigationState>;
    this.root.navigationContainer.ref?.resetRoot(state);
  }
}

function isSendForm(route: Route | undefined): boolean {
  return route?.name === SEND_FORM;
}
