export { Heading } from "./Heading";
export { type Landing, LandingContext, useFocusOnArrival, useInitialFocus } from "./landing";
