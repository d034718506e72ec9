export { Heading } from "./Heading";
export { type Landing, LandingContext, useArrival, useLanding } from "./landing";
