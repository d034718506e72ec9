/*
 * Derives lookups between screen names and route kinds, in both directions, from the route
 * definitions, leaving out kinds without a screen.
 */
import { turnOut } from "common";
import { definitions, type RouteKind, type ScreenName } from "./Route";

export const nameToKindMap = Object.fromEntries(
  [...definitions].flatMap(([kind, { screen }]) => (screen ? [[screen, kind]] : [])),
) as Readonly<Record<ScreenName, RouteKind> & Partial<Record<string, RouteKind>>>;

export const kindToNameMap: Readonly<Partial<Record<RouteKind, ScreenName>>> = turnOut<ScreenName, RouteKind>(
  nameToKindMap,
);
