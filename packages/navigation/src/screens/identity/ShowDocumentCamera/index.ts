export { ShowDocumentCameraBinding } from "./ShowDocumentCameraBinding";
