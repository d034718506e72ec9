export { SessionHolder } from "./SessionHolder";
