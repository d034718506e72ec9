export * from "./errors";
export type Disposer = () => void;
export * from "./results";
