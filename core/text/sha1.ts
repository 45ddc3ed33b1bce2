const turn = (word: number, by: number) => (word << by) | (word >>> (32 - by));

/** What each round of twenty steps mixes in. */
const ROUNDS: readonly [mix: (b: number, c: number, d: number) => number, constant: number][] = [
  [(b, c, d) => (b & c) | (~b & d), 0x5a827999],
  [(b, c, d) => b ^ c ^ d, 0x6ed9eba1],
  [(b, c, d) => (b & c) | (b & d) | (c & d), 0x8f1bbcdc],
  [(b, c, d) => b ^ c ^ d, 0xca62c1d6],
];

/** The digest of a text, for ids and nothing secret. Browsers keep their own one from pages that came without https. */
export function sha1(text: string) {
  const bytes = new TextEncoder().encode(text);
  // The text, a closing bit, and its length in bits at the very end.
  const padded = new Uint8Array((((bytes.length + 8) >> 6) + 1) << 6);
  padded.set(bytes);
  padded[bytes.length] = 0x80;
  const input = new DataView(padded.buffer);
  input.setUint32(padded.length - 4, bytes.length * 8);

  const digest = new DataView(new ArrayBuffer(20));
  let state = [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476, 0xc3d2e1f0];
  for (let block = 0; block < padded.length; block += 64) {
    const words = Array.from({ length: 16 }, (_, at) => input.getUint32(block + at * 4));
    let [a, b, c, d, e] = state as [number, number, number, number, number];
    for (let step = 0; step < 80; step++) {
      if (step >= 16) words.push(turn(words[step - 3]! ^ words[step - 8]! ^ words[step - 14]! ^ words[step - 16]!, 1));
      const [mix, constant] = ROUNDS[Math.floor(step / 20)]!;
      [a, b, c, d, e] = [(turn(a, 5) + mix(b, c, d) + e + constant + words[step]!) | 0, a, turn(b, 30), c, d];
    }
    state = [a, b, c, d, e].map((word, at) => (word + state[at]!) | 0);
  }
  state.forEach((word, at) => digest.setInt32(at * 4, word));
  return new Uint8Array(digest.buffer);
}
