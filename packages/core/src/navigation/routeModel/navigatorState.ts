import { LazyPathImpl, type Path } from "common";
import { pickParams } from "./pickParams";
import { type Route, RouteKind, type RouteMeta } from "./Route";
import { kindToNameMap, nameToKindMap } from "./screenNames";

/** What the route list is made from, of all that the navigators keep in their states. */
export interface NavigatorState {
  index?: number;
  routes: NavigatorRoute[];
  routeNames?: string[];
  history?: unknown[];
}

export interface NavigatorRoute {
  name: string;
  path?: string;
  params?: object;
  state?: NavigatorState;
}

export interface StackState {
  index: number;
  routes: NavigatorRoute[];
}

/** The stack route that holds the tabs of the phone or the pages of the wide layout. */
export const ROOT = "Root";

export const FALL_BACK_ENTRY: RouteMeta = { route: { kind: RouteKind.FALL_BACK_ROUTE } };

export function createStateFromMeta({ route, path }: RouteMeta): NavigatorRoute | undefined {
  const name = kindToNameMap[route.kind];
  const params = route.params || route.state ? { ...route.params, ...route.state } : undefined;
  return name && { name, path: path?.toString(), params };
}

export function createMetaFromRoute({ name, path, params }: NavigatorRoute): RouteMeta[] {
  const kind = nameToKindMap[name];
  return kind ? [createMeta((params ? { kind, params } : { kind }) as Route, path)] : [];
}

export function createMeta(route: Route, path?: string): RouteMeta {
  return path === undefined ? { route } : { route, path: new LazyPathImpl(path) };
}

/** The send form takes over from a step that has no screen of its own in a layout. */
export function createSendFormRoute(params: object | undefined, path?: Path): NavigatorRoute {
  return {
    name: "PromptOutputAddress",
    path: path?.toString(),
    params: pickParams("PromptOutputAddress", params),
  };
}
