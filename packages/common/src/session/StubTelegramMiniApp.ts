/** The phone app never runs inside Telegram. */
export class StubTelegramMiniAppImpl {
  readonly appShouldBeClosed: boolean = false;
  readonly initData: string = "";

  closeThisInstance(): void {}
}
