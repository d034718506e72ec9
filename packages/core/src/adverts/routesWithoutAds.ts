/*
 * Collects the kinds of all routes whose definition sets `withoutAds`.
 */
import { definitions, type RouteKind } from "../navigation/routeModel/Route";

export const routesWithoutAds: ReadonlySet<RouteKind> = new Set(
  [...definitions].flatMap(([kind, { withoutAds }]) => (withoutAds ? [kind] : [])),
);
