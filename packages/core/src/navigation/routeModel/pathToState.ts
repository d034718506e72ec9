/*
 * Turns a path into the list of open screens, lowest first. `pathToState` reads the outermost path
 * with `readRoute`, then follows the nested paths as long as the definition of the screen just
 * read allows a chain. `readRoute` finds the definition by the first segment, in a map that is
 * filled once when the module loads.
 */
import { type Path, popPathFromChain } from "common";
import { type CommonNavigationState, definitions, type Route, RouteKind, type RouteMeta } from "./Route";
import type { RouteDefinition } from "./RouteDefinition";
import { parseRedirectToSendRouteParamsFromUri } from "./redirectToSend";
import type { Param } from "./routeParams";

/** The maximum number of nested paths to read, because a link can nest any number of them. */
export const MAX_CHAIN_LENGTH = 20;

/** Reads a path of the app. An unreadable path becomes the fallback route. */
export function pathToState(path: Path): CommonNavigationState {
  const state: CommonNavigationState = [];
  let rest: Path | undefined = path;
  while (rest && state.length < MAX_CHAIN_LENGTH) {
    const entry: RouteMeta = { route: readRoute(rest), path: rest };
    // The outermost path is the visible screen, so each screen found later goes in front of it.
    state.unshift(entry);
    // The fallback route's own definition decides here too if a path was unreadable.
    rest = definitions.get(entry.route.kind)?.chain ? popPathFromChain(rest) : undefined;
  }
  return state;
}

interface ReadableRoute {
  kind: RouteKind;
  places: RouteDefinition["places"];
  params: [name: string, param: Param<unknown>][];
}

/**
 * A `Map` has no inherited keys, so the segment "constructor" isn't found. If two definitions
 * shared a segment, the later one would win.
 */
export const readableRoutes = new Map<string, ReadableRoute>();
for (const [kind, { segment, places, params = {} }] of definitions) {
  if (segment !== undefined) {
    const readable = Object.entries(params).filter(([, param]) => param.read);
    readableRoutes.set(segment, { kind, places, params: readable });
  }
}

/** The first segments of paths that open the start page. "popup.html" appears in links of the browser extension. */
const START_PAGES = new Set(["", "ref", "index.html", "popup.html"]);

export function readRoute(path: Path): Route {
  const segment = path.pathname[0];
  if (segment === undefined) {
    return { kind: RouteKind.FALL_BACK_ROUTE };
  }
  if (START_PAGES.has(segment)) {
    return readStartPage(path);
  }
  const readable = readableRoutes.get(segment);
  if (!readable) {
    return { kind: RouteKind.FALL_BACK_ROUTE };
  }
  const { kind, places } = readable;
  // Without this return, a route that takes no parameters would get an empty `params` object.
  if (!places && readable.params.length === 0) {
    return { kind } as Route;
  }
  const params = places ? places.read(path) : readParams(readable.params, path);
  return params ? ({ kind, params } as Route) : { kind: RouteKind.FALL_BACK_ROUTE };
}

function readStartPage(path: Path): Route {
  const uri = path.params?.uri?.[0];
  const params = uri ? parseRedirectToSendRouteParamsFromUri(uri) : undefined;
  return params ? { kind: RouteKind.REDIRECT_TO_SEND_ROUTE, params } : { kind: RouteKind.LIST_WALLETS_ROUTE };
}

function readParams(readable: ReadableRoute["params"], path: Path): Record<string, unknown> | undefined {
  const params: Record<string, unknown> = {};
  for (const [name, param] of readable) {
    const value = param.read?.(path);
    if (value !== undefined) {
      params[name] = value;
    } else if (param.required) {
      // One missing required parameter makes the whole path unreadable.
      return undefined;
    }
  }
  return params;
}
