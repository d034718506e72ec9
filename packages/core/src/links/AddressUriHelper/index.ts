export { AddressUriHelperImpl, type SendFormParams } from "./AddressUriHelperImpl";
