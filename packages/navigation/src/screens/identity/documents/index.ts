export { DocumentFiles } from "./DocumentFiles";
export { DocumentListSkeleton } from "./DocumentListSkeleton";
export { getDocumentRows } from "./getDocumentRows";
export { SendForReviewStep } from "./SendForReviewStep";
