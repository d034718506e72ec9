export { PersonalForm } from "./PersonalForm";
