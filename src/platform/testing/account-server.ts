/*
 * Runs a small HTTP server on the loopback address and picks each reply by how the request's path
 * ends. It stores no users: the uid travels inside the tokens, so the name that a sign-in sends
 * comes back out of later requests. A request's body is collected whole before it is answered.
 */
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";

export interface AccountServer {
  port: number;
  close(): void;
}

const encoded = (value: object): string => btoa(JSON.stringify(value)).replace(/=+$/, "");

/** Answers what the client library asks the accounts service. Every name that it is shown has an account. */
export async function startAccountServer(): Promise<AccountServer> {
  // The refresh token is the uid itself, so a renewal needs nothing else to make the next pair.
  const tokensOf = (uid: string) => {
    const now = Math.floor(Date.now() / 1000);
    const claims = { sub: uid, user_id: uid, iat: now, exp: now + 3600 };
    return { idToken: `${encoded({ alg: "none" })}.${encoded(claims)}.`, refreshToken: uid, expiresIn: "3600" };
  };
  const uidIn = (idToken: string): string => JSON.parse(atob(idToken.split(".")[1] ?? "")).sub;

  const answer = (path: string, body: string): object => {
    if (path.endsWith("/projects")) return { authorizedDomains: ["127.0.0.1"] };
    if (path.endsWith("/token")) {
      const { idToken, refreshToken, expiresIn } = tokensOf(String(new URLSearchParams(body).get("refresh_token")));
      return { access_token: idToken, refresh_token: refreshToken, expires_in: expiresIn };
    }
    const request = JSON.parse(body);
    if (path.endsWith(":signInWithIdp")) {
      const uid = String(new URLSearchParams(request.postBody).get("id_token"));
      return { ...tokensOf(uid), localId: uid, email: `${uid}@example.com`, providerId: "google.com" };
    }
    // Other paths end here, and their body must carry an `idToken` from `tokensOf`, whose middle
    // part holds the uid.
    const uid = uidIn(request.idToken);
    return { users: [{ localId: uid, email: `${uid}@example.com`, createdAt: "1767225600000" }] };
  };

  const server = createServer((request, response) => {
    let body = "";
    request.on("data", (part) => {
      body += part;
    });
    request.on("end", () => {
      response.setHeader("content-type", "application/json");
      response.end(JSON.stringify(answer(new URL(request.url ?? "", "http://localhost").pathname, body)));
    });
  });
  // With port 0 the system picks a free one, so the number can be read only after listening has
  // begun.
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  return { port: (server.address() as AddressInfo).port, close: () => void server.close() };
}
