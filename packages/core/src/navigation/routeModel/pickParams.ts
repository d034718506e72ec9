import { definitions, type ScreenName, type ScreenParams } from "./Route";
import { nameToKindMap } from "./screenNames";

/** Of some parameters those that a screen takes. What is missing is there without a value. */
export function pickParams<Name extends ScreenName>(
  name: Name,
  params: object = {},
): Partial<NonNullable<ScreenParams[Name]>> {
  const values: Record<string, unknown> = { ...params };
  const names = Object.keys(definitions.get(nameToKindMap[name])?.params ?? {});
  return Object.fromEntries(names.map((param) => [param, values[param]])) as Partial<
    NonNullable<ScreenParams[Name]>
  >;
}
