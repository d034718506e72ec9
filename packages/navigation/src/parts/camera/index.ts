export { NeedAccess } from "./NeedAccess";
export { CameraTitle } from "./texts";
export { useCameraPermission } from "./useCameraPermission";
