export { Heading } from "./Heading";
