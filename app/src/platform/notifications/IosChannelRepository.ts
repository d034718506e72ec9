/** iPhones know no channels. A name only chooses the sound. */
export class IosChannelRepositoryImpl {
  getChannel(name: string | undefined): { sound: string } | undefined {
    return name === "wallet_deposit" ? { sound: "coin.wav" } : undefined;
  }
}
