export { InputScreen } from "./InputScreen";
