export { AddressUriHelperImpl } from "./AddressUriHelperImpl";
