import { createMp3Encoder } from "wasm-media-encoders";
import { FRAME, render } from "./render";
import { RATE, type Stereo } from "./signal";

const KBITS = 96;
const FRAME_BYTES = (144_000 * KBITS) / RATE;

/**
 * A loop as a file without a break at its seam: the encoder starts and ends inside the music around the seam, and a first,
 * silent frame tells players how many samples to leave out.
 */
async function mp3(loop: Stereo): Promise<Uint8Array> {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, outputSampleRate: RATE, channels: 2, bitrate: KBITS });
  const around = (side: Float32Array) =>
    Float32Array.from({ length: loop.size + 2 * FRAME }, (_, i) => side[(i - FRAME + loop.size) % loop.size]);
  // The encoder hands out its own memory, which the next call writes over.
  const start = Buffer.from(encoder.encode([around(loop.left), around(loop.right)]));
  const music = Buffer.concat([start, Buffer.from(encoder.finalize())]);

  const tag = Buffer.alloc(Math.floor(FRAME_BYTES));
  const frames = Math.round(music.length / FRAME_BYTES);
  const skip = 576 + FRAME;
  music.copy(tag, 0, 0, 4);
  tag[2] &= ~2; // no padding byte in this frame
  tag.write("Info", 36);
  tag.writeUInt32BE(3, 40);
  tag.writeUInt32BE(frames, 44);
  tag.writeUInt32BE(music.length + tag.length, 48);
  tag.write("LAME3.100", 52); // players trust the numbers behind it only under this name
  tag.writeUIntBE(skip * 4096 + (frames * FRAME - skip - loop.size), 73, 3);
  return Buffer.concat([tag, music]);
}

export const loopFile = (): Promise<Uint8Array> => mp3(render());
