/** Runs when the first picture is read, not while the app starts: only named imports wait for that. */
export { default as readQrCode } from "jsqr";
