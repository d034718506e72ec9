import type { Path } from "common";
import type { RouteDefinition, RouteTable, WideLayoutRole } from "./RouteDefinition";
import type { Param } from "./routeParams";
import { exchangeRoutes } from "./routes/exchangeRoutes";
import { generalRoutes } from "./routes/generalRoutes";
import { historyRoutes } from "./routes/historyRoutes";
import { limitRoutes } from "./routes/limitRoutes";
import { profileRoutes } from "./routes/profileRoutes";
import { receiveRoutes } from "./routes/receiveRoutes";
import { securityRoutes } from "./routes/securityRoutes";
import { sendRoutes } from "./routes/sendRoutes";
import { sessionRoutes } from "./routes/sessionRoutes";

/** All routes of the app. Paths, navigator states, kinds and types are derived from this table. */
const routes = {
  ...generalRoutes,
  ...profileRoutes,
  ...securityRoutes,
  ...sessionRoutes,
  ...limitRoutes,
  ...receiveRoutes,
  ...sendRoutes,
  ...exchangeRoutes,
  ...historyRoutes,
};

type Routes = typeof routes;
type KindOf<Name extends keyof Routes> = Routes[Name] extends { kind: infer Kind extends string }
  ? Kind
  : Name;
type RouteKinds = { readonly [Name in keyof Routes]: KindOf<Name> };
type RoutesByKind = { [Name in keyof Routes as KindOf<Name>]: Routes[Name] };

/** The screens that a link from outside may open directly. */
type OpenScreenName = Exclude<
  Extract<Routes[keyof Routes], { screen: string }>,
  { linkOpens: string }
>["screen"];

const table: RouteTable<ScreenName, OpenScreenName> = routes;

export const RouteKind = Object.fromEntries(
  Object.entries(table).map(([name, { kind }]) => [name, kind ?? name]),
) as RouteKinds;
export type RouteKind = RouteKinds[keyof RouteKinds];

export const definitions: ReadonlyMap<RouteKind, RouteDefinition<ScreenName>> = new Map(
  Object.entries(table).map(([name, route]) => [(route.kind ?? name) as RouteKind, route]),
);

export const routesWithoutAds = findKinds("withoutAds");
export const routesWithBlockchainNetworksWarning = findKinds("withNetworkWarning");

function findKinds(trait: "withoutAds" | "withNetworkWarning"): ReadonlySet<RouteKind> {
  return new Set([...definitions].flatMap(([kind, definition]) => (definition[trait] ? [kind] : [])));
}

type ParamsOf<Definition> = Definition extends { places: { write(params: infer P): unknown } }
  ? P
  : Definition extends { params: infer P }
    ? { [Name in keyof P as P[Name] extends { required: true } ? Name : never]: Value<P[Name]> } & {
        [Name in keyof P as P[Name] extends { required: true } ? never : Name]?: Value<P[Name]>;
      }
    : object;
type Value<P> = P extends Param<infer T> ? T : never;

export type RouteParams<Kind extends RouteKind> = ParamsOf<RoutesByKind[Kind]>;

export type ScreenName = Extract<Routes[keyof Routes], { screen: string }>["screen"];

/** The screens in the phone's tab bar. */
export type PhoneTabName = Extract<Routes[keyof Routes], { screen: string; phoneTab: number }>["screen"];

/** The phone's screens that appear in one part of the wide layout, such as the "securityPin" card. */
export type ScreenNameOf<Role extends WideLayoutRole> = Extract<
  Routes[keyof Routes],
  { screen: string; wide: Role }
>["screen"];

/** The routes that appear in one part of the wide layout, such as the "securityPin" card. */
export type RouteKindOf<Role extends WideLayoutRole> = {
  [Kind in RouteKind]: RoutesByKind[Kind] extends { wide: Role } ? Kind : never;
}[RouteKind];

/** The parameters of every screen, for the types of the navigators. */
export type ScreenParams = {
  [Kind in RouteKind as RoutesByKind[Kind] extends { screen: infer Screen extends string }
    ? Screen
    : never]: object extends RouteParams<Kind> ? RouteParams<Kind> | undefined : RouteParams<Kind>;
};

type RouteOf<Kind extends RouteKind> = RoutesByKind[Kind] extends { isPhoneForm: true }
  ? { kind: Kind; params?: RouteParams<Kind>; state?: RouteParams<Kind> }
  : object extends RouteParams<Kind>
    ? { kind: Kind; params?: RouteParams<Kind>; state?: undefined }
    : { kind: Kind; params: RouteParams<Kind>; state?: undefined };

export type Route = { [Kind in RouteKind]: RouteOf<Kind> }[RouteKind];

/**
 * An entry of the stack. `stateToPath` returns its `path`, if there is one, instead of creating a path from the route.
 */
export interface RouteMeta {
  route: Route;
  path?: Path;
}

/** The stack of screens, independent of the layout. The visible screen is last. */
export type CommonNavigationState = RouteMeta[];
