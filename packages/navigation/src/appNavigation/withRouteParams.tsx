import type { ComponentType } from "react";

/**
 * Creates the phone's screen for a step, and passes it the route's parameters as props. Wide cards render the step
 * directly.
 */
export function withRouteParams<Params extends object>(Step: ComponentType<Params>) {
  return function StepScreen({ route }: { route: { params?: Params } }) {
    return <Step {...(route.params as Params)} />;
  };
}
