import { usePlatform } from "../platform/platform";

/* An audio context that plays nothing and notes what it is told. */

type Step = readonly [kind: "set" | "linear" | "exponential" | "target", value: number, at: number];

class FakeParam {
  value = 0;
  steps: Step[] = [];
  private note(...step: Step): void {
    // As the real one does.
    if (step[0] === "exponential" && !(step[1] > 0)) throw new RangeError("an exponential ramp can't reach 0");
    if (!Number.isFinite(step[1] + step[2])) throw new TypeError("not a number");
    this.steps.push(step);
  }
  setValueAtTime = (value: number, at: number): void => this.note("set", value, at);
  linearRampToValueAtTime = (value: number, at: number): void => this.note("linear", value, at);
  exponentialRampToValueAtTime = (value: number, at: number): void => this.note("exponential", value, at);
  setTargetAtTime = (value: number, at: number): void => this.note("target", value, at);
}

/** One class for all kinds: a test looks only at what its kind has. */
export class FakeNode {
  type = "";
  frequency = new FakeParam();
  detune = new FakeParam();
  gain = new FakeParam();
  Q = new FakeParam();
  delayTime = new FakeParam();
  outputs: unknown[] = [];
  startsAt = Number.NaN;
  stopsAt = Number.NaN;
  readonly kind: string;
  constructor(kind: string) {
    this.kind = kind;
  }
  connect<T>(to: T): T {
    this.outputs.push(to);
    return to;
  }
  disconnect(): void {
    this.outputs = [];
  }
  start(at: number): void {
    this.startsAt = at;
  }
  stop(at: number): void {
    this.stopsAt = at;
  }
  /** The loudest that the first gain behind this one gets. */
  get peak(): number {
    for (const next of this.outputs) {
      if (!(next instanceof FakeNode)) continue;
      return next.kind === "gain" ? Math.max(...next.gain.steps.map(([, value]) => value)) : next.peak;
    }
    return Number.NaN;
  }
}

export class FakeContext {
  state = "running";
  currentTime = 10;
  baseLatency = 0;
  outputLatency = 0;
  /** A second of noise would only take time. */
  sampleRate = 10;
  destination = new FakeNode("destination");
  nodes: FakeNode[] = [];
  private make(kind: string): FakeNode {
    const node = new FakeNode(kind);
    this.nodes.push(node);
    return node;
  }
  createGain = (): FakeNode => this.make("gain");
  createOscillator = (): FakeNode => this.make("oscillator");
  createBufferSource = (): FakeNode => this.make("noise");
  createBiquadFilter = (): FakeNode => this.make("filter");
  createConvolver = (): FakeNode => this.make("convolver");
  createDelay = (): FakeNode => this.make("delay");
  createBuffer = (_channels: number, length: number) => ({ getChannelData: () => new Float32Array(length) });
  resume = async (): Promise<void> => {
    this.state = "running";
  };
  suspend = async (): Promise<void> => {
    this.state = "suspended";
  };
  /** Everything that sounds by itself and was made since the last call, in the order in which it was made. */
  taken = 0;
  heard(): FakeNode[] {
    const fresh = this.nodes.slice(this.taken);
    this.taken = this.nodes.length;
    return fresh.filter(({ kind }) => kind === "oscillator" || kind === "noise");
  }
}

/** Puts a fake context in the place of the device's; it is made when the game first asks for one. */
export function useFakeAudio(): { context: FakeContext; made: number } {
  const fake = { context: new FakeContext(), made: 0 };
  usePlatform({
    audio: {
      newContext: () => {
        fake.made++;
        return fake.context as unknown as AudioContext;
      },
      newLoop: () => null,
    },
  });
  return fake;
}
