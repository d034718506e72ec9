/*
 * Translates between the app's flat list of routes and the nested stack of the phone's navigator.
 * On the way to the phone, the list is cut into runs of tabs and of other routes. A run of tabs
 * becomes one `ROOT` entry with a nested state, while the other routes become stack entries of
 * their own or are dropped. On the way back, a `ROOT` entry yields just its selected tab, so the
 * tabs behind it are lost in a round trip. An empty input becomes `FALL_BACK_ENTRY` in both
 * directions.
 */
import { compact, divideBy } from "common";
import {
  createMetaFromNavigatorRoute,
  createRouteMeta,
  createSendFormRoute,
  createStateFromMeta,
  FALL_BACK_ENTRY,
  type NavigatorRoute,
  type NavigatorState,
  ROOT,
  type StackState,
} from "./navigatorState";
import {
  type CommonNavigationState,
  definitions,
  type Route,
  RouteKind,
  type RouteMeta,
  type RouteParams,
} from "./Route";
import { kindToNameMap } from "./screenNames";

/**
 * Tabs in ascending order of `phoneTab`, which `translateTabs` relies on for the order of its
 * routes. The comparison with `undefined` keeps a tab whose `phoneTab` is 0.
 */
const TAB_KINDS = [...definitions]
  .flatMap(([kind, { phoneTab }]) => (phoneTab === undefined ? [] : [{ kind, phoneTab }]))
  .sort((a, b) => a.phoneTab - b.phoneTab)
  .map(({ kind }) => kind);
const TAB_NAMES = compact(TAB_KINDS.map((kind) => kindToNameMap[kind]));

function isTab({ route }: RouteMeta): boolean {
  return TAB_KINDS.includes(route.kind);
}

/** Converts a list of routes to the phone's stack, in which neighbouring tabs share one `Root`. */
export function commonToSmall(list: CommonNavigationState): StackState {
  const routes = divideBy(list, isTab).flatMap((run) =>
    run.every(isTab) ? [translateTabs(run)] : compact(run.map(translateHomeStackRoute)),
  );
  // Happens for an empty list, but also if every route was dropped. The recursion ends because
  // `FALL_BACK_ENTRY` itself converts to a stack entry, which must stay true if the fallback
  // changes.
  return routes.length > 0 ? { index: routes.length - 1, routes } : commonToSmall([FALL_BACK_ENTRY]);
}

/**
 * The last route of the run is the selected tab. With the tab order A, B, C, the run C, A, C gives
 * the routes A, C and the index 1. B isn't in `routes`, but its name is still in `routeNames`.
 */
function translateTabs(run: RouteMeta[]): NavigatorRoute {
  const shown = run.at(-1);
  // Going through `TAB_KINDS` gives the order of the tabs instead of the order of visits. If a tab
  // occurs twice in the run, `findLast` keeps the later entry with its newer parameters.
  const tabs = compact(TAB_KINDS.map((kind) => run.findLast(({ route }) => route.kind === kind)));
  return {
    name: ROOT,
    path: shown?.path?.toString(),
    state: {
      index: tabs.findIndex(({ route }) => route.kind === shown?.route.kind),
      routes: compact(tabs.map(createStateFromMeta)),
      routeNames: TAB_NAMES,
    },
  };
}

function translateHomeStackRoute(
  entry: RouteMeta,
  position: number,
  run: RouteMeta[],
): NavigatorRoute | undefined {
  const { route, path } = entry;
  // Looks ahead within the run only, so this is `undefined` for the last route before a tab or the
  // end of the list.
  const next = run[position + 1]?.route;
  switch (route.kind) {
    case RouteKind.SHOW_TRANSACTION_REPORT_ROUTE:
      // `commonToSmall` removes the `undefined`, so the stack gets no entry for this route.
      return undefined;
    case RouteKind.PROMPT_AMOUNT_TO_SEND_ROUTE:
      return createSendFormRoute(route.params, path);
    case RouteKind.LIST_DOCUMENTS_ROUTE:
      return withParams(entry, undefined);
    case RouteKind.TWO_FA_CHANNEL_INFO_ROUTE:
    case RouteKind.SHOW_QR_TO_RECEIVE_CRYPTO_ROUTE:
    case RouteKind.LINK_AUTHENTICATOR_ROUTE:
      // Spreading missing parameters gives `{}`, so these screens receive an object in any case.
      return withParams(entry, { ...route.params });
    case RouteKind.LIST_ACTIVE_SESSIONS_ROUTE:
      // The list screen gets the parameters of a prompt that directly follows it. The prompt is
      // still converted as a route of its own, which is why `unfoldActiveSessions` has to look at
      // the next screen on the way back.
      return withParams(entry, {
        promptConfirmationToEndSession:
          next?.kind === RouteKind.PROMPT_SESSION_DELETION ? next.params : undefined,
      });
    default:
      return createStateFromMeta(entry);
  }
}

/**
 * Replaces the parameters as a whole instead of merging them. Stays `undefined` if the route has
 * no stack entry.
 */
function withParams(entry: RouteMeta, params: object | undefined): NavigatorRoute | undefined {
  const route = createStateFromMeta(entry);
  return route && { ...route, params };
}

export function smallToCommon(state: NavigatorState): CommonNavigationState {
  return state.routes.length > 0 ? state.routes.flatMap(unfoldStackRoute) : [FALL_BACK_ENTRY];
}

function unfoldStackRoute(
  route: NavigatorRoute,
  position: number,
  stack: readonly NavigatorRoute[],
): RouteMeta[] {
  if (route.name === ROOT) {
    // Without a nested state there is no tab to report, and the entry disappears from the list. A
    // state without an index counts as showing its first tab.
    const tab = route.state?.routes[route.state.index ?? 0];
    return tab ? createMetaFromNavigatorRoute(tab).filter(isTab) : [];
  }
  if (route.name === "ListActiveSessions") {
    return unfoldActiveSessions(route, stack[position + 1]);
  }
  return createMetaFromNavigatorRoute(route).map((entry) =>
    definitions.get(entry.route.kind)?.isPhoneForm ? moveParamsToState(entry) : entry,
  );
}

/**
 * Form routes carry their values in `state` instead of `params`. Without parameters, the `state`
 * key is left out rather than set to `undefined`.
 */
function moveParamsToState({ route: { kind, params }, path }: RouteMeta): RouteMeta {
  return { route: (params ? { kind, state: params } : { kind }) as Route, path };
}

/**
 * Returns the session list and its open prompt to end a session, if there is one. If the prompt is also the next screen
 * of the stack, only returns the list, so that the prompt isn't listed twice.
 */
function unfoldActiveSessions({ params, path }: NavigatorRoute, next?: NavigatorRoute): RouteMeta[] {
  const { promptConfirmationToEndSession: prompt }: SessionListParams = { ...params };
  const list = createRouteMeta({ kind: RouteKind.LIST_ACTIVE_SESSIONS_ROUTE }, path);
  return prompt && next?.name !== "PromptSessionDeletion"
    ? [list, createRouteMeta({ kind: RouteKind.PROMPT_SESSION_DELETION, params: prompt }, path)]
    : [list];
}

interface SessionListParams {
  promptConfirmationToEndSession?: RouteParams<"PROMPT_SESSION_DELETION_ROUTE">;
}
