// Everything that can be asked, by everybody who must not. It follows the tables of actions and the routes of the app:
// a new one is tried without being named here.
import { randomUUID } from "node:crypto";
import { afterAll, beforeAll, expect, test } from "vitest";
import { z } from "zod";
import type { Role } from "../core/access/roles";
import { ACTIONS } from "../core/contract/actions/all";
import { ATS_MODES } from "../core/contract/actions/ats-modes";
import type { ActionTable, Right } from "../core/contract/actions/table";
import { testResume } from "../core/evidence/testing/facts";
import { newKey } from "./sign-in/tokens";
import { exportWork } from "./store/work";
import { signedInPerson, type TestBackend, testBackend } from "./testing/backend";
import { addPosting, wholeCareer } from "./testing/whole-career";

/**
 * Both endpoints learn from a field of the body what is asked of them: `action` here, `mode` at
 * the other.
 */
const CV = "/functions/v1/merkavo-cv";
const ATS = "/functions/v1/merkavo-ats";
/** Stands in all that the victim made, and in nothing else. */
const MARK = /quokka/i;

/**
 * Assigned in `beforeAll`, after the tables below have been built, which is why those reach for it
 * and for the people only through functions.
 */
let backend: TestBackend;
/**
 * Counts the requests, and its lower 24 bits become the last three parts of the address each
 * claims to come from: number 258 comes from 10.0.1.2.
 */
let networks = 0;

type Person = Awaited<ReturnType<typeof signedInPerson>>;
let victim: Person;
let people: Record<Role, Person>;

/**
 * Asks the app directly, without a port. Headers given by the caller are spread last and win over
 * the usual ones. Without a body the option is left out altogether, since a GET request may not
 * carry one.
 */
async function send(path: string, method: string, body: object | undefined, headers: Record<string, string> = {}) {
  const reply = await backend.app.request(path, {
    method,
    // Nobody is refused for the number of their requests instead.
    headers: {
      "content-type": "application/json",
      origin: backend.services.settings.pageOrigin,
      "x-forwarded-for": `10.${(networks >> 16) & 255}.${(networks >> 8) & 255}.${networks++ & 255}`,
      ...headers,
    },
    ...(body && { body: JSON.stringify(body) }),
  });
  return { status: reply.status, text: await reply.text() };
}

// TRUST_PROXY makes the addresses that `send` makes up count. The victim is a plain user too, but
// another account than `people.user`, who plays a stranger.
beforeAll(async () => {
  backend = await testBackend({ TRUST_PROXY: "1" });
  const signIn = (role: Role) => signedInPerson(backend, role);
  victim = await signIn("user");
  people = {
    user: await signIn("user"),
    lead: await signIn("lead"),
    holder: await signIn("holder"),
    admin: await signIn("admin"),
  };
});
afterAll(() => backend.services.database.close());

/** Who asks, and the status with which each right refuses them; those left out may ask. */
const STRANGERS: Record<
  string,
  { ask: () => [ownerKey?: string, person?: Person]; refused: Partial<Record<Right, number>> }
> = {
  "a page without a key": { ask: () => [], refused: { owner: 400, evidence: 400, "signed-in": 401, admin: 401 } },
  "an anonymous device": { ask: () => [newKey("u_")], refused: { "signed-in": 401, admin: 401 } },
  "a device with the victim's key": {
    // A function, because this table is built when the module loads and the victim exists only
    // once `beforeAll` has run.
    ask: () => [victim.ownerKey],
    refused: { owner: 401, evidence: 401, "signed-in": 401, admin: 401 },
  },
  "another account with the victim's key": {
    // With an account of their own the asker is known but not entitled, so the status is 403 where
    // the bare device gets 401.
    ask: () => [victim.ownerKey, people.user],
    refused: { owner: 403, evidence: 403, "signed-in": 403, admin: 403 },
  },
  "an administrator with the victim's key": {
    // The role does not help with somebody else's key: even actions with the right "admin" are
    // refused when they come with it.
    ask: () => [victim.ownerKey, people.admin],
    refused: { owner: 403, evidence: 403, "signed-in": 403, admin: 403 },
  },
  "a user": { ask: () => [undefined, people.user], refused: { admin: 403 } },
  "a team lead": { ask: () => [undefined, people.lead], refused: { admin: 403 } },
  "an account holder": { ask: () => [undefined, people.holder], refused: { admin: 403 } },
};

// Deviations are gathered and compared at the end, so that one run names every action that answers
// wrongly instead of stopping at the first.
test.each(Object.entries(STRANGERS))("%s gets no further than the tables allow", async (_, { ask, refused }) => {
  const wrong: string[] = [];
  for (const [path, field, table] of [
    [CV, "action", ACTIONS],
    [ATS, "mode", ATS_MODES],
  ] as const) {
    for (const [name, { right }] of Object.entries<ActionTable[string]>(table)) {
      const expected = refused[right];
      // A right that is not listed is one this stranger has, and nothing is sent for it. For "a
      // user" only the actions with the right "admin" are tried.
      if (!expected) continue;
      const [ownerKey, person] = ask();
      // Apart from its name and the key the request has no fields, so the refusal has to come
      // before any complaint about what an action lacks. An undefined key vanishes when the body
      // is turned into JSON.
      const { status } = await send(path, "POST", { [field]: name, ownerKey }, person?.headers);
      if (status !== expected) wrong.push(`${name}: ${status} instead of ${expected}`);
    }
  }
  expect(wrong).toEqual([]);
});

// The counterpart of the refusals above: without it, a backend that refused administrators as well
// would pass.
test("an administrator may ask what is theirs", async () => {
  for (const [name, { right }] of Object.entries<ActionTable[string]>(ACTIONS)) {
    if (right !== "admin") continue;
    const { status } = await send(CV, "POST", { action: name }, people.admin.headers);
    // Only a refusal counts as wrong. The request brings no fields, so an answer that complains
    // about them is fine.
    expect([401, 403], name).not.toContain(status);
  }
});

/** Signing in, and what proves itself by a mailed link (also to end the advice) or a ticket. All else needs an account. */
const WITHOUT_ACCOUNT =
  /^\/zm-auth\/(?:auth\/(?:signup|confirm|resend-confirmation|login|login-link|login-link\/consume|session|logout|providers|password\/(?:forgot|reset)|oauth\/[\w-]+|mobile\/\w+)|account\/advice\/end|oauth\/\w+|mailbox\/\w+|mobile\/content-report)$/;

/**
 * Hono lists an entry for each handler, so a route with several would appear more than once; the
 * map keeps one for each method and path. Entries for "ALL" are left out, as middleware is
 * registered that way.
 */
const routes = () => [
  ...new Map(
    backend.app.routes
      .filter(({ method, path }) => method !== "ALL" && path.startsWith("/zm-auth/"))
      .map(({ method, path }) => [`${method} ${path}`, { method, path }]),
  ).values(),
];

test("the sign-in service answers strangers only where it must, and /admin only administrators", async () => {
  const wrong: string[] = [];
  const expectStatus = async (status: number, { method, path }: { method: string; path: string }, person?: Person) => {
    // Each parameter becomes "1", so /a/:x/b/:y is asked as /a/1/b/1. Nothing needs to exist
    // there, because the refusal is expected before anything is looked up.
    const asked = path.replaceAll(/:\w+/g, "1");
    const headers = person && { authorization: `Bearer ${person.sessionToken}` };
    const reply = await send(asked, method, method === "GET" ? undefined : {}, headers);
    if (reply.status !== status) wrong.push(`${method} ${path} as ${person?.account.role}: ${reply.status}`);
  };
  // No path below /admin/ matches WITHOUT_ACCOUNT, so those routes are asked four times: once
  // without an account for 401, and once in each lesser role for 403.
  for (const route of routes()) {
    if (!WITHOUT_ACCOUNT.test(route.path)) await expectStatus(401, route);
    if (route.path.startsWith("/zm-auth/admin/"))
      for (const role of ["user", "lead", "holder"] as const) await expectStatus(403, route, people[role]);
  }
  expect(wrong).toEqual([]);
});

type Node = z.core.JSONSchema._JSONSchema;
const NAMES_ID = /(?:^i|I)ds?$/;

const JPEG = "data:image/jpeg;base64,AAAA";

/** What only one kind of value will do for. A new field of that kind is named here, or the next test fails. */
const SPECIAL: Record<string, unknown> = {
  appliedOn: "2026-03-02",
  colorGrid: Array(12).fill("#aabbcc").join(" "),
  confirm: "DELETE",
  doc: { identity: {}, sections: [] },
  draft: { id: "1", kind: "ats_resume", language: "en", content: { doc: {} }, doc: {} },
  fileSha256: "a".repeat(64),
  jpegBase64: "AAAA",
  photo: JPEG,
  portrait: JPEG,
  screenshot: JPEG,
  section: { id: "1", type: "summary" },
  start: "2026-03-03T09:00:00Z",
};

/** Fields that pass a schema, with `id` wherever something is named by its id. */
function sample(node: Node | undefined, id: string, name = ""): unknown {
  // A JSON schema may also be plain true or false, and an array need not describe its items.
  if (typeof node !== "object") return undefined;
  const { anyOf, oneOf, type, properties = {}, required = [], items, minItems = 1, minLength = 0 } = node;
  if ("const" in node) return node.const;
  // Comes before the enum and the type, so that the name decides. A boolean `confirm` still
  // becomes true instead of "DELETE", and an array is entered first, with its name handed on to
  // its items.
  if (name in SPECIAL && type !== "boolean" && type !== "array") return SPECIAL[name];
  if (node.enum) return node.enum[0];
  const [choice] = anyOf ?? oneOf ?? [];
  // The first alternative stands for all: a field that takes a string or null, in that order, gets
  // a string.
  if (choice) return sample(choice, id, name);
  switch (type) {
    case "object": {
      // Optional fields are left out unless they name an id; those are filled in so that an id
      // which is merely allowed is tried as well.
      const fields = Object.entries(properties).filter(([field]) => required.includes(field) || NAMES_ID.test(field));
      return Object.fromEntries(fields.map(([field, inner]) => [field, sample(inner as Node, id, field)]));
    }
    case "array":
      // One item unless the schema sets another minimum. The items inherit the field's name, so
      // "cardIds" becomes a list with `id` in it.
      return Array.from({ length: minItems }, () => sample(items as Node, id, name));
    case "string":
      // Must precede the check of the name, since an id such as "1" would not pass this format.
      if (node.format === "uuid") return randomUUID();
      if (NAMES_ID.test(name)) return id;
      // Padded to exactly the length required: a minimum of 10 gives "Text more ", with the space
      // at its end.
      return "Text".padEnd(minLength, " more");
    case "integer":
    case "number":
      // A minimum of 5 gives 5, while 0 or none gives 1.
      return Math.max(node.minimum ?? 1, 1);
    case "boolean":
      return true;
    default:
      return {};
  }
}

/** The schemas of actions that name something by its id. */
const naming = Object.entries<ActionTable[string]>(ACTIONS).flatMap(([name, { request, right }]) => {
  // "input" describes what a caller sends, before defaults and transforms. "any" lets types
  // without a JSON schema pass as an empty one, where the conversion would otherwise throw.
  const schema = request && right !== "admin" && z.toJSONSchema(request, { io: "input", unrepresentable: "any" });
  // Searching the schema as text finds the names of ids at every depth, also inside lists and
  // alternatives.
  return schema && /"(?:i|\w*I)ds?":/.test(JSON.stringify(schema)) ? [{ name, request, schema }] : [];
});

// A sample that failed its own schema would be turned away for its form, and the next test would
// then prove nothing about that action.
test("the requests below are sound", () => {
  const faults = naming.flatMap(({ name, request, schema }) => {
    const [issue] = request.safeParse(sample(schema, "1")).error?.issues ?? [];
    return issue ? [`${name}: ${issue.path.join(".")} ${issue.message}`] : [];
  });
  expect(faults).toEqual([]);
});

test("nothing opens or changes by the id of another person's thing", async () => {
  const { database } = backend.services;
  const asking =
    (person: Person) =>
    async (action: string, fields: object = {}) => {
      const { status, text } = await send(CV, "POST", { action, ...fields }, person.headers);
      // The status is set last, so a field of that name in the reply cannot hide it.
      return { ...JSON.parse(text), status };
    };
  // Without flags the pattern takes just the first line, which becomes the name; every bullet then
  // gets the mark too.
  const cvText = testResume("software-us").replace(/^.*/, "Quokka Quinn").replaceAll("• ", "• Quokka ");
  const { tailoredDeliverableId } = await wholeCareer(asking(victim), await addPosting(backend), cvText);
  await asking(victim)("ce_opportunity_create", { artifactId: tailoredDeliverableId, confirm: true });
  const asVictim = { authorization: `Bearer ${victim.sessionToken}` };
  await send("/zm-auth/account/own-jds", "POST", { title: "Quokka keeper", description: "Quokka care" }, asVictim);
  const file = { filename: "quokka.txt", mime: "text/plain", kind: "document", dataBase64: "UXVva2th" };
  await send("/zm-auth/uploads", "POST", file, asVictim);

  const belongings = async () => {
    const tables = [];
    for await (const table of exportWork(database, victim.ownerKey)) tables.push(table);
    return tables;
  };
  // Taken once the victim has finished, since the last line of the test expects exactly this
  // again.
  const before = await belongings();
  // One of each kind.
  const ids = before.flatMap(({ rows: [first] }) => (first && "id" in first ? [String(first.id)] : []));
  // Keeps the loop below from passing merely because there were hardly any ids to try.
  expect(ids.length).toBeGreaterThan(8);

  const wrong: string[] = [];
  for (const id of ids) {
    // A new account for each id, so that whatever the requests of one round did to the asker's own
    // work does not carry over into the next.
    const attacker = await signedInPerson(backend);
    const ask = asking(attacker);
    await ask("ce_diagnose", { cvText: testResume("shop-uk"), acknowledgeSensitive: true });
    const asked = naming.map(({ name, schema }) => async () => {
      const { status, ...reply } = await ask(name, sample(schema, id) as object);
      return { name, status, text: JSON.stringify(reply) };
    });
    const asAttacker = { authorization: `Bearer ${attacker.sessionToken}` };
    const paths = routes()
      .filter(({ path }) => path.includes(":"))
      .map(({ method, path }) => async () => {
        const reply = await send(path.replace(/:\w+/, id), method, undefined, asAttacker);
        return { name: `${method} ${path}`, ...reply };
      });
    // The requests are functions, so each starts only when the one before it has been answered.
    for (const request of [...asked, ...paths]) {
      const { name, status, text } = await request();
      // Refusals and empty answers are both fine. What counts is a crash, or the mark in the
      // answer, which can only come from the victim's work.
      if (status === 500 || MARK.test(text)) wrong.push(`${name}: ${status} ${text.slice(0, 200)}`);
    }
  }
  expect(wrong).toEqual([]);
  // Finds changes and deletions that the answers did not give away.
  expect(await belongings()).toEqual(before);
}, 300_000);
