/*
 * Connects a React Navigation container to a list of routes that doesn't depend on the layout.
 * Each state change is converted to that list and stored, and a container that mounts later
 * converts the list back into its own kind of state. Incoming links and browser addresses pass
 * through the same list. The two concrete classes differ only in their conversion functions and in
 * the layout for which the screen behind a prompt is chosen.
 */
import {
  getActionFromState,
  type LinkingOptions,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from "@react-navigation/native";
import type { DebugSettings } from "common";
import { BaseNavigationContainerBindingImpl } from "common/views";
import {
  type CommonNavigationState,
  commonToLarge,
  commonToSmall,
  getRouteBehind,
  largeToCommon,
  type NavigatorState,
  RouteKind,
  readIncomingLink,
  type StackState,
  smallToCommon,
  stateToBrowserPath,
} from "../routeModel";
import { decodeLinkFromQuery, type LinkingOptionsProviderImpl } from "./LinkingOptionsProviderImpl";
import { HOME } from "./openScreensOnTop";

const START: CommonNavigationState = [{ route: { kind: RouteKind.LIST_WALLETS_ROUTE } }];

type Root = ConstructorParameters<typeof BaseNavigationContainerBindingImpl<CommonNavigationState>>[0] & {
  readonly debug: Pick<DebugSettings, "debugEnabled">;
  readonly linkingOptionsProvider: Pick<LinkingOptionsProviderImpl, "isInitialLinkShown">;
};

abstract class LayoutBinding extends BaseNavigationContainerBindingImpl<CommonNavigationState> {
  /**
   * These functions look up `_toList` and `_toState` when they are called. The subclasses assign
   * both as fields, which happens after this class has been constructed, so reading them here
   * directly would yield undefined.
   */
  private readonly _conversions = {
    // Create the path from the routes alone. The paths by which the screens were opened may be outdated, because the
    // parameters of a screen can change while it's open.
    getPathFromState: (state: NavigatorState) =>
      stateToBrowserPath(this._toList(state).map(({ route }) => ({ route }))),
    getStateFromPath: (path: string) =>
      this._start(readIncomingLink(decodeLinkFromQuery(path), this._root.debug)),
    getActionFromState: (state: PartialState<NavigationState>) => getActionFromState(state, HOME),
  };

  constructor(private readonly _root: Root) {
    super(_root);
  }

  /**
   * The screens that a newly mounted container starts with. After the layout has changed, these are the screens that
   * were open before.
   */
  get initialState(): PartialState<NavigationState> | undefined {
    const { isInitialLinkShown } = this._root.linkingOptionsProvider;
    // The stored list wins over everything else. Without one, the result stays undefined until the
    // launch link has been shown, so that React Navigation asks for the link.
    const list = this._latestState ?? (isInitialLinkShown ? START : undefined);
    return list && this._start(list);
  }

  override get linking(): LinkingOptions<ParamListBase> {
    // The conversions come last so that they replace entries of the same name in the inherited
    // options.
    return { ...super.linking, ...this._conversions };
  }

  override onReady(): void {
    super.onReady();
    // The flag lives in the shared provider, so it also holds for the other layout's binding. It
    // is set only once the container is ready, because a discarded render must still be able to
    // get the link.
    this._root.linkingOptionsProvider.isInitialLinkShown = true;
  }

  readonly onStateChange = (state: NavigationState | undefined): void => {
    this.root.navigationContainerState.setState(state && this._toList(state));
  };

  protected override _getCurrentState(): CommonNavigationState | undefined {
    const state = this.ref?.getRootState();
    return state && this._toList(state);
  }

  /**
   * Only the first entry can lack a screen behind it. On the phone, a list with just the session
   * deletion prompt becomes the session list followed by the prompt. An empty list is converted as
   * it is.
   */
  private _start(list: CommonNavigationState): StackState {
    const [first] = list;
    const behind = first && getRouteBehind(first.route, this._layout);
    return this._toState(behind ? [{ route: behind }, ...list] : list);
  }

  protected abstract readonly _layout: "phone" | "wide";
  protected abstract _toList(state: NavigatorState): CommonNavigationState;
  protected abstract _toState(list: CommonNavigationState): StackState;
}

export class SmallNavigationContainerBindingImpl extends LayoutBinding {
  protected override readonly _layout = "phone";
  protected override _toList = smallToCommon;
  protected override _toState = commonToSmall;
}

export class LargeNavigationContainerBindingImpl extends LayoutBinding {
  protected override readonly _layout = "wide";
  protected override _toList = largeToCommon;
  protected override _toState = commonToLarge;
}
