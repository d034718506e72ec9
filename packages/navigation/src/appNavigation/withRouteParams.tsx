import type { ComponentType } from "react";

/**
 * Turns a step into a screen for the phone. The screen passes the route's parameters to the step as props. In the wide
 * layout, cards render the step directly.
 */
export function withRouteParams<Params extends object>(Step: ComponentType<Params>) {
  return function StepScreen({ route }: { route: { params?: Params } }) {
    return <Step {...(route.params as Params)} />;
  };
}
