export { PageButton } from "./PageButton";
export { PageCard, type PageCardProps } from "./PageCard";
export { PageEnd } from "./PageEnd";
export { PageTitle } from "./PageTitle";
