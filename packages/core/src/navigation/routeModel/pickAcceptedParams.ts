/*
 * Filters parameters by the definition of the screen's route. Undefined values are dropped too,
 * and a screen without a definition gets an empty object.
 */
import { definitions, type ScreenName, type ScreenParams } from "./Route";
import { nameToKindMap } from "./screenNames";

/** Returns only those parameters that the screen accepts. */
export function pickAcceptedParams<Name extends ScreenName>(
  name: Name,
  params: object = {},
): Partial<NonNullable<ScreenParams[Name]>> {
  const taken = definitions.get(nameToKindMap[name])?.params ?? {};
  const entries = Object.entries(params).filter(([param, value]) => param in taken && value !== undefined);
  return Object.fromEntries(entries) as Partial<NonNullable<ScreenParams[Name]>>;
}
