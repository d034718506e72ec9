import { readFileSync } from "node:fs";
import { join } from "node:path";
import { performance } from "node:perf_hooks";
import { name } from "../../app/appName.json";
import { addTimers, createJavaScriptEngine, FRAME, runScript } from "./engine/javaScriptEngine";
import { createWorkletEngine } from "./engine/worklets";
import { Inputs } from "./Inputs";
import type { Input, Output, Start } from "./messages";
import { Camera } from "./modules/Camera";
import { createModuleRegistry } from "./modules/createModuleRegistry";
import { createExpoModules, EXPO } from "./modules/expoModules";
import { Files } from "./modules/Files";
import { Gestures } from "./modules/Gestures";
import { Keyboard } from "./modules/Keyboard";
import { Notifications } from "./modules/Notifications";
import { createNativeAnimations } from "./modules/nativeAnimations";
import { createNativeModules } from "./modules/nativeModules";
import { addReanimated } from "./modules/reanimated";
import { Phone } from "./Phone";
import { ReactNavigationBridge } from "./ReactNavigationBridge";
import { ViewTree } from "./screen/ViewTree";

/** An arbitrary number that identifies the app's root view. */
const ROOT_TAG = 11;
/** An input counts as handled after this many frames in a row without any activity in the app. */
const CALM = 4;
/**
 * Some animations never end. So an input also counts as handled once both this time (in milliseconds) and this number
 * of frames have passed.
 */
const MAX_MOVEMENT = { time: 800, frames: 10 };

/** The props and events of Expo's native views that the simulated phone supports. */
const VIEW_CONFIG = {
  validAttributes: { barcodeScannerEnabled: true },
  directEventTypes: {
    topCameraReady: { registrationName: "onCameraReady" },
    topBarcodeScanned: { registrationName: "onBarcodeScanned" },
  },
};

/** The release build of the app on a simulated phone. Each process runs one app. */
export class App {
  private readonly phone: Phone;
  private readonly inputs: Inputs;
  private readonly navigators: ReactNavigationBridge;
  private readonly notifications: Notifications;
  private drawnAt = 0;

  constructor(
    start: Start,
    private readonly folder: string,
    private readonly show: (output: Output) => void,
    report: (error: unknown) => void,
  ) {
    const engine = createJavaScriptEngine();
    const phone = new Phone(engine, start, show, addTimers(engine));
    const { ui, module } = createWorkletEngine(engine);
    const views = new ViewTree(engine, start, start.fontScale, {
      draw: (changes) => {
        this.drawnAt = performance.now();
        show({ type: "draw", changes });
        this.navigators.sendState();
        keyboard.check();
        camera.check();
      },
      command: (tag, method, args) => show({ type: "command", tag, name: method, args }),
    });
    views.emitToWorklets = addReanimated(views, engine, ui);
    const gestures = new Gestures(phone, views);
    const keyboard = new Keyboard(phone, views);
    this.phone = phone;
    this.navigators = new ReactNavigationBridge(phone, show);
    this.notifications = new Notifications(phone);
    this.inputs = new Inputs(phone, views, gestures, keyboard, this.notifications);
    const files = new Files(phone);
    const camera = new Camera(phone, views, files);

    const getModule = createModuleRegistry(phone, {
      ...createNativeModules(phone),
      ...this.notifications.modules,
      NativeAnimatedModule: createNativeAnimations(phone, views),
      NativeDOMCxx: views.module,
      KeyboardController: keyboard.module,
      RNGestureHandlerModule: gestures.module,
      WorkletsModule: module,
    });
    const manifest = readFileSync(join(folder, "manifest.json"), "utf8");
    const getExpoModule = createModuleRegistry(phone, {
      ...createExpoModules(phone, manifest),
      ...files.modules,
      ExpoCamera: camera.module,
    });
    Object.assign(engine, {
      RN$Bridgeless: true,
      RN$enableMicrotasksInReact: true,
      RN$useAlwaysAvailableJSErrorHandling: true,
      RN$handleException: (error: Error) => {
        report(error);
        return true;
      },
      nativeLoggingHook: (text: string) => phone.log(text),
      __turboModuleProxy: getModule,
      nativeModuleProxy: new Proxy({}, { get: (_, module) => getModule(module) }),
      expo: {
        ...EXPO,
        modules: new Proxy({}, { get: (_, module) => getExpoModule(module) }),
        getViewConfig: () => VIEW_CONFIG,
      },
    });
  }

  /** Runs the app's code without showing the app. If a push message has started the app, `open` may never be called. */
  run(): void {
    const file = join(this.folder, "app.js");
    runScript(this.phone.engine, readFileSync(file, "utf8"), file);
  }

  /** Shows the app on the screen. */
  open(start: Start): void {
    Object.assign(this.phone.start, start);
    this.notifications.open();
    if (!this.phone.isInForeground) {
      this.phone.setInForeground(true);
    }
    this.phone.call("AppRegistry", "runApplication", name, {
      rootTag: ROOT_TAG,
      initialProps: {},
      fabric: true,
    });
  }

  handle(input: Exclude<Input, Start>): void {
    if (input.type === "navigate") {
      this.navigators.move(input);
    } else {
      this.inputs.handle(input);
    }
    this.waitForCalm(performance.now());
  }

  /**
   * Waits for the app to become idle before reporting an input as handled. Counts frames instead of time, because
   * frames take longer on a busy machine.
   */
  private waitForCalm(since: number, frames = 0, calmFrames = 0): void {
    const start = performance.now();
    if (calmFrames === CALM || (start - since > MAX_MOVEMENT.time && frames >= MAX_MOVEMENT.frames)) {
      this.show({ type: "calm" });
      return;
    }
    const before = process.cpuUsage();
    setTimeout(() => {
      const { user } = process.cpuUsage(before);
      const isCalm = this.drawnAt < start && user < FRAME * 1000;
      this.waitForCalm(since, frames + 1, isCalm ? calmFrames + 1 : 0);
    }, FRAME);
  }
}
