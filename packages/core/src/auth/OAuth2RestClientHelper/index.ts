export { OAuth2RestClientHelperImpl } from "./OAuth2RestClientHelperImpl";
