export { LargeShowProfileBinding } from "./LargeShowProfileBinding";
export { ShowProfileBinding } from "./ShowProfileBinding";
