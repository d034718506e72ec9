/*
 * Gives a web page the camera functions of the app: permission checks, a QR scanner and a camera
 * for documents. Both components show their picture through `CameraView`, which opens the camera
 * when it mounts and stops it when it unmounts. They share a ref to its video element.
 * `drawPicture` copies the current image from that element onto a canvas, from which the scanner
 * reads a code and the document camera makes a JPEG.
 */
import { type DevicePermission, PermissionStatus, reportUnexpectedError } from "common";
import type { Camera, DocCameraHandle } from "core";
import { type RefObject, useEffect, useImperativeHandle, useRef } from "react";
import { readQrCode } from "./readQrCode";

/**
 * Milliseconds between two attempts to read a code, so about four attempts per second.
 */
const SCAN_PAUSE = 250;

/** Uses the computer's camera. The browser itself asks the user for permission. */
export class CommonCameraImpl implements Camera {
  async getCameraPermissionsAsync(): Promise<DevicePermission> {
    // Not all browsers support this query.
    const permission = await navigator.permissions
      .query({ name: "camera" as PermissionName })
      .catch(() => undefined);
    // If the query fails, `permission` is `undefined` and the default case applies, as it does for
    // the state "prompt".
    switch (permission?.state) {
      case "granted":
        return { status: PermissionStatus.GRANTED, canAskAgain: true };
      case "denied":
        return { status: PermissionStatus.DENIED, canAskAgain: false };
      default:
        return { status: PermissionStatus.UNDETERMINED, canAskAgain: true };
    }
  }

  async requestCameraPermissionsAsync(): Promise<DevicePermission> {
    try {
      // Opening the camera is what makes the browser ask. Only the answer matters here, so the
      // stream is stopped at once. Otherwise, the camera would stay on.
      stop(await openCamera());
      return { status: PermissionStatus.GRANTED, canAskAgain: true };
    } catch {
      return { status: PermissionStatus.DENIED, canAskAgain: false };
    }
  }

  readonly QrCameraComponent: Camera["QrCameraComponent"] = ({ onBarCodeScanned }) => {
    const video = useRef<HTMLVideoElement>(null);
    const latest = useRef(onBarCodeScanned);
    // The effect below runs only once. Without this ref, its timer would keep calling the callback
    // of the first render.
    latest.current = onBarCodeScanned;
    useEffect(() => {
      const canvas = document.createElement("canvas");
      const timer = setInterval(() => {
        // A code that stays in view is reported again at each tick, so the receiver must cope with
        // repeated texts.
        const text = video.current && readCode(video.current, canvas);
        if (text) {
          latest.current(text);
        }
      }, SCAN_PAUSE);
      return () => clearInterval(timer);
    }, []);
    return <CameraView video={video} />;
  };

  readonly DocCameraComponent: Camera["DocCameraComponent"] = ({ ref, onReady }) => {
    const video = useRef<HTMLVideoElement>(null);
    // The handle is created once, but reads `video.current` only when a picture is taken, so it
    // doesn't become outdated.
    useImperativeHandle(
      ref,
      (): DocCameraHandle => ({
        async takePictureAsync() {
          const canvas = document.createElement("canvas");
          if (!video.current || !drawPicture(video.current, canvas)) {
            throw new Error("The camera has not delivered an image yet");
          }
          const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, "image/jpeg"));
          // The URL keeps the picture in memory until it is revoked, which `files.delete` does in
          // browsers. `toBlob` gives null if it can't encode the image.
          return file ? { uri: URL.createObjectURL(file) } : undefined;
        },
      }),
      [],
    );
    return <CameraView video={video} onReady={onReady} />;
  };
}

interface CameraViewProps {
  video: RefObject<HTMLVideoElement | null>;
  onReady?: () => void;
}

function CameraView({ video, onReady }: CameraViewProps) {
  useEffect(() => {
    const opening = openCamera();
    opening
      .then((stream) => {
        // The component may have unmounted while the user was still answering the browser's
        // question. Then there is no element.
        if (video.current) {
          video.current.srcObject = stream;
        }
      })
      .catch(reportUnexpectedError);
    // Waits for the promise instead of reading the element, so that a stream that opens after
    // unmounting is stopped too. The empty handler is enough because the failure is already
    // reported above.
    return () => void opening.then(stop, () => {});
  }, [video]);
  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      onLoadedData={onReady}
      style={{ position: "absolute", width: "100%", height: "100%", objectFit: "cover" }}
    />
  );
}

function openCamera(): Promise<MediaStream> {
  // This is a preference. A computer without a rear camera still provides another one.
  return navigator.mediaDevices.getUserMedia({ video: { facingMode: "environment" } });
}

function stop(stream: MediaStream): void {
  for (const track of stream.getTracks()) {
    track.stop();
  }
}

function readCode(video: HTMLVideoElement, canvas: HTMLCanvasElement): string | undefined {
  const context = drawPicture(video, canvas);
  const { width, height } = canvas;
  return context && readQrCode(context.getImageData(0, 0, width, height).data, width, height)?.data;
}

/** Draws the current image of the camera onto the canvas. Returns `undefined` until the camera delivers an image. */
function drawPicture(
  video: HTMLVideoElement,
  canvas: HTMLCanvasElement,
): CanvasRenderingContext2D | undefined {
  const { videoWidth: width, videoHeight: height } = video;
  const context = canvas.getContext("2d", { willReadFrequently: true });
  // A video has the size 0 × 0 until its metadata has loaded.
  if (width === 0 || height === 0 || !context) {
    return undefined;
  }
  // Setting the size also clears the canvas. It must happen before drawing, and makes one canvas
  // pixel match one camera pixel.
  canvas.width = width;
  canvas.height = height;
  context.drawImage(video, 0, 0);
  return context;
}
