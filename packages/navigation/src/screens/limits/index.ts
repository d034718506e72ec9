export * from "./ListLimits";
export * from "./otpToLimit";
export * from "./PromptLimitRemoval";
export * from "./PromptLimitUpdate";
export * from "./PromptNewLimit";
export * from "./ShowLimit";
