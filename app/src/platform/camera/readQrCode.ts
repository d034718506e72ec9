/**
 * Export the function by name. This way, the library is evaluated when the first image is read, not while the app
 * starts.
 */
export { default as readQrCode } from "jsqr";
