export { LoadFailureFlag } from "./LoadFailureFlag";
