import { LazyPathImpl, type Path, PathImpl, popPathFromChain, pushPathToChain } from "common";
import { MAX_CHAIN_LENGTH, pathToState, readableRoutes, readRoute } from "./pathToState";
import { type CommonNavigationState, definitions, type Route, RouteKind, type RouteMeta } from "./Route";
import type { Param, QueryText } from "./routeParams";
import { nameToKindMap } from "./screenNames";
import { stateToPath } from "./stateToPath";

/**
 * Reads a link that came from outside the app: whoever wrote it may be an attacker. The navigation writes the paths of
 * its entries into the browser's address bar.
 */
export function readIncomingLink(
  link: string,
  { debugEnabled }: { debugEnabled: boolean },
): CommonNavigationState {
  return pathToState(toPublicPath(new LazyPathImpl(link)))
    .map((entry) => guardEntry(entry, debugEnabled))
    .filter(isHighest)
    .map(({ route, path }) => ({ route, path: path && new LazyPathImpl(toAddress(path.toString())) }));
}

/** A link may name a screen again and again, which the user would have to close as often. */
function isHighest({ route }: RouteMeta, position: number, state: CommonNavigationState): boolean {
  return state.findLastIndex((other) => other.route.kind === route.kind) === position;
}

/** The path of the visible screen as others may see it. */
export function stateToPublicPath(state: CommonNavigationState): string {
  return toPublicPath(stateToPath(state)).toString();
}

/** The same for usage events. */
export function stateToAnalyticsPath(state: CommonNavigationState): string {
  return toPublicPath(stateToPath(state), report).toString();
}

/** The parameters of a screen for usage events. */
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

/** The path of the visible screen for the browser's address bar. */
export function stateToBrowserPath(state: CommonNavigationState): string {
  return toAddress(stateToPublicPath(state));
}

/**
 * A path that browsers read as we do. To them two "/" at its start name another site, "\" is as good as "/", tabs and
 * line breaks are nothing, and "#" ends it.
 */
function toAddress(path: string): string {
  const text = path.replace(/[\s\\#]/g, encodeURIComponent).replace(/^\//, "");
  // What follows an empty first segment says nothing.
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

/** What stays of a parameter's text. */
type Filter = (param: Param<unknown>, text: QueryText) => QueryText;

const publish: Filter = (param, text) => (param.publish ? param.publish(text) : text);
const report: Filter = (param, text) => (param.isPersonal ? undefined : publish(param, text));

/** Leaves out what only the app may supply or see, also in the paths that the path holds. */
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
