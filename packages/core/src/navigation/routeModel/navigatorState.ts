import { LazyPathImpl, type Path } from "common";
import { pickAcceptedParams } from "./pickAcceptedParams";
import { type Route, RouteKind, type RouteMeta } from "./Route";
import { kindToNameMap, nameToKindMap } from "./screenNames";

/** The part of a navigator's state that is needed to create the list of routes. */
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

/** The stack route that contains the phone's tabs or the wide layout's pages. */
export const ROOT = "Root";

export const FALL_BACK_ENTRY: RouteMeta = { route: { kind: RouteKind.FALL_BACK_ROUTE } };

export function createStateFromMeta({ route, path }: RouteMeta): NavigatorRoute | undefined {
  const name = kindToNameMap[route.kind];
  const params = route.params || route.state ? { ...route.params, ...route.state } : undefined;
  return name && { name, path: path?.toString(), params };
}

export function createMetaFromNavigatorRoute({ name, path, params }: NavigatorRoute): RouteMeta[] {
  const kind = nameToKindMap[name];
  return kind ? [createRouteMeta((params ? { kind, params } : { kind }) as Route, path)] : [];
}

export function createRouteMeta(route: Route, path?: string): RouteMeta {
  return path === undefined ? { route } : { route, path: new LazyPathImpl(path) };
}

/**
 * Creates a route to the send form, which replaces a step that has no screen of its own in this layout. The form gets
 * the step's parameters.
 */
export function createSendFormRoute(params: object | undefined, path?: Path): NavigatorRoute {
  return {
    name: "PromptOutputAddress",
    path: path?.toString(),
    params: pickAcceptedParams("PromptOutputAddress", params),
  };
}
