import type { ComponentType } from "react";

/** The phone's screen for a step, which takes the parameters of its route. A wide card shows the step as it is. */
export function withRouteParams<Params extends object>(Step: ComponentType<Params>) {
  return function StepScreen({ route }: { route: { params?: Params } }) {
    return <Step {...(route.params as Params)} />;
  };
}
