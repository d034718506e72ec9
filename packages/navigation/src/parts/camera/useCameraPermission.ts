import { APP_WINDOW_ACTIVE, type DevicePermission, PermissionStatus } from "common";
import { useRoot } from "core";
import { reaction } from "mobx";
import { useCallback, useEffect, useState } from "react";
import { useNavigationGetIsFocused } from "ui";

/** Nothing until it is known. Whoever was never asked is asked at once. */
export function useCameraPermission(): [DevicePermission | undefined, request: () => void] {
  const { appWindow, camera, permissionQueueProtector } = useRoot();
  const getIsFocused = useNavigationGetIsFocused();
  const [permission, setPermission] = useState<DevicePermission>();

  // A camera that does not answer leaves the screen as it is.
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
  // Back from the system's settings.
  useEffect(
    () =>
      appWindow.updates.listen(APP_WINDOW_ACTIVE, () => {
        camera.getCameraPermissionsAsync().then(setPermission, () => {});
      }),
    [appWindow, camera],
  );
  return [permission, request];
}
