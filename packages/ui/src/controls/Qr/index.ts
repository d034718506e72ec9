export * from "./Qr";
