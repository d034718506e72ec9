/** There are no channels on iPhones. The name of a channel only decides which sound is played. */
export class IosChannelRepositoryImpl {
  getChannel(name: string | undefined): { sound: string } | undefined {
    return name === "wallet_deposit" ? { sound: "coin.wav" } : undefined;
  }
}
