import { PermissionStatus, reportUnexpectedError } from "common";
import type { Camera, CameraPermission } from "core";
import readQrCode from "jsqr";
import { useEffect, useRef } from "react";

const SCAN_PAUSE = 250;

/** The camera of a computer. The browser itself asks the user. */
export class CommonCameraImpl implements Camera {
  async getCameraPermissionsAsync(): Promise<CameraPermission> {
    // Not every browser can tell.
    const permission = await navigator.permissions
      .query({ name: "camera" as PermissionName })
      .catch(() => undefined);
    switch (permission?.state) {
      case "granted":
        return { status: PermissionStatus.GRANTED, canAskAgain: true };
      case "denied":
        return { status: PermissionStatus.DENIED, canAskAgain: false };
      default:
        return { status: PermissionStatus.UNDETERMINED, canAskAgain: true };
    }
  }

  async requestCameraPermissionsAsync(): Promise<CameraPermission> {
    try {
      stop(await openCamera());
      return { status: PermissionStatus.GRANTED, canAskAgain: true };
    } catch {
      return { status: PermissionStatus.DENIED, canAskAgain: false };
    }
  }

  readonly QrCameraComponent: Camera["QrCameraComponent"] = ({ onBarCodeScanned }) => {
    const video = useRef<HTMLVideoElement>(null);
    const latest = useRef(onBarCodeScanned);
    latest.current = onBarCodeScanned;
    useEffect(() => {
      const canvas = document.createElement("canvas");
      const opening = openCamera();
      opening
        .then((stream) => {
          if (video.current) {
            video.current.srcObject = stream;
          }
        })
        .catch(reportUnexpectedError);
      const timer = setInterval(() => {
        const text = video.current && readPicture(video.current, canvas);
        if (text) {
          latest.current(text);
        }
      }, SCAN_PAUSE);
      return () => {
        clearInterval(timer);
        opening.then(stop, () => {});
      };
    }, []);
    return (
      <video
        ref={video}
        autoPlay
        muted
        playsInline
        style={{ position: "absolute", width: "100%", height: "100%", objectFit: "cover" }}
      />
    );
  };
}

function openCamera(): Promise<MediaStream> {
  return navigator.mediaDevices.getUserMedia({ video: { facingMode: "environment" } });
}

function stop(stream: MediaStream): void {
  for (const track of stream.getTracks()) {
    track.stop();
  }
}

function readPicture(video: HTMLVideoElement, canvas: HTMLCanvasElement): string | undefined {
  const { videoWidth: width, videoHeight: height } = video;
  const context = canvas.getContext("2d", { willReadFrequently: true });
  if (width === 0 || height === 0 || !context) {
    return undefined;
  }
  canvas.width = width;
  canvas.height = height;
  context.drawImage(video, 0, 0);
  return readQrCode(context.getImageData(0, 0, width, height).data, width, height)?.data;
}
