/*
 * Offers a button for each kind of flash message and passes the message to the app's real message
 * service when it is pressed. The messages range from a bare title to one with text, variant and
 * link.
 */
import { useRoot } from "core";
import { View } from "react-native";
import { Button } from "ui";
import { Sample } from "../Sample";

/**
 * Each title is the button's label and its React key as well, so titles must be unique. The `as
 * const` keeps the variants as literal types instead of string.
 */
const MESSAGES = [
  { title: "Copied" },
  { title: "Limit saved", variant: "success" },
  {
    title: "New version",
    text: "Press to see what changed since the last one.",
    variant: "info",
    link: "https://example.com",
  },
  {
    title: "error.cantFindNetwork",
    text: "The address belongs to a network that this wallet doesn't support. Choose another currency.",
    variant: "danger",
  },
] as const;

export function Toasts() {
  // The last button sets its own timeout of 60,000 milliseconds, which leaves a minute to look at
  // the message.
  const { flashMessage } = useRoot();
  return (
    <Sample title="FlashMessageInstance">
      <View style={{ height: 350 }} />
      {MESSAGES.map((message) => (
        <Button key={message.title} title={message.title} onPress={() => flashMessage.showMessage(message)} />
      ))}
      <Button
        title="For a minute"
        onPress={() => flashMessage.showMessage({ title: "For a minute", timeout: 60_000 })}
      />
    </Sample>
  );
}
