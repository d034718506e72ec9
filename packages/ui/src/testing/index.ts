export * from "./renderWithRoot";
export * from "./SimulatedSafeArea";
