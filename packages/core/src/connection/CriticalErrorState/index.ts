export { CriticalErrorStateService } from "./CriticalErrorStateService";
