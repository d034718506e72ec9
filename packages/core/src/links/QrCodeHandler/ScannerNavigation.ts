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

  /** The parameters of the open send form. */
  get sendFormParams(): Partial<SendFormParams> | undefined {
    return this._findSendForm()?.params;
  }

  /** Returns to the open send form and changes some of its parameters. If no form is open, opens a new one. */
  showSendForm(params: Partial<SendFormParams>): void {
    const form = this._findSendForm();
    this._show({ ...form, name: SEND_FORM, params: { ...form?.params, ...params } });
  }

  openHistory(): void {
    this._show({ name: HISTORY });
  }

  private _findSendForm(): Route | undefined {
    const { index, routes } = this._getState();
    return (this._isLarge ? (routes[index - 1]?.state?.routes ?? []) : routes).findLast(
      ({ name }) => name === SEND_FORM,
    );
  }

  private get _isLarge(): boolean {
    return this.root.layoutHelperState.isLarge;
  }

  private _getState(): { index: number; routes: readonly Route[] } {
    return this.root.navigationContainer.ref?.getRootState() ?? { index: 0, routes: [] };
  }

  /**
   * Shows the route and closes all screens on top of it. If the route isn't open yet, it replaces the scanner. In the
   * wide layout, the route always replaces all screens.
   */
  private _show(route: Route): void {
    if (this._isLarge) {
      this._reset([{ name: ROOT, state: { routes: [route] } }]);
      return;
    }
    const { index, routes } = this._getState();
    const position = routes.findIndex(({ key }) => key !== undefined && key === route.key);
    this._reset([...routes.slice(0, position < 0 ? index : position), route]);
  }

  private _reset(routes: Route[]): void {
    // Cast the state, because React Navigation expects mutable arrays.
    const state = { index: routes.length - 1, routes } as PartialState<NavigationState>;
    this.root.navigationContainer.ref?.resetRoot(state);
  }
}
