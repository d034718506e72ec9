export { PageButton } from "./PageButton";
export { PageCard } from "./PageCard";
export { PageEnd } from "./PageEnd";
export { PageTitle } from "./PageTitle";
