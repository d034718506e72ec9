import { useRoot } from "core";
import { useEffect } from "react";
import { MessageView, type MessageViewProps } from "./MessageView";

/** A message counts as read if it was visible for at least this share of its timeout. */
const READING_SHARE = 1 / 5;

/**
 * A message that disappears after its timeout. If the user leaves the app after reading it, they don't see it again.
 */
export function BurningMessage(props: MessageViewProps) {
  const {
    message: { id, timeout },
    onDismiss,
  } = props;
  const { time } = useRoot();
  useEffect(() => {
    const shownAt = time.now();
    const timer = setTimeout(() => onDismiss(id), timeout);
    return () => {
      clearTimeout(timer);
      if (time.now() - shownAt >= timeout * READING_SHARE) {
        onDismiss(id);
      }
    };
  }, [id, timeout, onDismiss, time]);
  return <MessageView {...props} />;
}
