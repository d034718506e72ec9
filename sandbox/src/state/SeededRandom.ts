const LETTERS_AND_DIGITS = "abcdefghijkmnpqrstuvwxyz23456789";

/**
 * Generates repeatable numbers and texts. Its only memory is one number, so that it can be saved with the server's
 * state.
 */
export class SeededRandom {
  constructor(private readonly memory: { random: number }) {}

  /** Returns a number from 0 up to, but not including, 1. */
  next(): number {
    this.memory.random = (this.memory.random + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.memory.random ^ (this.memory.random >>> 15), 1 | this.memory.random);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  integer(below: number): number {
    return Math.floor(this.next() * below);
  }

  text(length: number, alphabet = LETTERS_AND_DIGITS): string {
    let text = "";
    while (text.length < length) {
      text += alphabet.charAt(this.integer(alphabet.length));
    }
    return text;
  }

  id(): string {
    return this.text(16);
  }
}

/** Converts a text to a number, for example as the start value of a `SeededRandom`. */
export function hashText(text: string): number {
  let seed = 0;
  for (const letter of text) {
    seed = (Math.imul(seed, 31) + letter.charCodeAt(0)) | 0;
  }
  return seed;
}
