/*
 * Runs the same checks of `once` against each database engine that is not skipped, on a backend
 * whose clock the test can move. A counter inside the work shows whether a reply was made anew or
 * remembered, so the expected numbers depend on the order of the calls.
 */
import { afterAll, describe, expect, test } from "vitest";
import { testBackend } from "../testing/backend";
import { ENGINES } from "../testing/databases";
import { once } from "./once";

const MINUTE_MS = 60_000;

describe.each(ENGINES.filter(({ skip }) => !skip))("on $engine", async ({ open }) => {
  const { services, clock } = await testBackend({}, await open());
  afterAll(() => services.database.close());

  test("a request that comes again gets the first result, one with other fields its own", async () => {
    let done = 0;
    const save = (fields: { day: string }, ownerKey = "u_one") =>
      once(
        { services, ownerKey, action: "save" },
        { requestId: "r", ...fields },
        async () => ({ made: ++done }),
        MINUTE_MS,
      );

    // The three take their owner's turn one after the other: the first makes 1, the others find it
    // stored.
    const atOnce = await Promise.all([1, 2, 3].map(() => save({ day: "4 March" })));
    expect(atOnce).toEqual([{ made: 1 }, { made: 1 }, { made: 1 }]);
    expect(await save({ day: "10 March" })).toEqual({ made: 2 });
    expect(await save({ day: "4 March" })).toEqual({ made: 1 });
    expect(await save({ day: "4 March" }, "u_other")).toEqual({ made: 3 });

    // A reply is remembered until one minute after it was made, so exactly that minute is enough
    // to forget it.
    clock.now = new Date(clock.now.getTime() + MINUTE_MS);
    expect(await save({ day: "4 March" })).toEqual({ made: 4 });
  });

  test("what failed is tried again", async () => {
    const request = { requestId: "failing" };
    const attempt = (work: () => Promise<object>) =>
      once({ services, ownerKey: "u_one", action: "save" }, request, work);
    // `once` stores a reply only after the work has returned, so the rejection leaves nothing
    // behind for the second attempt to find.
    await expect(attempt(() => Promise.reject(new Error("no")))).rejects.toThrow("no");
    expect(await attempt(async () => ({ ok: true }))).toEqual({ ok: true });
  });
});
