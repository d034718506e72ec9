import { observer } from "mobx-react-lite";
import type { ComponentProps, ReactNode, Ref } from "react";
import type { BottomSheetHandle } from "ui";
import { BodyTag, CardHeader } from "ui/cards";
import { PromptSheet } from "./PromptSheet";
import { useCurrentStep } from "./StepCard";
import { useAppNavigation } from "./useAppNavigation";

/** The title of a step in its card, which leads back. The phone's screens have a bar with theirs. */
export const StepHeader = observer(function StepHeader(
  props: Omit<ComponentProps<typeof CardHeader>, "onBack">,
) {
  const way = useAppNavigation();
  return useCurrentStep() ? <CardHeader {...props} onBack={way.back} /> : null;
});

/** A question in a sheet over the phone's screen, or in the card of its step. */
export const PromptStep = observer(function PromptStep({
  ref,
  title,
  backTestID,
  onCloseStart,
  children,
}: {
  ref?: Ref<BottomSheetHandle>;
  title: string;
  /** Of the card. */
  backTestID?: string;
  /** Of the sheet. */
  onCloseStart?: () => void;
  children: ReactNode;
}) {
  const way = useAppNavigation();
  return useCurrentStep() ? (
    <>
      <StepHeader title={title} backTestID={backTestID} />
      <BodyTag>{children}</BodyTag>
    </>
  ) : (
    <PromptSheet ref={ref} title={title} onCloseStart={onCloseStart} onClose={way.back}>
      {children}
    </PromptSheet>
  );
});
