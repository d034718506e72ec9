import { LazyPathImpl, type Path, PathImpl, popPathFromChain, pushPathToChain } from "common";
import { MAX_CHAIN_LENGTH, pathToState, readableRoutes, readRoute } from "./pathToState";
import { type CommonNavigationState, definitions, type Route, RouteKind, type RouteMeta } from "./Route";
import type { Param, QueryText } from "./routeParams";
import { nameToKindMap } from "./screenNames";
import { stateToPath } from "./stateToPath";

/**
 * Reads a link that an attacker may have written. Escapes the paths of the returned entries, because React Navigation
 * writes them into the browser's address bar.
 */
export function readIncomingLink(
  link: string,
  { debugEnabled }: { debugEnabled: boolean },
): CommonNavigationState {
  return pathToState(toPublicPath(new LazyPathImpl(link)))
    .map((entry) => guardEntry(entry, debugEnabled))
    .filter(isLastOfKind)
    .map(({ route, path }) => ({ route, path: path && new LazyPathImpl(toAddress(path.toString())) }));
}

/**
 * Whether this is the last entry for its screen. The earlier ones are removed, because a link may repeat a screen many
 * times, and the user would have to close each copy.
 */
function isLastOfKind({ route }: RouteMeta, position: number, state: CommonNavigationState): boolean {
  return state.findLastIndex((other) => other.route.kind === route.kind) === position;
}

/** Returns the path of the visible screen, without secrets. */
export function stateToPublicPath(state: CommonNavigationState): string {
  return toPublicPath(stateToPath(state)).toString();
}

/** Returns the path of the visible screen for analytics events, without parameters that are marked as personal. */
export function stateToAnalyticsPath(state: CommonNavigationState): string {
  return toPublicPath(stateToPath(state), report).toString();
}

/** Returns the parameters of a screen for analytics events, without those that are marked as personal. */
export function getAnalyticsParams({ kind, params }: Route): Record<string, unknown> | undefined {
  const definition = definitions.get(kind)?.params;
  const values: Record<string, unknown> = { ...params };
  return (
    params &&
    Object.fromEntries(
      Object.entries(values).map(([name, value]) => [name, toAnalyticsValue(value, definition?.[name])]),
    )
  );
}

/** Returns the path of the visible screen for the browser's address bar. */
export function stateToBrowserPath(state: CommonNavigationState): string {
  return toAddress(stateToPublicPath(state));
}

/**
 * Escapes a path, so that browsers read it the same way as the app. Without this, browsers would interpret "//" at its
 * start as a link to another site, treat "\" like "/", ignore tabs and line breaks, and end the path at "#".
 */
function toAddress(path: string): string {
  const text = path.replace(/[\s\\#]/g, encodeURIComponent).replace(/^\//, "");
  // If the first segment is empty, the app ignores all segments after it. Leave them out, but keep the query.
  return `/${text.replace(/^\/[^?]*/, "")}`;
}

function guardEntry({ route, path }: RouteMeta, debugEnabled: boolean): RouteMeta {
  const earlierStep = definitions.get(route.kind)?.linkOpens;
  if (earlierStep && path) {
    const [, ...places] = path.pathname;
    const segments = [definitions.get(nameToKindMap[earlierStep])?.segment, ...places];
    const earlierPath = toPublicPath(new PathImpl(segments, path.params));
    return { route: readRoute(earlierPath), path: earlierPath };
  }
  return definitions.get(route.kind)?.developerOnly && !debugEnabled
    ? { route: { kind: RouteKind.FALL_BACK_ROUTE }, path }
    : { route, path };
}

/** Returns the part of a parameter's text that may stay in the path, or `undefined` to remove the parameter. */
type Filter = (param: Param<unknown>, text: QueryText) => QueryText;

const publish: Filter = (param, text) => (param.publish ? param.publish(text) : text);
const report: Filter = (param, text) => (param.isPersonal ? undefined : publish(param, text));

/**
 * Applies the filter to the parameters of a path and of all paths nested in it. The default filter removes values that
 * only the app may set or see.
 */
function toPublicPath(path: Path, filter = publish, depth = 1): Path {
  if (!path.params) {
    return path;
  }
  if (depth > MAX_CHAIN_LENGTH) {
    return new PathImpl(path.pathname);
  }
  let publicPath = path;
  for (const [, param] of readableRoutes.get(path.pathname[0] ?? "")?.params ?? []) {
    const text = param.key && path.params[param.key]?.[0];
    const publicText =
      param.isPath && text
        ? toPublicPath(new LazyPathImpl(text), filter, depth + 1).toString()
        : filter(param, text);
    if (param.key && publicText !== text) {
      publicPath = new PathImpl(publicPath.pathname, { ...publicPath.params, [param.key]: publicText });
    }
  }
  const below = popPathFromChain(path);
  const publicBelow = below && toPublicPath(below, filter, depth + 1);
  return publicBelow && publicBelow !== below ? pushPathToChain(publicPath, publicBelow) : publicPath;
}

function toAnalyticsValue(value: unknown, param: Param<unknown> = {}): unknown {
  if (param.isPersonal) {
    return undefined;
  }
  if (value instanceof PathImpl || value instanceof LazyPathImpl) {
    return toPublicPath(value, report).toString();
  }
  return typeof value === "string" ? publish(param, value) : value;
}
