import type { CloudDatabase } from "./cloud";
import type { LocalAccounts } from "./local-accounts";

/** A question to one of our own servers. */
interface Letter {
  address: string;
  headers: Readonly<Record<string, string>>;
  /** JSON. */
  body: string;
  limitMs: number;
}

export interface Reply {
  status: number;
  text: string;
}

/** Ends a request that takes longer. Browsers from before 2023 have no such signal of their own. */
export function timeLimit(ms: number): AbortSignal {
  const request = new AbortController();
  setTimeout(() => request.abort(), ms);
  return request.signal;
}

/** Posts a letter. Fails when no answer comes in time; an answer that says no is one all the same. */
export type Post = (letter: Letter) => Promise<Reply>;

export const postByNetwork: Post = async ({ address, headers, body, limitMs }) => {
  if (!address) throw new Error("the server's address is not set up");
  const signal = timeLimit(limitMs);
  const answer = await fetch(address, { method: "POST", headers, body, signal, referrerPolicy: "no-referrer" });
  return { status: answer.status, text: await answer.text() };
};

/** Deletes accounts for a game without a server, as the real one does. */
export const localDeletion =
  (accounts: LocalAccounts, cloud: CloudDatabase): Post =>
  async ({ headers, body }) => {
    const uid = accounts.current()?.uid;
    const { data } = JSON.parse(body) as { data?: { confirm?: string } };
    if (!uid || headers.Authorization !== `Bearer ${uid}`)
      return { status: 401, text: '{"error":{"status":"UNAUTHENTICATED"}}' };
    if (data?.confirm !== "DELETE") return { status: 400, text: '{"error":{"status":"INVALID_ARGUMENT"}}' };
    await cloud.update({ [`saves/${uid}`]: null, [`players/${uid}`]: null });
    accounts.remove(uid);
    return { status: 200, text: '{"result":{"ok":true}}' };
  };
