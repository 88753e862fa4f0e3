import { platform } from "../platform/platform";
import { _stampServerMs, deviceNow, serverClock, serverNow } from "./clock";
import { isMap } from "./counts";
import { events } from "./events";
import { _freshDefaults, type Game, game, hasGame, replaceGame } from "./game";
import { generateSaveHash, verifySaveHash } from "./hash";
import { itemHasRarity } from "./holdings";
import { changedKeys, forgetWhatIsOld, type MapWriter, toChange, writeKept } from "./kept";
import { clampGameNumbers, moveCount, sanitizeSaveNumbers } from "./repair";
import { hasTurn } from "./turn";

export const SAVE_KEY = "quillfen_v2";
/** The hash once more, for saves whose text holds none. */
export const HASH_KEY = "quillfen_h";
/** The quests alone, from which they are recovered when the record has lost them. */
export const QUEST_BACKUP_KEY = "quillfen_quest_backup";
/** The account that was signed in last on this device. */
export const LAST_UID_KEY = "quillfen_last_uid";
/** A report on time away that the player hasn't seen yet. */
export const PENDING_REPORT_KEY = "quillfen_pending_offline";
/** The text of a save that couldn't be read, kept so that its progress can still be rescued. */
export const BAD_SAVE_KEY = "quillfen_v2_bad";

export const saveState = {
  /** The local save had no hash or a wrong one: a cloud copy is then taken without comparing. */
  hashWasMissing: false,
  /** Start-up is over, and what is saved now is live play. */
  startupDone: false,
  /** Another account's game keeps the place on this device, since it couldn't be set aside: this one lives without. */
  isGuest: false,
  /** The account that is signed in; the owner of the quest backup. */
  signedInUid: null as string | null,
};

/** Units without a tier of an item that has tiers come from a fault and are worth nothing. */
function dropPhantoms(): void {
  for (const name of changedKeys(game.inv)) {
    if (!(name in game.inv) || !itemHasRarity(name)) continue;
    console.warn(`Removing phantom game.inv entry for rarity item: ${name}`);
    delete toChange(game.inv, name)[name];
  }
}

/** The quests change rarely, and to write takes longer than to look. */
function backUpQuests(): void {
  const _owner = saveState.signedInUid || game.ownerUid || null;
  const text = JSON.stringify({ ...game.quests, _owner });
  if (platform.storage.get(QUEST_BACKUP_KEY) !== text) platform.storage.set(QUEST_BACKUP_KEY, text);
}

/** The maps of which every change is noted. */
const LARGE: readonly string[] = ["inv", "itemRarities", "bestRarities", "resourceLog"] satisfies (keyof Game)[];

const JSON_MAP: MapWriter = {
  keys: Object.keys,
  entry: (key, value) => (value === undefined ? "" : `${JSON.stringify(key)}:${JSON.stringify(value)},`),
  whole: (entries) => `{${entries.join("").slice(0, -1)}}`,
};

/** The record as JSON, with its hash at the end. */
function recordText(hash: string): string {
  let text = "{";
  for (const field in game) {
    const value: unknown = game[field as keyof Game];
    const json = isMap(value) && LARGE.includes(field) ? writeKept(value, JSON_MAP) : JSON.stringify(value);
    if (json !== undefined) text += `"${field}":${json},`;
  }
  return `${text}"_h":"${hash}"}`;
}

/** Writes the whole record. Runs after every change and at every tick of a fight, so it must stay cheap. */
export function saveGame(): void {
  if (!hasGame() || !hasTurn()) return;
  forgetWhatIsOld();
  dropPhantoms();
  game.lastSave = deviceNow();
  _stampServerMs();
  if (saveState.startupDone && platform.visible())
    game.liveSavedAt = serverClock.confirmed ? Math.max(game.liveSavedAt || 0, Math.floor(serverNow())) : 0;
  clampGameNumbers(game);
  if (saveState.isGuest) return;
  try {
    const hash = generateSaveHash(game, 4, writeKept);
    platform.storage.setSoon(SAVE_KEY, recordText(hash));
    platform.storage.setSoon(HASH_KEY, hash);
    if (game.quests) backUpQuests();
  } catch {
    // Storage is full or refuses: the game goes on from memory, and the next save tries again.
  }
}

/** Reads the record of this device, or begins a new one. Tells whether there was one to read. */
export function loadGame(): boolean {
  let text: string | null = null;
  let record: Game | null = null;
  saveState.isGuest = false;
  try {
    text = platform.storage.get(SAVE_KEY);
    if (text) record = read(text);
  } catch (error) {
    if (text) rescue(text, error);
  }
  replaceGame(record ?? _freshDefaults());
  events.recordReplaced.emit();
  return record !== null;
}

function read(text: string): Game {
  const stored: Partial<Game> & { _h?: unknown } = JSON.parse(text);
  if (!isMap(stored)) throw new Error("the save holds no record");
  const embedded = stored._h;
  delete stored._h;
  console.log(
    `loadGame - fightTarget: ${stored.fightTarget}, lastAction: ${stored.lastAction?.type}, ` +
      `autoFight: ${stored.autoFight}, lastSave: ${new Date(stored.lastSave ?? 0).toLocaleString()}`,
  );
  // The hash belongs to the record as it was stored, so it is checked before any repair.
  const hash = typeof embedded === "string" && embedded ? embedded : platform.storage.get(HASH_KEY);
  const intact = !!hash && verifySaveHash(stored, hash);
  if (hash && !intact) console.warn("Save hash mismatch - loading flagged, cloud copy wins when available");
  if (!intact) saveState.hashWasMissing = true;
  sanitizeSaveNumbers(stored);
  return complete(stored);
}

function rescue(text: string, error: unknown): void {
  console.error(`The save can't be read; its text is kept under ${BAD_SAVE_KEY}.`, error);
  try {
    if (!platform.storage.get(BAD_SAVE_KEY)) platform.storage.set(BAD_SAVE_KEY, text);
  } catch {
    // Storage refuses: there is nowhere to keep it.
  }
}

/** Lays a stored record over a new one, so that what a later version added starts at its default. */
function complete(stored: Partial<Game>): Game {
  const defaults = _freshDefaults();
  const record: Game = {
    ...defaults,
    ...stored,
    hideHeistMax: stored.hideHeistMax ?? true,
    // The gear of a new player is no default for a record that had none of its own.
    itemRarities: stored.itemRarities ?? {},
    equippedRarity: stored.equippedRarity ?? {},
    autoEquipWeights: stored.autoEquipWeights ?? {
      ...defaults.autoEquipWeights,
      ...(stored.favorDefense ? { offense: 1, defense: 2 } : {}),
    },
  };
  moveCount(record.inv, "Pet Whistle", "Pet Whistle (7 days)");
  return record;
}
