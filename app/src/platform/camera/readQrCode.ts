/**
 * Re-export the library's function by name. This way, the library is only evaluated when the first image is read, and
 * not while the app starts.
 */
export { default as readQrCode } from "jsqr";
