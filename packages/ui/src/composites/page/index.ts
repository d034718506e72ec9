export { PageButton } from "./PageButton";
export { PageCard, type PageCardProps } from "./PageCard";
export { PageFooter } from "./PageFooter";
export { PageTitle } from "./PageTitle";
