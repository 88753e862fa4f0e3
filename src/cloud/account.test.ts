/*
 * Plays sign-ins, sign-outs, deletions, resets and loads by hand against a fake device, and checks
 * that no account's game ends up with another. The tests change the shared `game` directly and
 * then let the device's time pass, because the work behind a sign-in goes on in the background.
 * They compare the running game, the device's storage and the copy in the cloud. Mining experience
 * serves as the mark that tells whose game is where.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { startSkillBossAttempt } from "../bosses/skill-attempt";
import { _anchorServerClock, HOUR_MS } from "../core/clock";
import { game } from "../core/game";
import { getMaxHpFor, getXPFor } from "../core/levels";
import { diag } from "../core/log";
import { run } from "../core/run";
import { PENDING_REPORT_KEY, saveGame } from "../core/save";
import { simulators } from "../offline/grant";
import { owed } from "../offline/owed";
import { breathe, type FakeDevice, passSlowly } from "../platform/fake";
import type { NativeSignIn } from "../platform/phone";
import { usePlatform } from "../platform/platform";
import type { Reply } from "../platform/post";
import { settings } from "../platform/settings";
import { goOn } from "../shell/resume";
import { startGathering } from "../skilling/gathering";
import { attempt } from "../world/weekly-bosses";
import { deleteAccount } from "./delete-account";
import { _diagText } from "./diagnostic";
import { launch, quietDevice } from "./fake-launch";
import { gateIsOpen } from "./gate";
import { loadCloudSave } from "./manual-load";
import { resetEverywhere } from "./reset";
import { saveToCloudSilent } from "./save";
import { cloudEvents, session, setAccount } from "./session";
import { signInWithGoogle } from "./sign-in";
import { confirmSignOut } from "./sign-out";

let device: FakeDevice;

// Each test gets its own device. Its account changes have to be passed to `setAccount`, or
// `session` would not learn who has signed in.
beforeEach(() => {
  device = quietDevice();
  device.accounts.onChange(setAccount);
});

/**
 * Leaves the account with the same experience in the game, on the device and in the cloud, and
 * returns its uid. Calling it again with another name switches accounts, and the first one's copy
 * stays in the cloud.
 */
async function play(name: string, xp: number): Promise<string> {
  await launch(device, name);
  await passSlowly(device, 3000);
  game.skills.mining = xp;
  saveGame();
  expect(await saveToCloudSilent()).toBe(true);
  return session.currentUser?.uid ?? "";
}

/** Looks at the cloud as the account that it belongs to. */
async function cloudXp(uid: string): Promise<number | undefined> {
  // The fake cloud is kept as one JSON text in the device's storage, so any account's copy can be
  // read without signing in. An account without a copy gives undefined.
  const tree = JSON.parse(device.storage.get("quillfen_cloud") ?? "{}");
  return tree.saves?.[uid]?.game.skills.mining;
}

/** Gives the device a sign-in of its own, as phones have. */
function onPhone(name: () => string | null): void {
  // Read anew at each sign-in, since accounts are added while a test runs. A name that isn't known
  // gives an empty answer without a token.
  const known = () => JSON.parse(device.storage.get("quillfen_local_accounts") ?? "{}").accounts ?? [];
  const signIn: NativeSignIn = {
    initialize: async () => {},
    refresh: async () => null,
    signOut: async () => {},
    signIn: async () => {
      const account = known().find((one: { name: string }) => one.name === name());
      return account ? { email: account.name, authentication: { idToken: account.uid } } : {};
    },
  };
  usePlatform({ phone: { ...device.phone, native: true, signIn } });
}

/** Storage has no room for a game any more, or only for none beside the one that is there. */
function refuseRecords(prefix: "quillfen_v2" | "quillfen_v2_"): void {
  // The real functions are taken out before they are replaced, so that other keys, the cloud's
  // among them, are still written.
  const { set, setSoon } = device.storage;
  Object.assign(device.storage, {
    // The delayed write is dropped silently, while the direct one throws. The match is by prefix:
    // "quillfen_v2" also covers "quillfen_v2_" with a uid behind it, but the longer prefix leaves
    // the main record writable.
    setSoon: (key: string, text: string) => !key.startsWith(prefix) && setSoon(key, text),
    set: (key: string, text: string) => {
      if (key.startsWith(prefix)) throw new Error("storage is full");
      set(key, text);
    },
  });
}

it("writes a signed-out player's game to nobody else's account", async () => {
  const kim = await play("Kim", 300);
  const robin = await play("Robin", 500);
  onPhone(() => "Kim");
  expect(await confirmSignOut()).toBe(true);
  // Robin's game stays in memory after the sign-out, behind a closed gate. That is what makes the
  // next sign-in delicate.
  expect([gateIsOpen(), session.isSignedIn, game.skills.mining]).toEqual([false, false, 500]);

  // The spy only counts and lets the real simulation run: the hour away must be granted once, not
  // twice.
  const grant = vi.spyOn(simulators, "calculateOfflineProgress");
  device.pass(HOUR_MS);
  await signInWithGoogle();
  await breathe();
  // Kim is signed in here, but her copy hasn't been taken over yet. A save let through at this
  // moment would write Robin's 500 over her 300.
  expect([session.currentUser?.uid, owed._offlineAnchorPending, await saveToCloudSilent()]).toEqual([kim, true, false]);
  await passSlowly(device, 1000);
  expect([game.skills.mining, gateIsOpen(), session.signInInProgress]).toEqual([300, true, false]);
  expect(grant).toHaveBeenCalledTimes(1);
  expect([await cloudXp(kim), await cloudXp(robin)]).toEqual([300, 500]);
});

// `xp` is what the new player begins with. Kim has 350 set aside on the device, Lee has never
// played. In the last case Robin's record can't be set aside and keeps the main place, so Kim
// begins at 0 too.
it.each([
  { name: "Kim", refused: null, xp: 350 },
  { name: "Lee", refused: null, xp: 0 },
  { name: "Lee", refused: "quillfen_v2" as const, xp: 0 },
  { name: "Kim", refused: "quillfen_v2_" as const, xp: 0 },
])(
  "keeps the game away from $name, whose copy can't be read, and loses nothing of either where storage refuses $refused",
  async ({ name, refused, xp }) => {
    const kim = await play("Kim", 300);
    // These 50 more are saved on the device only; the cloud still has 300, which the check further
    // down relies on.
    game.skills.mining = 350;
    saveGame();
    const robin = await play("Robin", 500);
    await confirmSignOut();
    device.accountName = name;
    const read = vi.spyOn(device.cloud, "read").mockRejectedValue(new Error("no answer"));
    if (refused) refuseRecords(refused);
    await signInWithGoogle();
    await passSlowly(device, 60_000);
    // The gate stays closed and saving is refused as long as the cloud's copy can't be compared
    // with the game.
    expect([game.skills.mining, device.reloads, gateIsOpen(), await saveToCloudSilent()]).toEqual([
      xp,
      1,
      false,
      false,
    ]);
    expect(await cloudXp(kim)).toBe(300);
    // Robin's 500 must survive somewhere: under a key of its own, or still in the main place where
    // storage refused the move.
    expect(device.storage.get(refused ? "quillfen_v2" : `quillfen_v2_${robin}`)).toContain('"mining":500');

    // What is played without the cloud must outlast another sign-out. Kim ends with 350 + 400 =
    // 750, Lee with 0 + 400 = 400.
    game.skills.mining += 400;
    await confirmSignOut();
    read.mockRestore();
    await signInWithGoogle();
    await passSlowly(device, 1000);
    expect(game.skills.mining).toBe(xp + 400);
  },
);

it.each([
  ["browser", () => {}],
  ["phone", () => onPhone(() => "Kim")],
])(
  "in a %s, leaves the game alone when another page changes the account before its copy has come",
  async (_, begin) => {
    const kim = await play("Kim", 300);
    await play("Robin", 500);
    const robin = session.currentUser;
    await confirmSignOut();
    device.accountName = "Kim";
    begin();
    // Taken before the spy is set, because the replacement calls it; through `device.cloud` it
    // would call itself.
    const { read } = device.cloud;
    vi.spyOn(device.cloud, "read").mockImplementation(async (path) => {
      const stored = await read(path);
      // The account changes after Kim's copy was read but before it is handed over, so it arrives
      // while Robin is the current user.
      if (path === `saves/${kim}`) setAccount(robin);
      return stored;
    });
    await signInWithGoogle();
    await passSlowly(device, 5000);
    expect([game.skills.mining, gateIsOpen()]).toEqual([500, false]);
  },
);

it("starts a second account without a copy anew", async () => {
  await play("Robin", 500);
  await confirmSignOut();
  device.accountName = "Kim";
  await signInWithGoogle();
  await passSlowly(device, 1000);
  // One reload, and the device now remembers the new account as its last one.
  expect([game.skills.mining, device.reloads, device.storage.get("quillfen_last_uid")]).toEqual([
    0,
    1,
    session.currentUser?.uid,
  ]);
});

it("gives a game that never reached the cloud to no other account", async () => {
  // Only the first read fails. That is enough for Robin's game to begin without having been
  // compared with the cloud.
  vi.spyOn(device.cloud, "read").mockRejectedValueOnce(new Error("no answer"));
  await launch(device, "Robin");
  game.skills.mining = 500;
  await confirmSignOut();
  device.accountName = "Kim";
  await signInWithGoogle();
  await passSlowly(device, 1000);
  expect([session.currentUser?.email, game.skills.mining]).toEqual(["Kim", 0]);
});

it("compares a game that began before the cloud answered when its player signs in again", async () => {
  await play("Robin", 20);
  // Without these two keys the device knows nothing of Robin's earlier game, and only the cloud
  // still has the 20.
  for (const key of ["quillfen_v2", "quillfen_last_uid"]) device.storage.remove(key);
  vi.spyOn(device.cloud, "read").mockRejectedValueOnce(new Error("no answer"));
  await launch(device, "Robin");
  game.skills.mining = 500;
  await confirmSignOut();
  await signInWithGoogle();
  await passSlowly(device, 1000);
  // The comparison put off at the launch is made now, and the 500 played meanwhile wins over the
  // cloud's 20.
  expect(game.skills.mining).toBe(500);
});

it("goes on with what this device had set aside of an account", async () => {
  await play("Robin", 500);
  // Saved to the device alone, so the record set aside for Robin is ahead of the 500 that `play`
  // sent to the cloud.
  game.skills.mining = 700;
  saveGame();
  await play("Kim", 300);
  await confirmSignOut();
  // Listening starts after the sign-out, so that only the coming sign-in is counted.
  const ready = vi.fn();
  cloudEvents.recordReady.on(ready);
  device.accountName = "Robin";
  await signInWithGoogle();
  await passSlowly(device, 1000);
  expect(game.skills.mining).toBe(700);
  expect(ready).toHaveBeenCalledOnce();
});

it("gives no account the game of another one where storage refuses to keep them apart", async () => {
  const robin = await play("Robin", 300);
  await play("Kim", 500);
  await confirmSignOut();
  // This prefix covers the main record and those set aside, so Kim's 500 can neither be moved away
  // nor be replaced in storage.
  refuseRecords("quillfen_v2");
  device.accountName = "Robin";
  await signInWithGoogle();
  await passSlowly(device, 1000);
  // Its answer doesn't matter here: whether it saves or refuses, Robin's copy has to stay at 300.
  await saveToCloudSilent();
  expect([game.skills.mining, await cloudXp(robin)]).toEqual([300, 300]);
});

it("sends what was played last when the line comes back while the player signs out", async () => {
  const robin = await play("Robin", 500);
  game.skills.mining = 700;
  device.cloud.disconnect();
  session.connected = false;
  // Not awaited, since the sign-out waits for the connection, which comes back only after time has
  // passed below.
  const done = confirmSignOut();
  await passSlowly(device, 1000);
  device.cloud.reconnect();
  await passSlowly(device, 1000);
  expect([await done, await cloudXp(robin)]).toEqual([true, 700]);
});

it("takes an attempt at a boss up again that a sign-out has interrupted", async () => {
  await play("Robin", 500);
  _anchorServerClock(device.clock.deviceNow());
  game.skillBossPass = true;
  startSkillBossAttempt();
  await passSlowly(device, 3000);
  expect(attempt._swbActive).not.toBeNull();
  await confirmSignOut();
  expect(attempt._swbActive).toBeNull();
  // Hooked up only now, so `goOn` runs when the record is ready after the second sign-in. It is
  // what takes the attempt up again.
  cloudEvents.recordReady.on(goOn);
  game.skills.mining = 600;
  await signInWithGoogle();
  await passSlowly(device, 3000);
  expect(attempt._swbActive).not.toBeNull();
});

it("signs out while the cloud hangs, and stays signed in when the service refuses", async () => {
  await play("Robin", 500);
  vi.spyOn(device.accounts, "signOut").mockRejectedValueOnce(new Error("busy"));
  expect(await confirmSignOut()).toBe(false);
  // A refused sign-out is undone completely: the mark of a deliberate one is cleared as well, and
  // play goes on.
  expect([session.isSignedIn, session.deliberateSignOut, gateIsOpen()]).toEqual([true, false, true]);
  device.cloud.disconnect();
  const done = confirmSignOut();
  // Still waiting after 9.5 seconds and done after 10.5: the sign-out gives a hanging cloud about
  // ten seconds and then goes ahead without it.
  await passSlowly(device, 9500);
  expect(session.isSignedIn).toBe(true);
  await passSlowly(device, 1000);
  expect([await done, session.isSignedIn]).toEqual([true, false]);
  expect(device.storage.get("quillfen_manual_signin")).toBe("1");
});

// Only status 200 together with `ok` in the result counts as deleted. An error status with the
// right text doesn't, nor does an answer that isn't JSON.
it.each<[Reply | Error, boolean]>([
  [{ status: 200, text: '{"result":{}}' }, false],
  [{ status: 200, text: "<html>" }, false],
  [{ status: 500, text: '{"result":{"ok":true}}' }, false],
  [new Error("no network"), false],
  [{ status: 200, text: '{"result":{"ok":true}}' }, true],
])("with the answer %j deletes the account: %s", async (reply, deleted) => {
  await play("Robin", 500);
  const post = vi.fn(async () => {
    // Checked while the request is under way: a save at that moment could put back the copy that
    // is being deleted.
    expect(await saveToCloudSilent()).toBe(false);
    if (reply instanceof Error) throw reply;
    return reply;
  });
  usePlatform({ post });
  vi.spyOn(device.accounts, "freshToken").mockResolvedValue("secret");
  diag._diagLog.push("a line");
  const deleting = vi.fn();
  expect(await deleteAccount(deleting)).toBe(deleted);
  expect(deleting).toHaveBeenCalledOnce();
  expect(post).toHaveBeenCalledWith({
    address: settings.deleteAccountUrl,
    headers: { "Content-Type": "application/json", Authorization: "Bearer secret" },
    body: '{"data":{"confirm":"DELETE"}}',
    limitMs: 30_000,
  });
  // A failed deletion must leave the player signed in with the game as it was.
  expect([game.skills.mining, session.isSignedIn, session.accountJustDeleted]).toEqual(
    deleted ? [0, false, true] : [500, true, false],
  );
  expect([session.accountDeleting, gateIsOpen()]).toEqual([false, !deleted]);
  expect(device.storage.get("quillfen_manual_signin")).toBe(deleted ? "1" : null);
  if (deleted) expect([diag._diagLog, device.storage.get("quillfen_last_uid")]).toEqual([[], null]);
  // This needs both console functions to be mocks already. The token may go out in the header but
  // must not turn up in a warning or an error.
  const said = [...vi.mocked(console.warn).mock.calls, ...vi.mocked(console.error).mock.calls].flat().join(" ");
  expect(said).not.toContain("secret");
});

it("deletes a local account with all that it has in the cloud", async () => {
  const kim = await play("Kim", 300);
  const robin = await play("Robin", 500);
  expect(await deleteAccount(() => {})).toBe(true);
  // Deleting removes the copy altogether, hence undefined and not 0, and leaves Kim's alone.
  expect([await cloudXp(robin), await cloudXp(kim)]).toEqual([undefined, 300]);
  await launch(device, "Robin");
  // The same name signs in as a new account with another uid, so nothing of the old one can come
  // back.
  expect([session.currentUser?.uid === robin, game.skills.mining]).toEqual([false, 0]);
});

it("resets the cloud first, or nothing", async () => {
  const uid = await play("Robin", 500);
  vi.spyOn(device.cloud, "transact").mockRejectedValueOnce(new Error("no answer"));
  // When the cloud fails, the game here stays whole and saving works again at once.
  expect([await resetEverywhere(), game.skills.mining, await saveToCloudSilent()]).toEqual([false, 500, true]);
  // Left running on purpose: the save below has to be refused while the reset is under way.
  const reset = resetEverywhere();
  expect(await saveToCloudSilent()).toBe(false);
  // The player was away while the cloud was asked, and the report on it comes late.
  device.storage.set(PENDING_REPORT_KEY, "of the old game");
  expect([await reset, await cloudXp(uid), game.skills.mining]).toEqual([true, 0, 0]);
  expect(device.storage.get(PENDING_REPORT_KEY)).toBeNull();
  // Far less than the 500 of before, yet it is saved: the old game no longer counts in the
  // comparison.
  game.skills.mining = 3;
  expect([await saveToCloudSilent(), await cloudXp(uid)]).toEqual([true, 3]);
});

it("resets nothing after the player has changed their mind", async () => {
  const uid = await play("Robin", 500);
  // Handed over as a function, so that the reset can ask again when the connection is back, not
  // only at its start.
  let asked = true;
  device.setOnline(false);
  const reset = resetEverywhere(() => asked);
  await passSlowly(device, 60_000);
  asked = false;
  game.skills.mining = 800;
  device.setOnline(true);
  expect([await reset, game.skills.mining]).toEqual([false, 800]);
  await passSlowly(device, 3000);
  await saveToCloudSilent();
  // A new launch shows that the abandoned reset left nothing behind, either on the device or in
  // the cloud.
  await launch(device, "Robin");
  expect([game.skills.mining, await cloudXp(uid)]).toEqual([800, 800]);
});

it("resets nothing that was played on another device since, and starts anew with that", async () => {
  const uid = await play("Robin", 500);
  const copy = (await device.cloud.read(`saves/${uid}`)) as { game: object };
  // Little experience and a very early `lastSave` would both speak against this copy; the higher
  // `resets` marks it as the game begun later.
  await device.cloud.set(`saves/${uid}`, { game: { ...copy.game, resets: 1, lastSave: 5, skills: { mining: 20 } } });
  expect([await resetEverywhere(), device.reloads, await cloudXp(uid)]).toEqual([false, 1, 20]);
});

it("lets a reset win over what another device still has of the game before", async () => {
  await play("Robin", 500);
  game.skills.mining = 9000;
  game.quests.completed = ["old"];
  game.communityCenter = { pending: 3 };
  saveGame();
  // Everything the device stored before the reset, to be put back later as the state of another
  // device that never heard of it.
  const otherDevice = { ...device.storage.texts };
  await resetEverywhere();
  game.skills.mining = 20;
  await saveToCloudSilent();
  const { quillfen_cloud } = device.storage.texts;
  // The fake cloud lives in the same storage, so its present text goes in last. Otherwise the old
  // texts would bring back the cloud from before the reset.
  Object.assign(device.storage.texts, otherDevice, { quillfen_cloud });
  expect(await launch(device, "Robin")).toBe("cloud");
  // The 20 win over 9000, and neither the old quests nor the pending 3 are mixed into the new
  // game.
  expect([game.skills.mining, game.quests.completed, game.communityCenter?.pending ?? 0]).toEqual([20, [], 0]);
});

it("loads by hand whatever the record here holds, once in two minutes, and mixes no accounts", async () => {
  await play("Kim", 300);
  await play("Robin", 500);
  game.skills.mining = 900;
  game.quests.completed = ["robins"];
  // Loading by hand doesn't ask which game is further: the 900 here give way to the cloud's 500,
  // and the quest isn't merged in.
  expect([await loadCloudSave(), game.skills.mining, game.quests.completed]).toEqual([true, 500, []]);
  expect(await loadCloudSave()).toBe(false);

  // 120 000 ms are the two minutes after which another load is allowed.
  device.pass(120_000);
  // The running game now claims a different owner, so its quests must not be carried over into
  // Robin's.
  game.ownerUid = "somebody else";
  game.quests.daily = ["theirs"];
  game.quests.completed = ["theirs"];
  expect([await loadCloudSave(), game.quests.completed, gateIsOpen()]).toEqual([true, [], true]);
});

it("loads nothing by hand that comes when the game has gone on", async () => {
  await play("Robin", 500);
  // Three minutes are longer than the pause between two loads, so that limit can't be the reason
  // for the refusal below.
  device.pass(180_000);
  device.setOnline(false);
  const loaded = loadCloudSave();
  await passSlowly(device, 20_000);
  // Played while the request waits for the connection. The copy that arrives late holds 500 and
  // must not replace this.
  game.skills.mining = 6500;
  device.setOnline(true);
  expect([await loaded, game.skills.mining]).toEqual([false, 6500]);
});

it("tells support how things stand, without what nobody should send", async () => {
  await play("Robin", 500);
  game.fightTarget = "jane.doe@gmail.com";
  // Storage that can't be read must not stop the report; the reason for the failure stands in
  // place of the missing part.
  vi.spyOn(device.storage, "get").mockImplementation(() => {
    throw new Error("refused");
  });
  const lines = _diagText().split("\n");
  expect(lines[1]).toBe(`uid ${session.currentUser?.uid} signedIn true`);
  // The position of the lines is part of the check. Of an address, only the first letter and what
  // follows the name remain.
  expect(lines[7]).toContain("fightTarget j***@gmail.com");
  expect(lines.slice(8, 10)).toEqual(["n/a (refused)", "----"]);
});

it("gives who works on the hit points of defence levels that the time away has brought", async () => {
  await play("Kim", 300);
  onPhone(() => "Kim");
  await confirmSignOut();
  // Takes the place of one simulation and raises defence to level 20, as a grant might. Null means
  // that there is no report.
  vi.spyOn(simulators, "calculateOfflineProgress").mockImplementationOnce(() => {
    game.skills.defense = getXPFor(20);
    return null;
  });
  device.pass(HOUR_MS);
  // Begun before the sign-in, so the grant arrives while this is the current activity. Mining must
  // go on, and the hit points must still follow the new defence level.
  startGathering("mining", "Copper Vein");
  await signInWithGoogle();
  await passSlowly(device, 1000);
  expect([run.currentAction?.name, game.maxHp]).toEqual(["Copper Vein", getMaxHpFor(20)]);
});
