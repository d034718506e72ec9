import { useEffect } from "react";
import { MessageView, type MessageViewProps } from "./MessageView";

/** A message whose time runs out. */
export function BurningMessage(props: MessageViewProps) {
  const {
    message: { id, timeout },
    onDismiss,
  } = props;
  useEffect(() => {
    const timer = setTimeout(() => onDismiss(id), timeout);
    return () => clearTimeout(timer);
  }, [id, timeout, onDismiss]);
  return <MessageView {...props} />;
}
