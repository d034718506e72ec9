export * from "./FreshAccessTokenStateImpl";
export * from "./FreshMultiFactorTokenStateImpl";
