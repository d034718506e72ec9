import { pickAcceptedParams } from "./pickAcceptedParams";
import { definitions, type Route, RouteKind, type ScreenName } from "./Route";
import { nameToKindMap } from "./screenNames";
import { getWideCardOfRoute } from "./wideCards";

type Layout = "phone" | "wide";

/** Returns the screen that the back button opens if there is no previous screen. See `RouteDefinition.below`. */
export function getDefaultPreviousScreen(
  kind: RouteKind | undefined,
  layout: Layout,
  params?: object,
): ScreenName {
  const entry = kind && definitions.get(kind)?.below;
  const below = typeof entry === "object" ? entry[layout] : entry;
  return typeof below === "function"
    ? below({ ...params })
    : (below ?? getWideCardOfRoute(kind)?.page ?? "ListWallets");
}

/** Like `getDefaultPreviousScreen`, but also passes on the parameters that the previous screen accepts. */
export function getDefaultPreviousRoute({ kind, params, state }: Route, layout: Layout): Route {
  const values = { ...params, ...state };
  const below = getDefaultPreviousScreen(kind, layout, values);
  return { kind: nameToKindMap[below], params: pickAcceptedParams(below, values) } as Route;
}

/**
 * Returns the screen that has to open behind this one if a link starts the app with it. Returns `undefined` for screens
 * that fill the window.
 */
export function getRouteBehind(route: Route, layout: Layout): Route | undefined {
  const { chain, wide, needsScreenBehind } = definitions.get(route.kind) ?? {};
  if (chain === "always" || wide === "modal") {
    return { kind: RouteKind.LIST_WALLETS_ROUTE };
  }
  return needsScreenBehind && getDefaultPreviousRoute(route, layout);
}
