// A small server that plays Google, Microsoft and Facebook, each below a folder with its host's name, habits included.
import { createHash, randomUUID } from "node:crypto";
import { createServer, type IncomingMessage } from "node:http";
import type { AddressInfo } from "node:net";

/**
 * Shared by all four clients: `settingsFor` hands it out, and `token` and `facebook` refuse an
 * exchange that comes without it.
 */
const SECRET = "the operator's secret";
/**
 * The id of the extended property that carries a mark in Outlook mail. `graph` must meet this
 * exact text both when a mail is sent and when its copy is searched for, otherwise the mail counts
 * as unmarked or is not found.
 */
const MARK = "String {6d3c1f0a-52b7-4d0e-9a41-7c8e2b95f316} Name zelmora-mark";

/** Settings that name a client at every provider and lead all of them to this server. */
const settingsFor = (origin: string) => ({
  PROVIDERS_STAND_IN: origin,
  MAILBOX_KEY: "a key of the operator, long enough to be one",
  ...Object.fromEntries(
    ["GMAIL", "OUTLOOK", "GOOGLE", "FACEBOOK"].flatMap((name) => [
      [`${name}_CLIENT_ID`, `client of ${name}`],
      [`${name}_CLIENT_SECRET`, SECRET],
    ]),
  ),
});

/**
 * The fields are spread as they stand into the claims of the id token. `email` also names the
 * mailbox: without it, Gmail and Graph calls get a 401.
 */
interface Person {
  sub: string;
  name: string;
  email?: string;
  email_verified?: boolean;
  hd?: string;
}

/** Who agrees in a browser. */
const VISITOR: Person = { sub: "v1", name: "Robin", email: "robin@gmail.com", email_verified: true };
const PAGES = /^\/(?:accounts\.google\.com|www\.facebook\.com|login\.microsoftonline\.com\/.*\/authorize)/;

/**
 * One such object stands first under its code, then under the tokens made from it. The query is
 * kept because the exchange compares its challenge and redirect address, and the id token repeats
 * its client and nonce.
 */
interface Agreement {
  query: URLSearchParams;
  person: Person;
  scopes: string[];
}

interface Part {
  mimeType: string;
  filename: string;
  headers: { name: string; value: string }[];
  body: { data: string };
  parts: Part[];
}

/**
 * One form for both mail services; `gmailForm` and `outlookForm` turn it into what each would
 * answer. `owner` is the address whose mailbox holds it, and `mark` is what searches for an
 * Outlook copy compare.
 */
interface PlayedMail {
  id: string;
  thread: string;
  owner: string;
  isSent: boolean;
  from: string;
  to: string;
  subject: string;
  text: string;
  headers: Record<string, string>;
  mark: string;
  files: string[];
  at: Date;
}

/**
 * "broken off" means that the connection is cut without any reply, so the caller cannot tell
 * whether its request took effect.
 */
type Answer = { status: number; body?: unknown } | "broken off";

const json = (body: unknown, status = 200): Answer => ({ status, body });
const refused = (error: string) => json({ error, error_description: "In words, with a trace of secrets." }, 400);

/**
 * Reads a MIME message down to its innermost parts by calling itself for each one. Folded header
 * lines are joined before the split into lines, or a long header would fall apart into broken
 * ones.
 */
function partOf(raw: string): Part {
  const end = raw.indexOf("\r\n\r\n");
  const headers = raw
    .slice(0, end)
    .replace(/\r\n\s+/g, " ")
    .split("\r\n")
    .map((line) => ({ name: line.split(":")[0] ?? "", value: decodedWords(line.slice(line.indexOf(":") + 1).trim()) }));
  const header = (name: string) => headers.find((one) => one.name.toLowerCase() === name)?.value ?? "";
  const boundary = /boundary="([^"]+)"/.exec(header("content-type"))?.[1];
  const content = raw.slice(end + 4);
  const encoding = header("content-transfer-encoding");
  // Soft line breaks go first, since `decode` only knows "=" before two hex digits. Content in
  // other encodings is taken as it stands.
  const bytes = encoding === "quoted-printable" ? decode(content.replace(/=\r\n/g, "")) : Buffer.from(content);
  // A part with a boundary has no data of its own. Splitting at the boundary leaves the preamble
  // first and the closing "--" last, and both are dropped; the slice by two takes off the line
  // break at each end of a part.
  return {
    mimeType: header("content-type").split(";")[0] ?? "",
    filename: /filename/.test(header("content-disposition")) ? header("content-disposition") : "",
    headers,
    body: { data: boundary ? "" : Buffer.from(bytes).toString("base64url") },
    parts: boundary
      ? content
          .split(`--${boundary}`)
          .slice(1, -1)
          .map((part) => partOf(part.slice(2, -2)))
      : [],
  };
}

/** Quoted-printable. */
const decode = (text: string) =>
  Buffer.from(
    text.replace(/=([0-9A-F]{2})/g, (_, code: string) => String.fromCharCode(Number.parseInt(code, 16))),
    "latin1",
  );

/**
 * In this header form "_" stands for a space. "=?UTF-8?Q?Z=C3=BCrich_Nord?=" becomes "Zürich
 * Nord": C3 and BC are turned into single bytes first and only then read together as UTF-8.
 */
const decodedWords = (text: string) =>
  text.replace(/=\?UTF-8\?Q\?([^?]*)\?=/g, (_, word: string) => decode(word.replaceAll("_", " ")).toString());

const headerOf = (part: Part, name: string) =>
  part.headers.find((one) => one.name.toLowerCase() === name.toLowerCase())?.value ?? "";

/**
 * Resolves once the server listens. Codes, tokens and mails live in this call alone, so two played
 * servers share nothing.
 */
export async function playedProviders() {
  // Agreements that wait for their exchange. A code is removed at the first attempt to use it.
  const codes = new Map<string, Agreement>();
  /** By refresh token. */
  const grants = new Map<string, Agreement>();
  const accessTokens = new Map<string, Agreement>();
  const mails: PlayedMail[] = [];
  // Tests change these fields while the server runs, and the handlers read them afresh at each
  // request.
  const play = {
    /** What happens to the next mail that is sent. */
    nextSend: "taken" as "taken" | "lost answer" | "limit" | "refused" | "overloaded",
    /** Searches that do not find a fresh copy yet. */
    lateCopies: 0,
    canRevoke: true,
    renewals: 0,
  };

  // Makes a new pair of tokens for an agreement. Pairs given out earlier stay valid unless a
  // caller deletes them.
  function tokensFor(agreement: Agreement, host: string) {
    const { query, person, scopes } = agreement;
    const access_token = `access ${randomUUID()}`;
    const refresh_token = `refresh ${randomUUID()}`;
    accessTokens.set(access_token, agreement);
    grants.set(refresh_token, agreement);
    const isGoogle = host === "oauth2.googleapis.com";
    // The person comes last, so their fields win over the ones above. `exp` counts seconds and
    // lies in the year 2096, so the token does not run out when a test moves its clock.
    const claims = {
      iss: isGoogle ? "https://accounts.google.com" : "https://login.microsoftonline.com/t1/v2.0",
      tid: "t1",
      aud: query.get("client_id"),
      exp: 4e9,
      nonce: query.get("nonce"),
      ...person,
    };
    // Microsoft's scopes come back without the Graph prefix, so a caller cannot compare them
    // letter by letter with what it asked for. The id token has its claims in the middle and no
    // real signature at the end.
    return {
      access_token,
      refresh_token,
      expires_in: 3600,
      scope: (isGoogle ? scopes : scopes.map((scope) => scope.replace("https://graph.microsoft.com/", ""))).join(" "),
      id_token: `e30.${Buffer.from(JSON.stringify(claims)).toString("base64url")}.unsigned`,
    };
  }

  // Serves Google and Microsoft alike: the client's secret is checked first, then the request is
  // either a renewal or the exchange of a code.
  function token(host: string, form: URLSearchParams): Answer {
    if (form.get("client_secret") !== SECRET) return refused("invalid_client");
    const refresh = form.get("refresh_token") ?? "";
    if (form.get("grant_type") === "refresh_token") {
      const grant = grants.get(refresh);
      if (!grant) return refused("invalid_grant");
      play.renewals++;
      // Microsoft takes each but once, Google goes on with the first.
      if (host !== "oauth2.googleapis.com") grants.delete(refresh);
      // The same agreement goes on, so person and scopes stay as they were first granted. Both
      // tokens are new.
      return json(tokensFor(grant, host));
    }
    const agreement = codes.get(form.get("code") ?? "");
    // Removed before the checks below, so a failed exchange uses the code up as well.
    codes.delete(form.get("code") ?? "");
    // The asker proves itself by the verifier whose SHA-256 it sent along as the challenge when it
    // opened the page. An agreement without a challenge is refused, as null equals no hash.
    const challenge = createHash("sha256")
      .update(form.get("code_verifier") ?? "")
      .digest("base64url");
    const isAsker =
      agreement?.query.get("code_challenge") === challenge &&
      agreement.query.get("redirect_uri") === form.get("redirect_uri");
    return isAsker ? json(tokensFor(agreement, host)) : refused("invalid_grant");
  }

  // Decides what becomes of a mail. The fate holds for one mail and is reset before anything else,
  // so a second attempt is taken. "limit", "refused" and "overloaded" keep nothing; "lost answer"
  // keeps the mail but tells the sender nothing, who can learn of it only by searching for the
  // copy.
  function send(mail: PlayedMail, taken: Answer): Answer {
    const fate = play.nextSend;
    play.nextSend = "taken";
    if (fate === "limit") return json({ error: { code: 403, errors: [{ reason: "userRateLimitExceeded" }] } }, 403);
    if (fate === "refused") return json({ error: { code: "ErrorInvalidRecipients", message: mail.to } }, 400);
    if (fate === "overloaded") return json({}, 503);
    mails.push(mail);
    return fate === "lost answer" ? "broken off" : taken;
  }

  // Sent mail of one owner, for the searches of both services. Each search uses up one late copy:
  // with `lateCopies` at 2, two searches come back empty and the third finds the mail.
  const copies = (owner: string) => {
    if (play.lateCopies > 0) {
      play.lateCopies--;
      return [];
    }
    return mails.filter((mail) => mail.isSent && mail.owner === owner);
  };

  // A mail's own headers come last and replace a standard one of the same spelling. The attachment
  // is the same for every mail, whatever `files` says.
  const gmailForm = (mail: PlayedMail) => ({
    id: mail.id,
    threadId: mail.thread,
    labelIds: [mail.isSent ? "SENT" : "INBOX"],
    internalDate: String(mail.at.getTime()),
    payload: {
      mimeType: "multipart/mixed",
      headers: Object.entries({
        From: `"Some Body" <${mail.from}>`,
        To: mail.to,
        Subject: mail.subject,
        "Message-ID": `<${mail.id}@mail.gmail.com>`,
        ...mail.headers,
      }).map(([name, value]) => ({ name, value })),
      parts: [
        { mimeType: "text/plain", headers: [], body: { data: Buffer.from(mail.text).toString("base64url") } },
        { mimeType: "application/pdf", filename: "cv.pdf", headers: [], body: { attachmentId: "a1" } },
      ],
    },
  });

  // Takes an upload as a sent mail, gives a whole thread, gives one message, or searches. A path
  // that fits none of the first three is treated as a search.
  function gmail(path: string, query: URLSearchParams, owner: string, type: string, body: string): Answer {
    if (path.startsWith("/upload/")) {
      // The upload has two parts: JSON about the mail, then the raw mail. The headers of each part
      // and its last line break are cut off.
      const [about = "", raw = ""] = body
        .split(`--${/boundary="([^"]+)"/.exec(type)?.[1]}`)
        .slice(1, -1)
        .map((part) => part.slice(part.indexOf("\r\n\r\n") + 4, -2));
      const mail = partOf(raw);
      const asked = JSON.parse(about).threadId;
      const known = mails.find(({ id }) => headerOf(mail, "In-Reply-To") === `<${id}@mail.gmail.com>`);
      // A reply joins a thread only if the thread asked for is also that of the mail named in
      // In-Reply-To. With one of the two missing or wrong, it starts a new thread.
      const thread = known && known.thread === asked ? asked : randomUUID();
      // The text is expected as the first part, and the parts after it count as files. A mail
      // without parts is its own text.
      const [text] = mail.parts;
      const sent: PlayedMail = {
        id: randomUUID(),
        thread,
        owner,
        isSent: true,
        from: headerOf(mail, "From"),
        to: headerOf(mail, "To"),
        subject: headerOf(mail, "Subject"),
        text: Buffer.from((text ?? mail).body.data, "base64url").toString(),
        headers: { "X-Zelmora-Mark": headerOf(mail, "X-Zelmora-Mark") },
        mark: headerOf(mail, "X-Zelmora-Mark"),
        files: mail.parts.slice(1).map(({ filename }) => filename),
        at: new Date(),
      };
      return send(sent, json({ id: sent.id, threadId: thread, labelIds: ["SENT"] }));
    }
    const [, kind, id] = /^\/gmail\/v1\/users\/me\/(messages|threads)(?:\/(.+))?$/.exec(path) ?? [];
    if (kind === "threads") {
      const messages = mails.filter(({ thread }) => thread === id).map(gmailForm);
      return messages.length ? json({ id, messages }) : json({}, 404);
    }
    // An unknown id throws instead of being answered, unlike an unknown thread, which gets a 404.
    if (id) return json(gmailForm(mails.find((mail) => mail.id === id) ?? fail(id)));
    // Only this form of search is understood; another finds nothing. `after` is in whole seconds
    // while mails keep milliseconds: a mail at 5,500 ms is 5.5 s and passes after:5, one at
    // exactly 5,000 ms does not.
    const [, to, after] = /^in:sent to:(\S+) after:(\d+)$/.exec(query.get("q") ?? "") ?? [];
    const found = copies(owner).filter((mail) => mail.to === to && mail.at.getTime() / 1_000 > Number(after));
    // Without a hit the field `messages` is absent, not an empty list.
    return json(found.length ? { messages: found.map((mail) => ({ id: mail.id })) } : { resultSizeEstimate: 0 });
  }

  // Line breaks come out as CRLF whichever kind the text had; the optional "\r" in the pattern
  // keeps existing ones from being doubled.
  const outlookForm = (mail: PlayedMail) => ({
    id: mail.id,
    conversationId: mail.thread,
    subject: mail.subject,
    body: { contentType: "text", content: mail.text.replace(/\r?\n/g, "\r\n") },
    from: { emailAddress: { name: "Some Body", address: mail.from } },
    toRecipients: [{ emailAddress: { name: mail.to, address: mail.to } }],
    receivedDateTime: mail.at.toISOString(),
    isDraft: false,
    // Sent copies have none.
    ...(!mail.isSent && {
      internetMessageHeaders: Object.entries(mail.headers).map(([name, value]) => ({ name, value })),
    }),
  });

  function graph(path: string, query: URLSearchParams, owner: string, body: string): Answer {
    if (path === "/v1.0/me/sendMail") {
      const { message } = JSON.parse(body);
      // The first extended property must be there, or this line throws. One with another id leaves
      // the mail unmarked.
      const [marked] = message.singleValueExtendedProperties;
      // The "+" in the thread's id has to be escaped in a query: unescaped, it is read as a space
      // and the thread is not found. The 202 below has no body, so the sender learns neither this
      // id nor the mail's.
      const sent: PlayedMail = {
        id: randomUUID(),
        thread: `AAQk+${randomUUID()}=`,
        owner,
        isSent: true,
        from: owner,
        to: message.toRecipients[0].emailAddress.address,
        subject: message.subject,
        text: message.body.content,
        headers: {},
        mark: marked.id === MARK ? marked.value : "",
        files: message.attachments.map(({ name }: { name: string }) => name),
        at: new Date(),
      };
      return send(sent, { status: 202 });
    }
    const filter = query.get("$filter") ?? "";
    if (path === "/v1.0/me/mailFolders/sentitems/messages") {
      const mark = /p\/value eq '([^']+)'/.exec(filter)?.[1];
      // The filter has to name the property as well as its value. A filter without a value gives
      // undefined, which equals no mail's mark.
      const found = copies(owner).filter((mail) => filter.includes(`'${MARK}'`) && mail.mark === mark);
      return json({ value: found.map(outlookForm) });
    }
    // The filter must begin with the very field that the answer is sorted by, followed by a space:
    // `$orderby=receivedDateTime` needs a filter like "receivedDateTime ge … and conversationId eq
    // '…'".
    if (!filter.startsWith(`${query.get("$orderby")} `)) return json({ error: { code: "InefficientFilter" } }, 400);
    const thread = /conversationId eq '([^']+)'/.exec(filter)?.[1];
    const found = mails.filter((mail) => mail.thread === thread);
    // Each page holds one mail, so a caller sees a longer thread only by following the links. With
    // three mails, skips 0 and 1 give a link to the next page, and skip 2 gives the last mail
    // without one.
    const start = Number(query.get("$skip") ?? 0);
    query.set("$skip", String(start + 1));
    return json({
      value: found.slice(start, start + 1).map(outlookForm),
      ...(start + 1 < found.length && { "@odata.nextLink": `https://graph.microsoft.com${path}?${query}` }),
    });
  }

  function facebook(path: string, query: URLSearchParams): Answer {
    const bad = json({ error: { message: "Invalid verification code", type: "OAuthException", code: 100 } }, 400);
    if (path === "/v26.0/oauth/access_token") {
      const agreement = codes.get(query.get("code") ?? "");
      codes.delete(query.get("code") ?? "");
      if (!agreement || query.get("client_secret") !== SECRET) return bad;
      // The token is the same for everybody, so a later sign-in takes the place of an earlier one.
      accessTokens.set("of Facebook", agreement);
      return json({ access_token: "of Facebook", token_type: "bearer", expires_in: 5_000_000 });
    }
    // Any other path is answered as the profile. `email` is left out, not null, for a person who
    // has none.
    const person = accessTokens.get(query.get("access_token") ?? "")?.person;
    return person ? json({ id: person.sub, name: person.name, ...(person.email && { email: person.email }) }) : bad;
  }

  // Revoking, token requests and Facebook come before the bearer check, because they carry their
  // proof in the form or the query instead of the header.
  function answer({ headers }: IncomingMessage, host: string, { pathname, searchParams }: URL, body: string): Answer {
    if (host === "oauth2.googleapis.com" && pathname === "/revoke") {
      if (!play.canRevoke) return json({}, 503);
      // Only the refresh token ends here. Access tokens made from the same agreement go on
      // working.
      return json({}, grants.delete(new URLSearchParams(body).get("token") ?? "") ? 200 : 400);
    }
    if (host === "oauth2.googleapis.com" || host === "login.microsoftonline.com")
      return token(host, new URLSearchParams(body));
    if (host === "graph.facebook.com") return facebook(pathname, searchParams);
    const agreement = accessTokens.get(headers.authorization?.replace("Bearer ", "") ?? "");
    const owner = agreement?.person.email;
    if (!owner) return json({ error: { code: 401 } }, 401);
    return host === "gmail.googleapis.com"
      ? gmail(pathname, searchParams, owner, headers["content-type"] ?? "", body)
      : graph(pathname, searchParams, owner, body);
  }

  /** Agrees to what a provider's page asks; gives the address that it leads back to. */
  function agreed(page: string, person: Person, isGranted = (_scope: string) => true): URL {
    const { searchParams: query, href } = new URL(page);
    // The slash closes the port number: without it, an origin on port 4000 would also let an
    // address on port 40001 pass.
    if (!href.startsWith(`${origin}/`)) throw new Error(`${href} is no page of a provider`);
    const code = `code ${randomUUID()}`;
    const scopes = (query.get("scope") ?? "").split(/[ ,]/).filter(isGranted);
    codes.set(code, { query, person, scopes });
    const back = new URL(query.get("redirect_uri") ?? "");
    const state = query.get("state") ?? "";
    // Replaces whatever query the redirect address had. The issuer is Google's, whichever
    // provider's page was agreed to.
    back.search = `${new URLSearchParams({ code, state, iss: "https://accounts.google.com" })}`;
    return back;
  }

  const server = createServer(async (request, response) => {
    if (PAGES.test(request.url ?? "")) {
      // The agreement is made as soon as the page loads; the link only leads back with its code.
      const { href } = agreed(`${origin}${request.url}`, VISITOR);
      // Whoever opened this window loses it from here on.
      const headers = { "content-type": "text/html", "cross-origin-opener-policy": "same-origin" };
      return void response.writeHead(200, headers).end(`<a href="${href.replaceAll("&", "&amp;")}">Allow</a>`);
    }
    const chunks: Buffer[] = [];
    for await (const chunk of request) chunks.push(chunk);
    // The first folder is the provider's host and the rest its path:
    // "/graph.microsoft.com/v1.0/me/sendMail" gives "graph.microsoft.com" and "/v1.0/me/sendMail".
    const [, host = "", path = ""] = /^\/([^/]+)(.*)$/.exec(request.url ?? "") ?? [];
    const given = answer(request, host, new URL(path, "http://provider"), Buffer.concat(chunks).toString());
    if (given === "broken off") return void request.socket.destroy();
    response.writeHead(given.status, { "content-type": "application/json" });
    response.end(given.body === undefined ? "" : JSON.stringify(given.body));
  });
  // Port 0 lets the system choose a free one, so `origin` can be made only after this wait. The
  // handler and `agreed` use `origin`, but run only once it is set.
  await new Promise<void>((ready) => server.listen(0, "127.0.0.1", ready));
  const origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;

  return {
    settings: settingsFor(origin),
    play,
    mails,

    /** Agrees on the provider's page, to all that is asked for or to less; gives the path that it leads back to. */
    agree(page: string, person: Person, isGranted = (_scope: string) => true): string {
      // The host is dropped, so that a test can pass the path straight to the app's own `request`.
      const { pathname, search } = agreed(page, person, isGranted);
      return pathname + search;
    },

    /** The tokens of somebody who has agreed already. */
    grant: (person: Person) => tokensFor({ query: new URLSearchParams(), person, scopes: [] }, "oauth2.googleapis.com"),

    // Leads back as after a "no": with the error and the state, but without a code, and nothing is
    // stored.
    refuse(page: string): string {
      const { searchParams: query } = new URL(page);
      const back = new URL(query.get("redirect_uri") ?? "");
      return `${back.pathname}?${new URLSearchParams({ error: "access_denied", state: query.get("state") ?? "" })}`;
    },

    /** Somebody writes into a thread. */
    receive(thread: string, from: string, text: string, headers: Record<string, string> = {}): void {
      // The mail lands in the mailbox of whoever owns the thread's first mail. It does not go
      // through `send`, so `nextSend` stays as set.
      const owner = mails.find((mail) => mail.thread === thread)?.owner ?? "";
      const id = randomUUID();
      const mail = { id, thread, owner, isSent: false, from, to: owner, subject: "Re: Baker", text, headers };
      mails.push({ ...mail, mark: "", files: [], at: new Date() });
    },

    /** The person takes the access back at the provider. */
    takeBack(): void {
      // Codes that have not been exchanged yet stay valid.
      grants.clear();
      accessTokens.clear();
    },

    /** All secrets that were given out. */
    secrets: () => [SECRET, ...grants.keys(), ...accessTokens.keys(), ...codes.keys()],

    close: () => new Promise((closed) => server.close(closed)),
  };
}

export type PlayedProviders = Awaited<ReturnType<typeof playedProviders>>;

/**
 * Its type `never` lets it stand after `??` in `gmail`, where the mail then counts as found.
 */
function fail(id: string): never {
  throw new Error(`There is no mail ${id}`);
}
