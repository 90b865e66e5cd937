/*
 * Checks who can open a document, against a real backend with one owner and one admin. An answer
 * must not give away that a document exists, so refusals are compared with the answer for an
 * unknown id.
 */
import { expect, onTestFinished, test } from "vitest";
import { signedInPerson, testBackend } from "../testing/backend";
import { browserOf } from "../testing/browser";

test("a document opens for its owner alone, and for others it is as if it were not there", async () => {
  const backend = await testBackend();
  const { database, now } = backend.services;
  onTestFinished(() => database.close());
  const { ask } = browserOf(backend);
  const [owner, admin] = [await signedInPerson(backend), await signedInPerson(backend, "admin")];
  const open = (fields: object, by?: typeof owner) =>
    ask("ce_get_deliverable", { id: "d1", ...fields }, by?.headers["x-zm-auth"]);
  const { activeId } = await ask("ce_resume_new", {}, owner.headers["x-zm-auth"]);
  // Put straight into the table, so the test needs no material to write from.
  await database.query(
    `insert into documents (id, owner_key, resume_id, kind, title, content, created_at)
     values ('d1', $1, $2, 'ats_resume', 'Ada', '{}', $3)`,
    [owner.ownerKey, activeId, now()],
  );

  expect(await open({ evidenceId: activeId }, owner)).toMatchObject({ deliverable: { id: "d1", title: "Ada" } });
  // Even the owner is refused when the document belongs to another résumé than the one named.
  expect(await open({ evidenceId: "another" }, owner)).toMatchObject({ status: 409, code: "evidence_mismatch" });
  const missing = await open({ id: "d2" }, owner);
  expect(missing).toMatchObject({ status: 404 });
  expect(await open({}, admin)).toEqual(missing);
  // Without signing in, an unknown key is answered as missing, but the key of an account asks for
  // its session.
  expect(await open({ ownerKey: "u_somebodyelse" })).toEqual(missing);
  expect(await open({ ownerKey: owner.ownerKey })).toMatchObject({ status: 401 });
  expect(await open({ ownerKey: owner.ownerKey }, admin)).toMatchObject({ status: 403 });
});
