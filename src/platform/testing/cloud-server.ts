import { createHash } from "node:crypto";
import FirebaseServer from "firebase-server";
import rules from "../access-rules.json";
import { compareKeys, fromTree, type Tree } from "../local-tree";
import { fillTree } from "./fill";

type Run = (value: unknown) => void;

/** A place in the server's own copy of the data. */
interface Place {
  child(path: string): Place;
  on(event: string, run: Run): void;
  off(event: string, run: Run): void;
  set(value: unknown): void;
}

/** One connected client, as the server talks to it. */
interface Line {
  on(event: string, run: Run): void;
  send(text: string): void;
  terminate(): void;
  _socket: unknown;
}

/** What the server's types keep to themselves. */
interface Insides {
  /** Where it tells clients to find it from then on. */
  name: string;
  baseRef: Place;
  targaryen: { with(parts: object): Insides["targaryen"] };
  wss: { removeAllListeners(event: string): void; on(event: string, run: (line: Line) => void): void };
  handleConnection(line: Line): void;
  exportData(place: Place): Promise<Tree>;
}

/** A client's request: `a` says what to do, `p` where. A transaction's write has the hash of the value it began with. */
interface Request {
  a: string;
  r: number;
  b: { p: string; h?: string; d?: unknown };
}

export interface CloudServer {
  port: number;
  /** Replaces all that is stored, past the rules. */
  fill(values: Readonly<Record<string, unknown>>): void;
  stored(path: string): Promise<unknown>;
  /** Picks requests that are carried out, but whose client loses the connection before it hears of it. */
  losesAnswer: (request: Request) => boolean;
  /** The connections that are open carry nothing any more, and no client learns of it. */
  goSilent(): void;
  close(): Promise<void>;
}

const asDouble = (value: number): string => {
  const bytes = Buffer.alloc(8);
  bytes.writeDoubleBE(value);
  return bytes.toString("hex");
};

/** What a client holds a value to be. The server's own hash takes the places of a long list in another order. */
function hashOf(value: Tree): string {
  if (value === null) return "";
  const text =
    typeof value === "object"
      ? Object.keys(value)
          .sort(compareKeys)
          .map((key) => `:${key}:${hashOf(value[key] ?? null)}`)
          .join("")
      : `${typeof value}:${typeof value === "number" ? asDouble(value) : value}`;
  return createHash("sha1").update(text).digest("base64");
}

const soon = () => new Promise((resolve) => setImmediate(resolve));

/** The server takes no account at all for the last one that wrote. So who signs out becomes somebody without a name. */
const NOBODY = [{ alg: "none" }, { d: { uid: "" } }].map((part) => btoa(JSON.stringify(part))).join(".");

/**
 * A server that speaks the real database's protocol on this machine, with the game's access rules. It is somebody
 * else's, and here it learns what it lacks: to let go of a listener, to forget who was signed in, to add numbers up, and
 * to look at a transaction's hash before it asks the rules.
 */
export async function startCloudServer(): Promise<CloudServer> {
  const server = new FirebaseServer({ port: 0, address: "127.0.0.1" });
  const insides = server as unknown as Insides;
  const data = insides.baseRef;
  server.setRules(rules);
  let line: Promise<unknown> = Promise.resolve();
  let silences = 0;

  const connect = (client: Line): void => {
    const listeners: { path: string; stop(): void }[] = [];
    let muted = false;
    const before = silences;
    const isSilent = (): boolean => silences > before;
    const send = (text: string): void => {
      if (!muted && !isSilent()) client.send(text);
    };
    const tell = (message: object): void => {
      send("1");
      send(JSON.stringify({ t: "d", d: message }));
    };

    /** Puts sums in the place of numbers that are to be added. */
    const addedUp = async (path: string, values: Readonly<Record<string, unknown>>) => {
      const sum = async ([key, value]: [string, unknown]) => {
        const by = Object(Object(value)[".sv"]).increment;
        return [key, by === undefined ? value : by + Number(await insides.exportData(data.child(`${path}/${key}`)))];
      };
      return Object.fromEntries(await Promise.all(Object.entries(values).map(sum)));
    };

    const carryOut = async (request: Request, run: Run): Promise<void> => {
      const { a: action, b: body, r } = request;
      const path = (body.p ?? "").replace(/^\//, "");
      const forward = (message: object): void => run(JSON.stringify({ t: "d", d: message }));
      if (action === "n") {
        const index = listeners.findIndex((listener) => listener.path === path);
        for (const { stop } of index < 0 ? [] : listeners.splice(index, 1)) stop();
        return;
      }
      if (action === "p" && body.h !== undefined) {
        const value = await insides.exportData(data.child(path));
        if (hashOf(value) !== body.h) {
          tell({ a: "d", b: { p: path, d: value } });
          tell({ r, b: { s: "datastale", d: "" } });
          return;
        }
        // It would look for itself, too.
        delete body.h;
      }
      if (action === "m") request.b.d = await addedUp(path, body.d as Record<string, unknown>);
      muted = muted || self.losesAnswer(request);
      if (action === "q" || action === "l") {
        const place = data.child(path);
        const on = (event: string, hear: Run): void => {
          listeners.push({ path, stop: () => place.off(event, hear) });
          place.on(event, hear);
        };
        insides.baseRef = Object.assign(Object.create(data), {
          child: () => Object.assign(Object.create(place), { on }),
        });
        forward(request);
        insides.baseRef = data;
      } else {
        forward(action === "unauth" ? { r, a: "auth", b: { cred: `${NOBODY}.` } } : request);
      }
      await soon();
      if (muted) client.terminate();
    };

    const receive = (run: Run): Run => {
      let text = "";
      return (part) => {
        // Long messages come in pieces, behind a number that says how many.
        if (text === "" && /^\d+$/.test(String(part))) return;
        text += String(part);
        let message: { t: string; d: Request };
        try {
          message = JSON.parse(text);
        } catch {
          return;
        }
        text = "";
        if (message.t === "d" && !isSilent()) line = line.then(() => carryOut(message.d, run));
      };
    };

    client.on("close", () => {
      for (const { stop } of listeners) stop();
    });
    insides.handleConnection({
      _socket: client._socket,
      terminate: () => client.terminate(),
      // The greeting tells the server's time, which is a little ahead.
      send: (text) => send(text.replace(/"ts":(\d+)/, (_, ms) => `"ts":${Number(ms) + 50}`)),
      on: (event, run) => client.on(event, event === "message" ? receive(run) : run),
    });
  };
  insides.wss.removeAllListeners("connection");
  insides.wss.on("connection", connect);
  await new Promise<void>((resolve) => insides.wss.on("listening", () => resolve()));
  insides.name = `127.0.0.1:${server.getPort()}`;

  const self: CloudServer = {
    port: server.getPort(),
    fill: (values) => {
      const tree = fillTree(values);
      data.set(tree);
      insides.targaryen = insides.targaryen.with({ data: tree ?? {} });
    },
    stored: async (path) => fromTree(await insides.exportData(data.child(path))),
    losesAnswer: () => false,
    goSilent: () => void silences++,
    close: () => server.close(),
  };
  return self;
}
