import { APP_WINDOW_ACTIVE, type DevicePermission, PermissionStatus } from "common";
import { useRoot } from "core";
import { reaction } from "mobx";
import { useCallback, useEffect, useState } from "react";
import { useNavigationGetIsFocused } from "ui";

/**
 * Returns the permission to use the camera, and a function that asks the user for it. The permission is `undefined`
 * until it is known. Users who have never been asked are asked at once.
 */
export function useCameraPermission(): [DevicePermission | undefined, request: () => void] {
  const { appWindow, camera, permissionQueueProtector } = useRoot();
  const getIsFocused = useNavigationGetIsFocused();
  const [permission, setPermission] = useState<DevicePermission>();

  // If the request fails, the screen stays as it is.
  const request = useCallback(() => {
    permissionQueueProtector
      .requestPermission(() => camera.requestCameraPermissionsAsync())
      .then(setPermission, () => {});
  }, [camera, permissionQueueProtector]);
  useEffect(
    () =>
      reaction(
        getIsFocused,
        (isFocused) => {
          if (isFocused) {
            camera.getCameraPermissionsAsync().then(
              (current) => {
                setPermission(current);
                if (current.status === PermissionStatus.UNDETERMINED && current.canAskAgain) {
                  request();
                }
              },
              () => {},
            );
          }
        },
        { fireImmediately: true },
      ),
    [camera, getIsFocused, request],
  );
  // Check again when the user returns to the app, because they may have changed the permission in the system settings.
  useEffect(
    () =>
      appWindow.updates.listen(APP_WINDOW_ACTIVE, () => {
        camera.getCameraPermissionsAsync().then(setPermission, () => {});
      }),
    [appWindow, camera],
  );
  return [permission, request];
}
