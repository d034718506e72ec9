export { type NewLimit, useCreateLimitWithOtp } from "./useCreateLimit";
export { type LimitRemoval, useDeleteLimit, useDeleteLimitWithOtp } from "./useDeleteLimit";
export { useLimitForm } from "./useLimitForm";
