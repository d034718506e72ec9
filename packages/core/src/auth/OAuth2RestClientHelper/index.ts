export * from "./OAuth2RestClientHelperImpl";
