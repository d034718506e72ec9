export { PageCard } from "./PageCard";
export { PageEnd } from "./PageEnd";
