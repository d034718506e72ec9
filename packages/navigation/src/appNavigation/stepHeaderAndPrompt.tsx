import { observer } from "mobx-react-lite";
import type { ComponentProps, ReactNode, Ref } from "react";
import type { BottomSheetHandle } from "ui";
import { BodyTag, CardHeader } from "ui/cards";
import { PromptSheet } from "./PromptSheet";
import { useCurrentStep } from "./StepCard";
import { useAppNavigation } from "./useAppNavigation";

/** The title of a step in a card, with a back button. The phone shows its titles in the navigation bar instead. */
export const StepHeader = observer(function StepHeader(
  props: Omit<ComponentProps<typeof CardHeader>, "onBack">,
) {
  const appNavigation = useAppNavigation();
  return useCurrentStep() ? <CardHeader {...props} onBack={appNavigation.back} /> : null;
});

/** A prompt. It's a sheet on top of the screen on the phone, and part of the step's card in wide windows. */
export const PromptStep = observer(function PromptStep({
  ref,
  title,
  backTestID,
  onCloseStart,
  children,
}: {
  ref?: Ref<BottomSheetHandle>;
  title: string;
  /** The test ID of the back button. Only used in wide windows, where the prompt is part of a card. */
  backTestID?: string;
  /** Called when the sheet starts to close. Only used on the phone. */
  onCloseStart?: () => void;
  children: ReactNode;
}) {
  const appNavigation = useAppNavigation();
  return useCurrentStep() ? (
    <>
      <StepHeader title={title} backTestID={backTestID} />
      <BodyTag>{children}</BodyTag>
    </>
  ) : (
    <PromptSheet ref={ref} title={title} onCloseStart={onCloseStart} onClose={appNavigation.back}>
      {children}
    </PromptSheet>
  );
});
