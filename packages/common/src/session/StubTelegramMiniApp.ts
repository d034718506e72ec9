/** The phone app does not run inside Telegram. */
export class StubTelegramMiniAppImpl {
  readonly appShouldBeClosed: boolean = false;
  readonly initData: string = "";

  closeThisInstance(): void {}
}
