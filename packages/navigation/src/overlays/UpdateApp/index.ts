export { UpdateAppChecker } from "./UpdateAppChecker";
