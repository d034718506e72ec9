export * from "./CenteredCardLayout";
