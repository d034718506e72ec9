export * from "./AddressUriHelperImpl";
