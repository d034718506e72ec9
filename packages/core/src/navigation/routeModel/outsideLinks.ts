import { LazyPathImpl, type Path, PathImpl, popPathFromChain, pushPathToChain } from "common";
import { MAX_CHAIN_LENGTH, pathToState, readableRoutes } from "./pathToState";
import { type CommonNavigationState, definitions, RouteKind, type RouteMeta } from "./Route";
import { type Param, readPositiveDecimal } from "./routeParams";
import { stateToPath } from "./stateToPath";

/** Reads a link that came from outside the app: whoever wrote it may be an attacker. */
export function readOutsideLink(
  link: string,
  { debugEnabled }: { debugEnabled: boolean },
): CommonNavigationState {
  return pathToState(toPublicPath(new LazyPathImpl(link))).map((entry) => guardEntry(entry, debugEnabled));
}

/** The path of the visible screen as others may see it. */
export function stateToPublicPath(state: CommonNavigationState): string {
  return toPublicPath(stateToPath(state)).toString();
}

/** The same for the browser's address bar: one "/" starts at the site's root, two would name another site. */
export function stateToAddress(state: CommonNavigationState): string {
  return `/${stateToPublicPath(state).replace(/^[/\\]+/, "")}`;
}

function guardEntry({ route, path }: RouteMeta, debugEnabled: boolean): RouteMeta {
  if (route.kind === RouteKind.PROMPT_OTP_TO_DELETE_ACCOUNT_ROUTE) {
    return { route: { kind: RouteKind.PROMPT_ACCOUNT_DELETION_ROUTE } };
  }
  if (route.kind === RouteKind.REDIRECT_TO_SEND_ROUTE) {
    const amount = readPositiveDecimal(route.params.amount);
    return { route: { kind: route.kind, params: { ...route.params, amount } }, path };
  }
  return definitions.get(route.kind)?.developerOnly && !debugEnabled
    ? { route: { kind: RouteKind.FALL_BACK_ROUTE }, path }
    : { route, path };
}

/** Leaves out what only the app may supply or see, also in the paths that the path holds. */
function toPublicPath(path: Path, depth = 1): Path {
  if (!path.params) {
    return path;
  }
  if (depth > MAX_CHAIN_LENGTH) {
    return new PathImpl(path.pathname);
  }
  let publicPath = path;
  for (const [, param] of readableRoutes.get(path.pathname[0] ?? "")?.params ?? []) {
    const text = param.key && path.params[param.key]?.[0];
    const publicText = text && toPublicText(param, text, depth);
    if (param.key && publicText !== text) {
      publicPath = new PathImpl(publicPath.pathname, { ...publicPath.params, [param.key]: publicText });
    }
  }
  const below = popPathFromChain(path);
  const publicBelow = below && toPublicPath(below, depth + 1);
  return publicBelow && publicBelow !== below ? pushPathToChain(publicPath, publicBelow) : publicPath;
}

function toPublicText({ isPublic, isPath }: Param<unknown>, text: string, depth: number) {
  if (isPath) {
    return toPublicPath(new LazyPathImpl(text), depth + 1).toString();
  }
  return !isPublic || isPublic(text) ? text : undefined;
}
