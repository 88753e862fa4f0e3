import { _seededRandom } from "../src/core/random";

/** When every story begins. */
export const START = 1_767_225_600_000;

interface Happening {
  at: number;
  order: number;
  run: () => void;
}

/** Chance that comes the same way each time. */
class Dice {
  readonly draw: () => number;

  constructor(seed: number) {
    this.draw = _seededRandom(seed);
  }

  /** A number from a to b; small ones are as likely as large ones. */
  span(a: number, b: number): number {
    return Math.round(a * (b / a) ** this.draw());
  }

  chance(share: number): boolean {
    return this.draw() < share;
  }

  pick<T>(options: readonly T[]): T {
    return options[Math.floor(this.draw() * options.length)] as T;
  }

  /** Picks a row by the weight in its first column. */
  weigh<T extends readonly [weight: number, ...rest: unknown[]]>(rows: readonly T[]): T {
    let place = this.draw() * rows.reduce((sum, [weight]) => sum + weight, 0);
    for (const row of rows) {
      place -= row[0];
      if (place < 0) return row;
    }
    return rows[rows.length - 1] as T;
  }
}

/** Time and chance of one simulated story. Nothing happens but what was put on the calendar. */
export class World extends Dice {
  /** True time, which is the server's, in milliseconds since 1970. */
  now = START;
  readonly log: string[] = [];
  /** For the game and the network: however often they draw, the player does the same. */
  readonly noise: Dice;
  /** For what devices are like. */
  readonly traits: Dice;
  /** For kinds of trouble that are newer than the others, which stay as they are. */
  readonly extras: Dice;
  private calendar: Happening[] = [];
  private order = 0;

  constructor(seed: number) {
    super(seed);
    this.noise = new Dice(-seed);
    this.traits = new Dice(~seed);
    this.extras = new Dice(seed ^ 0x55555555);
  }

  after(ms: number, run: () => void): void {
    this.calendar.push({ at: this.now + Math.max(0, ms), order: this.order++, run });
  }

  /** Goes through a time that has passed already once more, in steps. */
  relive(from: number, step: number, run: () => void): void {
    const { now } = this;
    for (let at = from + step; at < now; at += step) {
      this.now = at;
      run();
    }
    this.now = now;
    run();
  }

  say(line: string): void {
    this.log.push(`${((this.now - START) / 1000).toFixed(3)}s ${line}`);
  }

  /** Lets time pass; whatever is due happens in order, and promises settle in between. */
  async pass(ms: number): Promise<void> {
    const end = this.now + ms;
    await settled();
    for (;;) {
      let next = -1;
      this.calendar.forEach((one, i) => {
        const best = this.calendar[next];
        if (one.at <= end && (!best || one.at < best.at || (one.at === best.at && one.order < best.order))) next = i;
      });
      const [happening] = next < 0 ? [] : this.calendar.splice(next, 1);
      if (!happening) break;
      this.now = Math.max(this.now, happening.at);
      happening.run();
      await settled();
    }
    this.now = end;
  }
}

const settled = (): Promise<void> => new Promise((resolve) => void setImmediate(resolve));
