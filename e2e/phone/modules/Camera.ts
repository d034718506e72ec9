import { PAYMENT_CODE } from "../../src/harness/fakeCamera";
import { type Phone, SECRET } from "../Phone";
import type { ViewTree } from "../screen/ViewTree";
import type { Members } from "./createModuleRegistry";
import { type Files, GRANTED } from "./Files";

/** Milliseconds. The camera needs this time to start, and then looks for a QR code at the same interval. */
const PAUSE = 300;
/**
 * The first and last bytes of a JPEG file. They are enough to simulate a photo, because nothing reads the picture
 * itself.
 */
const JPEG = Buffer.from("ffd8ffe000104a46494600ffd9", "hex").toString("base64");

/** Simulates the camera. It always sees the same QR code, unless a flow has covered the camera. */
export class Camera {
  private readonly open = new Set<number>();
  readonly module: Members;

  constructor(
    private readonly phone: Phone,
    private readonly views: ViewTree,
    files: Files,
  ) {
    const takePicture = async () => ({
      uri: files.save("Camera", { name: "photo.jpg", content: JPEG }),
      width: 1,
      height: 1,
    });
    this.module = {
      getCameraPermissionsAsync: async () => GRANTED,
      requestCameraPermissionsAsync: async () => GRANTED,
      ViewPrototypes: { ExpoCamera: { takePicture: () => phone.toEngineValue(takePicture()) } },
    };
  }

  /** Starts the camera once its view exists. */
  check(): void {
    for (const { tag } of this.views.findNodes("ViewManagerAdapter_ExpoCamera")) {
      if (!this.open.has(tag)) {
        this.open.add(tag);
        setTimeout(() => {
          this.views.emit(tag, "topCameraReady", {});
          this.look(tag);
        }, PAUSE);
      }
    }
  }

  private look(tag: number): void {
    const view = this.views.getNode(tag);
    if (view?.props.barcodeScannerEnabled && !this.phone.read(`${SECRET}coveredCamera`)) {
      const [data] = PAYMENT_CODE.split("?");
      this.views.emit(tag, "topBarcodeScanned", { type: "qr", data, raw: PAYMENT_CODE });
    }
    if (view) {
      setTimeout(() => this.look(tag), PAUSE);
    } else {
      this.open.delete(tag);
    }
  }
}
