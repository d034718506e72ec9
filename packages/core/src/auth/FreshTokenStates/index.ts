export { FreshAccessTokenStateImpl } from "./FreshAccessTokenStateImpl";
export { FreshMultiFactorTokenStateImpl } from "./FreshMultiFactorTokenStateImpl";
