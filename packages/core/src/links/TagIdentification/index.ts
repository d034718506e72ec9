export { TagIdentificationService } from "./TagIdentificationService";
