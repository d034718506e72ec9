export { readAnswer, readEvent } from "./readAnswer";
