export { type Jwt, JwtHelperImpl } from "./JwtHelperImpl";
