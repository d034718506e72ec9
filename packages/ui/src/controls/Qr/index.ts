export { Qr } from "./Qr";
