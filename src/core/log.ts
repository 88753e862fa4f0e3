import { platform } from "../platform/platform";

const STORAGE_KEY = "quillfen_diag_log";
const KEPT_LINES = 400;
const STORED_LINES = 200;
const LINE_LENGTH = 400;
const FLUSH_MS = 20_000;

/** Mail providers so large that their names tell nothing about a player. */
const PUBLIC_MAIL = new Set(
  "gmail.com googlemail.com outlook.com hotmail.com live.com yahoo.com icloud.com gmx.de web.de proton.me aol.com".split(
    " ",
  ),
);

/** Lines worth a write at once: they tell how progress came and went. */
const KEY_LINE =
  /^\S+ [IWE] (?:\[|App opened|App closing|App backgrounded|Foreground return|Keeping local save|Using cloud save|No cloud save|Cloud save successful|Cloud auto-save successful|Cloud auto-sync|anchor write failed|Sign-in in progress|Resuming fight|Resuming action|Processing background|=== CLOUD)/;

/** The player's log, oldest line first. It survives restarts, so that lost progress can be looked into. */
export const diag = { _diagLog: [] as string[] };
let dirty = false;

/** Hides what a player should not send to anybody: sign-in tokens and mail addresses. */
export function _diagMask(line: unknown): string {
  return String(line)
    .replace(
      /("(?:idToken|accessToken|refreshToken|serverAuthCode|authentication)"\s*:\s*)(?:"(?:\\.|[^"\\])*"|\{[^}]*\})/g,
      '$1"[redacted]"',
    )
    .replace(/eyJ[\w-]+\.[\w-]+\.[\w-]*/g, "[redacted]")
    .replace(
      /([^\s"'<>@])[^\s"'<>@]*@([^\s"'<>@]+\.([^\s"'<>@.]{2,}))/g,
      (_, first: string, domain: string, last: string) => {
        const lower = domain.toLowerCase();
        return `${first}***@${PUBLIC_MAIL.has(lower) ? lower : `***.${last.toLowerCase()}`}`;
      },
    );
}

function textOf(value: unknown): string {
  if (typeof value === "string") return value;
  if (value instanceof Error) return value.message || String(value);
  try {
    return JSON.stringify(value) ?? String(value);
  } catch {
    return String(value);
  }
}

const isoNow = (): string => new Date(platform.clock.deviceNow()).toISOString();

function add(level: "I" | "W" | "E", parts: readonly unknown[]): void {
  try {
    const line = _diagMask(`${isoNow().slice(11, 23)} ${level} ${parts.map(textOf).join(" ")}`);
    diag._diagLog.push(line.length > LINE_LENGTH ? `${line.slice(0, LINE_LENGTH)}...` : line);
    diag._diagLog.splice(0, Math.max(0, diag._diagLog.length - KEPT_LINES));
    if (level === "E" || !platform.visible() || KEY_LINE.test(line)) _diagPersist();
    else dirty = true;
  } catch {
    // Logging must never hurt the code that logs.
  }
}

function _diagPersist(): void {
  try {
    platform.storage.set(STORAGE_KEY, JSON.stringify(diag._diagLog.slice(-STORED_LINES)));
    dirty = false;
  } catch {
    dirty = true;
  }
}

function storedLines(): string[] {
  try {
    const stored: unknown = JSON.parse(platform.storage.get(STORAGE_KEY) ?? "[]");
    return Array.isArray(stored) ? stored.map(String) : [];
  } catch {
    return [];
  }
}

/** Forgets every line, here and on the device. */
export function clearLog(): void {
  diag._diagLog.length = 0;
  dirty = false;
  try {
    platform.storage.remove(STORAGE_KEY);
  } catch {
    // Storage refuses: then it holds nothing either.
  }
}

/** Captures the console and everything that fails uncaught from here on. */
export function startLog(): void {
  const stored = storedLines();
  diag._diagLog = stored.length ? [...stored, `---- launch ${isoNow()} ----`] : [];
  for (const [method, level] of [
    ["log", "I"],
    ["warn", "W"],
    ["error", "E"],
  ] as const) {
    const original = console[method].bind(console);
    console[method] = (...parts: unknown[]) => {
      add(level, parts);
      original(...parts);
    };
  }
  const flush = () => {
    if (dirty) _diagPersist();
  };
  addEventListener("error", (e) => add("E", ["uncaught", e.message, `${e.filename}:${e.lineno}`]));
  addEventListener("unhandledrejection", (e) => add("E", ["unhandled", e.reason]));
  document.addEventListener("visibilitychange", () => {
    if (document.hidden) _diagPersist();
  });
  addEventListener("pagehide", _diagPersist);
  addEventListener("blur", _diagPersist);
  platform.timers.every(FLUSH_MS, flush);
  if (stored.length) _diagPersist();
}
