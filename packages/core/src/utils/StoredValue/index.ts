export { StoredValue } from "./StoredValue";
