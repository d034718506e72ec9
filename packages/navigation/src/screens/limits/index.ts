export * from "./ListLimits";
export * from "./PromptLimitRemoval";
export * from "./PromptLimitUpdate";
export * from "./PromptNewLimit";
export * from "./PromptOtpToLimit";
export * from "./ShowLimit";
