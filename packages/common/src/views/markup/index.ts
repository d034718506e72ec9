export * from "./markdown";
export * from "./qr";
