/** The actions that a `WalletActionItem` can offer. */
export enum WalletActionKind {
  Buy = 0,
  Receive = 1,
  Send = 2,
  Exchange = 3,
  History = 4,
  Add = 5,
  CreateNew = 6,
}
