import type {
  NavigationContainerRef,
  NavigationState,
  ParamListBase,
  PartialState,
} from "@react-navigation/native";
import type { LayoutHelperStateImpl } from "common";
import { ROOT, type RouteParams, type ScreenName } from "../../navigation/routeModel";

/** One without a key is about to be mounted. */
interface Route {
  name: string;
  key?: string;
  params?: object;
  state?: { routes: readonly Route[] };
}

type SendFormParams = RouteParams<"PROMPT_OUTPUT_ADDRESS_ROUTE">;
type Payment = Pick<SendFormParams, "addressTo" | "amount">;

const SEND_FORM: ScreenName = "PromptOutputAddress";
const HISTORY: ScreenName = "ListQrCodeHistory";

/** The ways out of the scanner, in the layout on show. */
export class ScannerExit {
  constructor(
    private readonly root: {
      readonly layoutHelperState: Pick<LayoutHelperStateImpl, "isLarge">;
      readonly navigationContainer: { readonly ref?: NavigationContainerRef<ParamListBase> };
    },
  ) {}

  /** Gives the payment to the send form that the scanner was opened from. Tells whether there is one. */
  returnToSendForm(payment: Payment): boolean {
    const { index, routes } = this._getState();
    const nearby = [routes[index], routes[index - 1]];
    const form = this._isLarge ? nearby.map(getPage).find(isSendForm) : nearby.find(isSendForm);
    if (form) {
      this._show({ ...form, params: { ...form.params, ...payment } });
    }
    return form !== undefined;
  }

  openSendForm(params: SendFormParams): void {
    const form = this._isLarge ? undefined : this._getState().routes.findLast(isSendForm);
    this._show({ name: SEND_FORM, ...form, params: { ...form?.params, ...params } });
  }

  openHistory(): void {
    this._show({ name: HISTORY });
  }

  private get _isLarge(): boolean {
    return this.root.layoutHelperState.isLarge;
  }

  private _getState(): { index: number; routes: readonly Route[] } {
    return this.root.navigationContainer.ref?.getRootState() ?? { index: 0, routes: [] };
  }

  /** Goes back to the route if it is there, else puts it in place of the scanner. */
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
    // The types do not know that the states within may be those of mounted navigators.
    const state = { index: routes.length - 1, routes } as PartialState<NavigationState>;
    this.root.navigationContainer.ref?.resetRoot(state);
  }
}

function getPage(route: Route | undefined): Route | undefined {
  return route?.state?.routes[0];
}

function isSendForm(route: Route | undefined): boolean {
  return route?.name === SEND_FORM;
}
