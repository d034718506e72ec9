import type { SeededRandom } from "../state";

const HEX = "0123456789abcdef";
const BASE58 = "123456789ABCDEFGHJKLMNPQRSTUVWXYZabcdefghijkmnopqrstuvwxyz";
const BECH32 = "qpzry9x8gf2tvdw0s3jn54khce6mua7l";

interface Shape {
  prefix: string;
  length: number;
  alphabet: string;
}

const ETHEREUM: Shape = { prefix: "0x", length: 40, alphabet: HEX };
const SHAPES: Record<string, Shape> = {
  "bitcoin:main": { prefix: "bc1q", length: 38, alphabet: BECH32 },
  "ethereum:main": ETHEREUM,
  "bsc:main": ETHEREUM,
  "polygon:main": ETHEREUM,
  "tron:main": { prefix: "T", length: 33, alphabet: BASE58 },
  "ton:main": { prefix: "EQ", length: 46, alphabet: `${BASE58}_-` },
  "monero:main": { prefix: "4", length: 94, alphabet: BASE58 },
  "dogecoin:main": { prefix: "D", length: 33, alphabet: BASE58 },
  "litecoin:main": { prefix: "ltc1q", length: 38, alphabet: BECH32 },
};
const BITCOIN_LEGACY: Shape = { prefix: "1", length: 33, alphabet: BASE58 };

export function generateAddress(random: SeededRandom, network: string, type?: string): string {
  const shape = type === "Legacy" ? BITCOIN_LEGACY : (SHAPES[network] ?? ETHEREUM);
  return shape.prefix + random.text(shape.length, shape.alphabet);
}

export function generateTransactionHash(random: SeededRandom): string {
  return random.text(64, HEX);
}

/**
 * Whether the text could be an address of this network, or of any network if `network` is left out. This check is
 * rough. For example, it accepts a Bitcoin address for Litecoin, because neither starts with "0x".
 */
export function isValidAddress(address: string, network?: string): boolean {
  const isOfNetwork =
    network === undefined || address.startsWith(ETHEREUM.prefix) === (SHAPES[network] === ETHEREUM);
  return isOfNetwork && /^[\w:-]{20,120}$/.test(address) && !address.startsWith("invalid");
}
