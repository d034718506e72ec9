export { CenteredCardLayout } from "./CenteredCardLayout";
