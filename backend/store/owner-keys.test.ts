/*
 * Checks, on each database engine that is not skipped, that a closed owner key takes no more work
 * and that moving work between keys respects unique columns. The first two tests write straight to
 * the database, and the last goes through the app's routes. All tests in a group share one
 * database, so each uses owner keys of its own.
 */
import { afterAll, beforeAll, describe, expect, test } from "vitest";
import { signedInPerson, type TestBackend, testBackend } from "../testing/backend";
import { ENGINES, tablesWithRowsOf } from "../testing/databases";
import type { Database } from "./engine/database";
import { closeKey, inOwnersTurn, metClosedKey } from "./owner-keys";
import { migrate } from "./schema/migrations";
import { moveWork } from "./work";

for (const { engine, open, skip } of ENGINES)
  describe.skipIf(skip)(engine, () => {
    let backend: TestBackend;
    let database: Database;
    beforeAll(async () => {
      database = await open();
      backend = await testBackend({}, database);
      // A table that only this test knows, made before migrate runs, to show that the refusal does
      // not hang on a fixed list of tables. Its two unique rules are for the move test below.
      await database.script(
        "create table coming (owner_key text, name text, place int, unique (owner_key, name), unique (owner_key, place))",
      );
      await migrate(database);
    });
    afterAll(() => database.close());

    // Turns a write into one word to compare. A failure for another reason, such as a missing
    // column value, gives its own text, so it cannot pass for a refusal.
    const outcomeOf = (write: Promise<unknown>) =>
      write.then(
        () => "written",
        (failure) => (metClosedKey(failure) ? "refused" : String(failure)),
      );

    test("no table takes a row for a closed key, also none that is added later", async () => {
      await closeKey(database, "u_closed", { answer: null }, backend.clock.now);
      // Taken from the database's own catalogue, so a new table with an owner_key column is tested
      // without a change here.
      const tables = await database.query<{ name: string }>(
        `select table_name as name from information_schema.columns
         where column_name = 'owner_key' and table_name not in ('accounts', 'closed_owner_keys')`,
      );
      // Without this, a query that found no tables would let the loop below pass without testing
      // anything.
      expect(tables).toEqual(expect.arrayContaining([{ name: "files" }, { name: "coming" }]));
      // Only the key is given. The refusal has to come before the checks on other required
      // columns, or the outcome would be their error.
      for (const { name } of tables)
        expect(await outcomeOf(database.query(`insert into ${name} (owner_key) values ('u_closed')`)), name).toBe(
          "refused",
        );

      // Gives moveWork a row to carry over; with nothing to move, there would be nothing to
      // refuse.
      await database.query("insert into coming (owner_key) values ('u_open')");
      expect(await outcomeOf(moveWork(database, "u_open", "u_closed"))).toBe("refused");
      // It would change no row, and the person would be told that it was saved.
      const change = () => database.query("update coming set name = 'new' where owner_key = 'u_closed'");
      expect(await outcomeOf(inOwnersTurn(database, "u_closed", change))).toBe("refused");
    });

    test("work moves out of a table with several unique keys, and the new owner's stays", async () => {
      // Against the new owner's row a/1, a/2 clashes by name and b/1 by place, while c/3 clashes
      // with neither. So only c moves, and a keeps place 1, which shows that the new owner's row
      // was not overwritten.
      await database.query(
        "insert into coming values ('u_to', 'a', 1), ('u_from', 'a', 2), ('u_from', 'b', 1), ('u_from', 'c', 3)",
      );
      await moveWork(database, "u_from", "u_to");
      expect(await database.query("select name, place from coming where owner_key = 'u_to' order by name")).toEqual([
        { name: "a", place: 1 },
        { name: "c", place: 3 },
      ]);
    });

    test("an upload that ends after its account was closed leaves nothing, and the key stays refused", async () => {
      const { account, ownerKey, sessionToken } = await signedInPerson(backend);
      // A body that is a stream needs duplex "half" in Node's Request, or building it throws.
      // Headers in "more" are added to the usual ones or replace them.
      const post = (path: string, body: BodyInit, more = {}) => {
        const headers = { "content-type": "application/json", authorization: `Bearer ${sessionToken}`, ...more };
        const request = { method: "POST", headers, body, duplex: "half" };
        return backend.app.request(path, request);
      };
      const file = JSON.stringify({ filename: "a.txt", mime: "text/plain", kind: "document", dataBase64: "YQ==" });
      // The body is asked for when the sender has been let in.
      const slowBody = new ReadableStream(
        {
          // Closes the account while the upload waits for its first bytes: the request has been
          // let in by then, but nothing has been read. The highWaterMark of 0 matters, as with the
          // default the stream would call pull at once, before the upload is even sent.
          async pull(stream) {
            await post("/zm-auth/account/delete", JSON.stringify({ confirm: "DELETE", email: account.email }));
            stream.enqueue(Buffer.from(file));
            stream.close();
          },
        },
        { highWaterMark: 0 },
      );
      // A stream does not tell its length, so it is given by hand; the text is plain ASCII, so
      // characters and bytes are the same number.
      const upload = await post("/zm-auth/uploads", slowBody, { "content-length": String(file.length) });
      expect(await tablesWithRowsOf(database, ownerKey)).toEqual([]);

      // Names the closed key in the body, to show that it opens nothing there either; both
      // requests must get the same answer.
      const anonymous = await post("/functions/v1/merkavo-cv", JSON.stringify({ action: "ce_resumes", ownerKey }));
      for (const reply of [upload, anonymous])
        expect([reply.status, await reply.json()]).toEqual([
          401,
          { error: "Sign in to open this work.", code: "signin_required" },
        ]);
    });
  });
