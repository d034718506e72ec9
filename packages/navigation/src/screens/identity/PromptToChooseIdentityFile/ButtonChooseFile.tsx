/*
 * Sets the variant after spreading the props, so a caller can't override it.
 */
import type { ComponentProps } from "react";
import { Button, ButtonVariant } from "ui";

export function ButtonChooseFile(
  props: Pick<ComponentProps<typeof Button>, "Icon" | "disabled" | "isLoading" | "onPress"> & {
    title: string;
  },
) {
  return <Button {...props} variant={ButtonVariant.ThemeButton} />;
}
