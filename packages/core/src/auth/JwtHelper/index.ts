export * from "./JwtHelperImpl";
