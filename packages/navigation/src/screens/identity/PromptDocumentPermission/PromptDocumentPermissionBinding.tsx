/*
 * Explains a denied permission and leads to the settings, where the user can still grant it. The
 * sheet sends no request, so its buttons never show a pending state.
 */
import { openPlatformSettings } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { PromptSheet, type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { ConfirmationPrompt } from "../../../parts";
import { useGetPermissionTexts } from "./useGetPermissionTexts";

/**
 * Offers to open the phone's settings, because the app can't ask again for a permission that the user has permanently
 * denied.
 */
export const PromptDocumentPermissionBinding = observer(function PromptDocumentPermissionBinding({
  route,
}: ScreenProps<"PromptDocumentPermission">) {
  const strings = useStrings();
  // A route without a kind of permission gets the texts for the gallery.
  const { title, text } = useGetPermissionTexts(route.params?.permissionKind ?? "gallery");
  const appNavigation = useAppNavigation();
  return (
    <PromptSheet title={title} onClose={appNavigation.back}>
      <ConfirmationPrompt
        text={text}
        yes={{ title: strings["deleteIdentityUploadedDocument.permissions.actions.toSettings"] }}
        no={{ title: strings["deleteIdentityUploadedDocument.permissions.actions.cancel"] }}
        isSending={false}
        onConfirm={() => {
          // The sheet closes as soon as the settings open, so the user doesn't find an outdated
          // question on returning to the app.
          openPlatformSettings();
          appNavigation.back();
        }}
        onBack={appNavigation.back}
      />
    </PromptSheet>
  );
});
