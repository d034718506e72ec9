export { DocumentFiles } from "./DocumentFiles";
export { DocumentListSkeleton } from "./DocumentListSkeleton";
export { getDocumentTypeName } from "./documentTexts";
export { getDocumentRows } from "./getDocumentRows";
export { SendForReviewStep } from "./SendForReviewStep";
