import { generateKeyPairSync } from "node:crypto";
import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { DirectCredentials, TextKey, TextTable } from "core";
import de from "core/texts/de.json";
import en from "core/texts/en.json";
import es from "core/texts/es.json";
import fr from "core/texts/fr.json";
import it from "core/texts/it.json";
import pt from "core/texts/pt.json";
import ru from "core/texts/ru.json";
import { Secret, TOTP } from "otpauth";
import type { Locator, Page } from "playwright-core";
import type { Sandbox } from "sandbox";
import { signIn } from "sandbox/src/testing";
import { expect, onTestFinished } from "vitest";
import type { Device, Layout, Look } from "./Device";
import { drag, getStableBoundingBox } from "./drag";
import { followLink } from "./followLink";
import { waitUntilInputHandled } from "./waitUntilInputHandled";

const TEXTS: Record<Look["language"], TextTable> = { de, en, es, fr, it, pt, ru };
const DEVICE = "phone-1";
const SWIPE = 150;

/**
 * Text on the screen: either the key of one of the app's texts, which is looked up in the user's language, or any other
 * text.
 */
type Words = TextKey | (string & {});

const NO_WALLET = ":not([data-testid^=coin-wallet])";
const STEP_BUTTON = /^(exchange-submit|send-next|commission-submit|send-submit)-btn$/;
const MENU = "main-burger-btn";

/**
 * The buttons that lead from a main screen to each place. They are in the header, in the phone's tab bar, or in the
 * menu.
 */
const PLACES = {
  wallets: [/^(list_wallets_btn|logo)$/],
  receive: ["receive_btn"],
  exchange: ["exchange_btn"],
  send: ["send_btn"],
  history: ["history_btn"],
  notifications: [/^main_notif_btn/],
  profile: [MENU, "menu-profile"],
  security: [MENU, "menu-secure"],
  limits: [MENU, "menu-limits"],
  "notification settings": [MENU, "menu-notifications"],
  affiliate: [MENU, "menu-affiliate"],
  rating: [MENU, "menu-rateUs"],
  theme: [MENU, "menu-theme"],
  language: [MENU, "menu-language"],
  "sign-out": [MENU, "menu-logout"],
  "developer panel": ["debug_btn"],
};

/** Simulates a user of the app. Methods such as `press` and `sees` wait until the control or text appears. */
export class User {
  private readonly page: Page;
  private readonly texts: TextTable;
  private authenticator?: TOTP;

  constructor(
    readonly device: Device,
    /** The name of the user's account, which they also enter to sign in. */
    private readonly account: string,
    private readonly look: Look,
    private readonly server: Sandbox,
  ) {
    this.page = device.page;
    this.texts = TEXTS[look.language];
  }

  async openApp(path = "/"): Promise<void> {
    await waitUntilInputHandled(this.page);
    await this.page.goto(path);
  }

  /** Goes from a main screen to another place, in either layout. */
  async open(place: keyof typeof PLACES): Promise<void> {
    for (const button of PLACES[place]) {
      await this.device.press(this.reachable(this.page.getByTestId(button)));
    }
  }

  async followLink(link: string): Promise<void> {
    await followLink(this.page, link);
  }

  /** Opens the app on a device where the user signed in earlier. */
  async returnAfter(absence: "minutes" | "hours" | "months", path?: string): Promise<void> {
    const { control } = this.server;
    if (absence === "months") {
      control.config({ numbers: { refreshTokenLife: 0 } });
    }
    const tokens = control.tokens({ account: this.account, device_id: DEVICE });
    const expiredClaims = { sub: control.account({ account: this.account }).id, exp: 1 };
    const credentials: DirectCredentials = {
      isPreAuth: false,
      isDirect: true,
      accessToken:
        absence === "minutes" ? tokens.access_token : `e30.${btoa(JSON.stringify(expiredClaims))}.`,
      refreshToken: tokens.refresh_token,
    };
    await this.device.storeSecrets({ device: JSON.stringify(DEVICE), auth2: JSON.stringify(credentials) });
    await this.openApp(path);
  }

  async signInWithGoogle(): Promise<void> {
    await this.press("welcomeScreen.login");
    await this.chooseProvider("welcomeScreen.logInVia.google");
  }

  async signUpWithApple(): Promise<void> {
    await this.press("welcome.createWalletButton");
    await this.chooseProvider("welcomeScreen.signInVia.apple");
  }

  /**
   * Signs up with Apple like a user who leaves the sign-in page twice, for example to look up a code in another app. A
   * phone closes the page only the first time, so the sign-up continues on the second page.
   */
  async signUpWithAppleAfterAppSwitches(): Promise<void> {
    const next = await this.restartAppleSignIn();
    await this.returnToApp();
    await this.canPress("welcome.createWalletButton");
    await this.enterAccount(next);
  }

  /** Returns to the app without closing Apple's page, opens Apple's page again, and signs up there. */
  async signUpWithAppleOnSecondAttempt(): Promise<void> {
    await this.enterAccount(await this.restartAppleSignIn());
  }

  /** Leaves Apple's page twice, and then signs up with Google instead. */
  async signUpWithGoogleAfterApple(): Promise<void> {
    const apple = await this.restartAppleSignIn();
    // Read the URL before Google's page opens. In a browser, that page replaces Apple's in the same window.
    const address = apple.url();
    await this.returnToApp();
    await this.press("welcome.createWalletButton");
    await this.press("welcomeScreen.signInVia.google");
    await this.enterAccount(await this.findPageAfter(address));
  }

  async enterPin(pin: string): Promise<void> {
    for (const digit of pin) {
      await this.device.press(this.findKey(digit));
    }
  }

  /** Types with two thumbs. Each thumb touches its key before the other one is lifted. */
  async enterPinFast(pin: string): Promise<void> {
    const places = [];
    for (const [id, digit] of [...pin].entries()) {
      const { x, y, width, height } = await getStableBoundingBox(this.findKey(digit));
      places.push({ x: x + width / 2, y: y + height / 2, id });
    }
    const devTools = await this.page.context().newCDPSession(this.page);
    for (const index of places.keys()) {
      const touchPoints = places.slice(Math.max(0, index - 1), index + 1);
      await devTools.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints });
    }
    await devTools.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
    await devTools.detach();
  }

  private findKey(digit: string): Locator {
    return this.reachable(this.page.getByRole("button", { name: digit, exact: true }));
  }

  async createPin(pin: string): Promise<void> {
    await this.sees("createPinScreen.create.title");
    await this.enterPin(pin);
    await this.sees("createPinScreen.confirm.title");
    await this.enterPin(pin);
  }

  /** Sets up the fingerprint, which then replaces the PIN or the one-time codes. */
  async setUpFingerprint(use: "sign_in" | "2fa" = "sign_in"): Promise<void> {
    const keys = generateKeyPairSync("rsa", {
      modulusLength: 2048,
      publicKeyEncoding: { type: "spki", format: "der" },
      privateKeyEncoding: { type: "pkcs8", format: "der" },
    });
    const publicKey = keys.publicKey.toString("base64");
    const privateKey = keys.privateKey.toString("base64");
    this.server.control.biometrics({
      account: this.account,
      device_id: DEVICE,
      public_key: publicKey,
      uses: [use],
    });
    await this.device.storeSecrets({
      device: JSON.stringify(DEVICE),
      biometricKeys: JSON.stringify({ publicKey, privateKey }),
      biometricSettings: JSON.stringify({
        hasSignInBiometrics: use === "sign_in",
        hasTwoFaBiometrics: use === "2fa",
      }),
      biometricAnswer: "finger",
    });
  }

  /** Requires a one-time code for each sign-in, or for each exchange. */
  async protect(action: "login" | "exchange"): Promise<void> {
    const settings = await signIn(this.server, this.account);
    await settings.call("accounts.totp.settings.set", {
      included: [action],
      excluded: [],
      code_2fa: this.getAuthenticatorCode(),
      utc_2fa: new Date().toISOString(),
    });
  }

  /** Signs the user in on another device, and ends all their earlier sessions. */
  async endSessions(): Promise<void> {
    const otherDevice = await signIn(this.server, this.account);
    for (const { id, is_current_session } of await otherDevice.call("sessions.list")) {
      if (!is_current_session) {
        await otherDevice.call("sessions.delete", { session_id: id });
      }
    }
  }

  /** Presses the edit button next to a detail on a confirmation screen. */
  async edit(fact: TextKey): Promise<void> {
    await this.press(`${this.texts["exchangeComfirmScreen.edit"]}: ${this.texts[fact]}`);
  }

  /**
   * Presses the button that continues or confirms a payment or an exchange. Finds the button by its test ID, because
   * the button that opened the current step may have the same text.
   */
  async goOn(): Promise<void> {
    await this.device.press(this.reachable(this.page.getByTestId(STEP_BUTTON)).first());
  }

  /**
   * Accepts the suggested commission. Only the wide layout has a separate step for it. In the phone layout, it is part
   * of the payment form.
   */
  async acceptCommission(layout: Layout): Promise<void> {
    if (layout === "wide") {
      await this.sees("sendCrypto.commission.lgTitle");
      await this.goOn();
    }
  }

  async enterOneTimeCode(code = this.getAuthenticatorCode()): Promise<void> {
    const field = this.reachable(this.page.getByTestId("2fa-input"));
    await field.fill("");
    await field.pressSequentially(code);
  }

  /** Adds the setup key on the screen to the user's authenticator app. */
  async saveSetupKey(): Promise<void> {
    const key = await this.reachable(this.page.getByTestId("2fa-key")).textContent();
    this.authenticator = new TOTP({ secret: Secret.fromBase32(key ?? "") });
  }

  getAuthenticatorCode(minutesAgo = 0): string {
    const timestamp = Date.now() - minutesAgo * 60_000;
    return (
      this.authenticator?.generate({ timestamp }) ?? this.server.control.code({ account: this.account }).code
    );
  }

  /** Links the user's Telegram account. */
  async linkTelegram(button: TextKey = "2FA.enableTelegram.step1.button"): Promise<void> {
    const telegram = await this.openPage(button);
    await telegram.getByPlaceholder("any name").fill(this.account);
    // The user confirms the request in the Telegram app, and comes back.
    await this.device.setVisible(false);
    await this.device.setVisible(true);
    await telegram.getByRole("button", { name: "Accept" }).click();
  }

  async startTelegramBot(): Promise<void> {
    const chat = await this.openPage("2FA.enableTelegram.step2.button");
    await this.device.setVisible(false);
    const start = chat.getByRole("button", { name: "Start" });
    await start.click();
    // Wait until the next page has loaded, because closing a page that is still loading hangs.
    await start.waitFor({ state: "detached" });
    await chat.waitForLoadState();
    await this.closePage(chat);
    await this.device.setVisible(true);
  }

  /** Returns the latest code that the Telegram bot has sent. */
  getTelegramCode(): string {
    return this.server.control.telegram({ account: this.account }).codes.at(-1) ?? "";
  }

  /** Deposits coins into the user's wallet. */
  receive(amount: string, currency: string, type?: "referral_incoming"): void {
    const { control } = this.server;
    const wallet = control.wallets({ account: this.account }).find((one) => one.currency === currency);
    control.deposit({ wallet_id: wallet?.id ?? "", amount, type });
  }

  /** Opens a wallet from the wallet list. Ignores the page next to the list, because it may contain the same name. */
  async openWallet(name: string): Promise<void> {
    const rows = this.page.locator("[data-testid^=coin-wallet]").filter({ hasText: name });
    await this.device.press(this.reachable(rows).first());
  }

  async hideWallet(name: string): Promise<void> {
    await drag(this.reachable(this.find(name)), { fromX: SWIPE, toX: 0 });
    const button = this.page.getByRole("button", { name }).and(this.page.locator(NO_WALLET));
    await this.device.press(this.reachable(button));
  }

  async press(name: Words): Promise<void> {
    await this.device.press(this.findControl(name));
  }

  /**
   * Presses the back arrow of a screen or of a settings card. In a settings card, the arrow's label also contains the
   * title of the current step.
   */
  async goBack(): Promise<void> {
    const name = new RegExp(`^${this.texts["GoBack.text"]}`);
    await this.device.press(this.reachable(this.page.getByRole("button", { name })).first());
  }

  /**
   * Closes the phone's keyboard. While the keyboard is open, it covers the tabs, and the back button would only close
   * the keyboard.
   */
  async closeKeyboard(): Promise<void> {
    await this.page.locator(":focus").blur();
  }

  /** Presses a control that has no name, or shares its name with others. */
  async pressAt(testId: string): Promise<void> {
    await this.device.press(this.reachable(this.page.getByTestId(testId)).first());
  }

  /** Presses a button that asks for a file, and chooses one with `size` bytes. */
  async chooseFile(button: Words, name: string, size = 1000): Promise<void> {
    // Playwright could also send the content without a file, but that takes too long for large files on a busy machine.
    const folder = mkdtempSync(join(tmpdir(), "file-"));
    onTestFinished(() => rmSync(folder, { recursive: true }));
    const path = join(folder, name);
    writeFileSync(path, Buffer.alloc(size));
    const [chooser] = await Promise.all([this.page.waitForEvent("filechooser"), this.press(button)]);
    await chooser.setFiles(path);
  }

  /** Deletes the file that was uploaded first. */
  async removeFile(): Promise<void> {
    await this.press(`${this.texts["deleteIdentityUploadedDocument.action.confirm"]}: {time}`);
    await this.press("deleteIdentityUploadedDocument.action.confirm");
  }

  async canPress(name: Words): Promise<void> {
    await this.device.press(this.findControl(name), { trial: true });
  }

  /** Replaces the text of a field. Set `exact` if the names of other fields contain the name of this field. */
  async write(field: Words, text: string, { exact = false } = {}): Promise<void> {
    await this.reachable(this.page.getByRole("textbox", { name: this.read(field), exact })).fill(text);
  }

  async sees(...texts: Words[]): Promise<void> {
    for (const text of texts) {
      await this.find(text).waitFor();
    }
  }

  async toggle(name: Words): Promise<void> {
    await this.device.press(
      this.reachable(this.page.getByRole("switch", { name: this.read(name), exact: true })),
    );
  }

  async seesSwitch(name: Words, position: "on" | "off"): Promise<void> {
    const control = this.page.getByRole("switch", { name: this.read(name), checked: position === "on" });
    await this.reachable(control).first().waitFor();
  }

  async seesNoMore(text: Words): Promise<void> {
    await this.find(text).waitFor({ state: "detached" });
  }

  async seesOwnTheme(): Promise<void> {
    const background = await this.page.evaluate(() => {
      const layers = document.elementsFromPoint(1, innerHeight / 2);
      const colors = layers.map((layer) => getComputedStyle(layer).backgroundColor);
      return colors
        .find((color) => color.startsWith("rgb("))
        ?.match(/\d+/g)
        ?.map(Number);
    });
    expect(Math.max(...(background ?? [])) > 127 ? "light" : "dark").toBe(this.look.theme);
  }

  private find(text: Words): Locator {
    return this.visible(this.page.getByText(this.read(text), { exact: true })).first();
  }

  private findControl(name: Words): Locator {
    const controls = this.page
      .getByRole("button")
      .or(this.page.getByRole("radio"))
      .or(this.page.getByRole("tab"))
      .or(this.page.getByRole("link"));
    const label = { name: this.read(name), exact: true };
    const labelled = this.page.getByRole("button", label).or(this.page.getByRole("switch", label));
    // Leave out the wallet list, which the wide layout shows next to the current page. Otherwise, the name of a
    // currency could match a row of that list.
    const isNoWallet = this.page.locator(NO_WALLET);
    return this.reachable(
      controls
        .filter({ hasText: this.read(name) })
        .or(labelled)
        .and(isNoWallet),
    ).first();
  }

  /** Leaves out hidden elements, and all elements of covered screens, because those screens stay in the document. */
  private visible(locator: Locator): Locator {
    const uncovered = this.page.locator(":not([inert] *, :not(body)[aria-hidden=true] *)");
    return locator.and(uncovered).filter({ visible: true });
  }

  /**
   * Like `visible`, but finds nothing while the simulated phone is handling an input, because the phone hides its whole
   * page for that time.
   */
  private reachable(locator: Locator): Locator {
    return this.visible(locator).and(this.page.locator(":not(body[aria-hidden=true] *)"));
  }

  /** Returns the text for a key, or any other text as it is. Placeholders such as `{time}` match any value. */
  private read(text: Words): string | RegExp {
    const words = text in this.texts ? this.texts[text as TextKey] : text;
    return words.includes("{") ? new RegExp(words.replace(/\{\w+\}/g, ".+")) : words;
  }

  /** Presses a control that opens an external page, and returns the page. */
  async openPage(name: Words): Promise<Page> {
    const [page] = await Promise.all([this.page.waitForEvent("popup"), this.press(name)]);
    return page;
  }

  /** Closes an external page and returns to the app. */
  async closePage(page: Page): Promise<void> {
    await page.close();
    await this.returnToApp();
  }

  /** Returns to the app without closing the external page. */
  async returnToApp(): Promise<void> {
    // A headless browser treats every window as focused, so it doesn't dispatch this event itself.
    await this.page.evaluate(() => dispatchEvent(new Event("focus")));
  }

  /** Opens Apple's page, returns to the app, and opens Apple's page again. Returns the second page. */
  private async restartAppleSignIn(): Promise<Page> {
    await this.press("welcome.createWalletButton");
    const first = await this.openPage("welcomeScreen.signInVia.apple");
    await first.getByPlaceholder("any name").waitFor();
    const address = first.url();
    await this.returnToApp();
    await this.press("welcome.createWalletButton");
    await this.press("welcomeScreen.signInVia.apple");
    return this.findPageAfter(address);
  }

  /** Returns the external page that opens next, either in place of the page at `address` or in a new window. */
  private async findPageAfter(address: string): Promise<Page> {
    const findLatest = () =>
      this.page
        .context()
        .pages()
        .findLast((page) => page !== this.page);
    await expect.poll(() => [undefined, address, "about:blank"].includes(findLatest()?.url())).toBe(false);
    return findLatest() ?? this.page;
  }

  private async chooseProvider(name: TextKey): Promise<void> {
    await this.enterAccount(await this.openPage(name));
  }

  private async enterAccount(provider: Page): Promise<void> {
    await provider.getByPlaceholder("any name").fill(this.account);
    await provider.getByRole("button", { name: "Continue" }).click();
  }
}
