export { ThemeSelect } from "./ThemeSelect";
