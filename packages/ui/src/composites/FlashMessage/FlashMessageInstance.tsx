import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { FlashMessageListView } from "./FlashMessageListView";

/** Shows the app's short messages on top of the screens. */
export const FlashMessageInstance = observer(function FlashMessageInstance() {
  const { flashMessage } = useRoot();
  return (
    <FlashMessageListView
      getMessages={() => flashMessage.getMessages()}
      onRemoveMessage={flashMessage.removeMessage}
    />
  );
});
