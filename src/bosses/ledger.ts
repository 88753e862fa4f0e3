import { countIn } from "../core/counts";
import { saveState } from "../core/save";
import { isRefused, more } from "../platform/cloud";
import { platform } from "../platform/platform";
import { type BossFamily, countAt } from "./hunt";

/*
 * How one player's damage becomes part of the total of all players, once and only once. The ledger notes how much of it
 * the total already holds, and both are written together. The server does the sum, so that players who write at the same
 * time don't overwrite each other. It refuses a total that doesn't follow from the ledger, as when the boss has fallen
 * meanwhile: then both are read and written again.
 */

const REFUSED_TRIES = 5;
const LEDGER_OFF = "ledger-off";

/** The signed-in account; without one nothing can be written. */
export function accountId(): string {
  if (!saveState.signedInUid) throw new Error("offline");
  return saveState.signedInUid;
}

/** Brings the ledger up to a damage and what is new in it into the total. False when there was nothing new. */
async function _bossLedgerFlush(fam: BossFamily, week: number, dmg: number): Promise<boolean> {
  const ledgerPath = `${fam.ledger}/${accountId()}/${week}`;
  const totalPath = `${fam.pool}/${week}/total`;
  const reported = Math.min(countIn(dmg), fam.cap);
  try {
    await platform.cloud.transact(`${ledgerPath}/dmg`, (known) => Math.max(countIn(known), reported));
  } catch (error) {
    throw isRefused(error) ? new Error(LEDGER_OFF) : error;
  }
  for (let tries = 1; ; tries++) {
    const [ledger, total] = await Promise.all([platform.cloud.read(ledgerPath), platform.cloud.read(totalPath)]);
    const done = countAt(ledger, "dmg");
    const unflushed = done - countAt(ledger, "flushed");
    if (unflushed <= 0) return false;
    const sum = Math.min(countIn(total) + unflushed, fam.hp);
    try {
      await platform.cloud.update({
        [totalPath]: tries === 1 && sum < fam.hp ? more(unflushed) : sum,
        [`${ledgerPath}/flushed`]: done,
      });
      return true;
    } catch (error) {
      if (!isRefused(error) || tries >= REFUSED_TRIES) throw error;
    }
  }
}

/** For a server that keeps no ledgers. A total that is full already takes nothing, and that is no failure. */
const addToTotal = ({ pool, hp, deltaCap }: BossFamily, week: number, delta: number): Promise<unknown> =>
  platform.cloud.transact(`${pool}/${week}/total`, (current) => {
    const total = countIn(current);
    return total >= hp ? undefined : Math.min(total + Math.min(delta, deltaCap), hp);
  });

async function flushByLedger(fam: BossFamily, week: number, dmg: number): Promise<void> {
  await _bossLedgerFlush(fam, week, dmg);
  fam.mode = "ledger";
}

/** Lands the damage above `flushed` in the way that worked last. */
async function _bossPoolFlush(fam: BossFamily, week: number, dmg: number, flushed: number): Promise<void> {
  const delta = Math.floor(dmg - flushed);
  if (fam.mode === "legacy") {
    try {
      await addToTotal(fam, week, delta);
    } catch (error) {
      if (!isRefused(error)) throw error;
      fam.mode = null;
      await flushByLedger(fam, week, dmg);
    }
    return;
  }
  try {
    await flushByLedger(fam, week, dmg);
  } catch (error) {
    if (!(error instanceof Error && error.message === LEDGER_OFF)) throw error;
    fam.mode = "legacy";
    await addToTotal(fam, week, delta);
  }
}

/** Lands damage piece by piece and tells after each how much has landed. */
export async function _bossPoolFlushChunks(
  fam: BossFamily,
  week: number,
  dmg: number,
  flushed: number,
  onFlushed: (flushed: number) => void,
): Promise<void> {
  let done = flushed;
  for (;;) {
    const chunk = Math.min(Math.floor(dmg - done), fam.deltaCap);
    if (chunk <= 0) return;
    await _bossPoolFlush(fam, week, done + chunk, done);
    done += chunk;
    onFlushed(done);
  }
}
