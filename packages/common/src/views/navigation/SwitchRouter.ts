/*
 * Implements the state changes of a navigator that shows a single route. To navigate, go back or
 * restore a state, the code builds one list of visited routes, oldest first, and `createState`
 * splits it: the last entry becomes the visible route and the rest the history. Going back or
 * losing a screen therefore only shortens or filters the list, and an empty list leads to the
 * initial route. A result of `null` means that the action wasn't handled.
 */
import {
  BaseRouter,
  type CommonNavigationAction,
  type DefaultRouterOptions,
  type NavigationState,
  type PartialState,
  type Router,
  type RouterConfigOptions,
  TabActions,
} from "@react-navigation/native";
import { randomId } from "../../basics";

type Route = NavigationState["routes"][number];
type Options = Pick<RouterConfigOptions, "routeNames" | "routeParamList">;
type NavigateAction = Extract<CommonNavigationAction, { type: "NAVIGATE" }>;

/** `routes` contains the visible route, and `history` the ones before it, oldest first. */
export type SwitchNavigationState = Omit<NavigationState, "history" | "type"> & {
  type: "switch";
  history: Route[];
};
type SwitchAction = CommonNavigationAction | ReturnType<typeof TabActions.jumpTo>;

/** Shows one route at a time and remembers the previous ones. */
export function SwitchRouter({
  initialRouteName,
}: DefaultRouterOptions): Router<SwitchNavigationState, SwitchAction> {
  /** Returns a state that shows the last of these routes, or the initial route if there are none. */
  function createState(
    visited: Route[],
    options: Options,
    key = `switch-${randomId()}`,
  ): SwitchNavigationState {
    const { routeNames } = options;
    // The configured name only counts if such a screen exists now; otherwise the first screen is
    // used.
    const initialName = routeNames.find((name) => name === initialRouteName) ?? routeNames[0] ?? "";
    return {
      stale: false,
      type: "switch",
      key,
      index: 0,
      routeNames,
      history: visited.slice(0, -1),
      routes: [visited.at(-1) ?? createRoute(initialName, undefined, options)],
    };
  }

  function rehydrate(
    { key, history = [], routes, index = routes.length - 1 }: PartialState<SwitchNavigationState>,
    options: Options,
  ): SwitchNavigationState {
    // Drops routes after `index`, so that the one at `index` comes last, and routes whose screens
    // don't exist.
    const visited = [...history, ...routes.slice(0, index + 1)]
      .filter(({ name }) => options.routeNames.includes(name))
      .map((route) => ({ ...createRoute(route.name, route.params, options), ...route }));
    return createState(visited, options, key);
  }

  function navigate(
    state: SwitchNavigationState,
    { name, params, path, merge, pop }: NavigateAction["payload"],
    options: Options,
  ): SwitchNavigationState | null {
    if (!options.routeNames.includes(name)) {
      return null;
    }
    const visited = [...state.history, ...state.routes];
    const position = visited.findLastIndex((route) => route.name === name);
    const latest = visited[position];
    // A link opens a new screen, because the current one may contain data from another link.
    const isUpdate = position === visited.length - 1 && path === undefined;
    // With Home, Wallet and Send visited, popping to Wallet leaves Home and Wallet, and drops
    // Send.
    const isReturn = pop && !isUpdate;
    // A return without parameters keeps the old ones, while an update without any falls back to
    // the screen's initial ones.
    const keepsParams = merge || (isReturn && !params);
    const route = createRoute(
      name,
      latest && keepsParams ? { ...latest.params, ...params } : params,
      options,
    );
    // The first branch keeps the route's key, so an update doesn't remount the screen. The second
    // adds a route with a new key and removes entries of the same name: Home, Wallet and then Home
    // again gives Wallet, Home.
    return createState(
      latest && (isUpdate || isReturn)
        ? [...visited.slice(0, position), { ...latest, params: route.params }]
        : [...visited.filter((other) => other.name !== name), { ...route, path }],
      options,
      state.key,
    );
  }

  return {
    type: "switch",
    actionCreators: TabActions,
    shouldActionChangeFocus: BaseRouter.shouldActionChangeFocus,
    getInitialState: (options) => createState([], options),
    getRehydratedState: (state, options) => (state.stale === false ? state : rehydrate(state, options)),
    getStateForRouteFocus: (state) => state,
    getStateForRouteNamesChange(state, options) {
      // A changed navigation key closes a screen just as its removal does.
      const isKept = ({ name }: Route) =>
        options.routeNames.includes(name) && !options.routeKeyChanges.includes(name);
      return createState([...state.history, ...state.routes].filter(isKept), options, state.key);
    },
    getStateForAction(state, action, options) {
      switch (action.type) {
        case "JUMP_TO":
        case "NAVIGATE":
          return navigate(state, action.payload, options);
        case "GO_BACK":
          // With Home and Wallet in the history, Wallet becomes visible and only Home stays in the
          // history.
          return state.history.length > 0 ? createState(state.history, options, state.key) : null;
        case "RESET": {
          // This case comes first because `BaseRouter` rejects a reset without routes.
          if (action.payload?.routes.length === 0) {
            return createState([], options, state.key);
          }
          // The caller may pass several routes in `routes`, so the result has to be split into
          // history and visible route again.
          const reset = BaseRouter.getStateForAction(state, action);
          return (
            reset && rehydrate({ ...reset, stale: true } as PartialState<SwitchNavigationState>, options)
          );
        }
        case "SET_PARAMS": {
          // Search the history, too, because pages save the user's input when another page replaces them.
          const previous = state.history.find(({ key }) => key === action.source);
          const updated = previous && {
            ...previous,
            params: { ...previous.params, ...action.payload.params },
          };
          return updated
            ? { ...state, history: state.history.map((route) => (route === previous ? updated : route)) }
            : BaseRouter.getStateForAction(state, action);
        }
        default:
          return BaseRouter.getStateForAction(state, action);
      }
    },
  };
}

/**
 * Generates a new key on each call, so the result counts as a new screen unless the caller
 * replaces the key. Given parameters win over initial ones of the same name.
 */
function createRoute(name: string, params: object | undefined, { routeParamList }: Options): Route {
  const initialParams = routeParamList[name];
  return {
    key: `${name}-${randomId()}`,
    name,
    params: initialParams || params ? { ...initialParams, ...params } : undefined,
  };
}
