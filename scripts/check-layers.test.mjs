/*
 * Tries the layer rules on short sources written into tables, each paired with a path that decides
 * its layer. The first table judges one file at a time, by its place and its imports; the second
 * judges three files together, for circles and for ways from the client to zod.
 */
import { expect, test } from "vitest";
import { faultsOfGraph, faultsOfImports } from "./check-layers.mjs";

// The order in `ORDER` decides: evidence stands before writing, so pen.ts may import facts.ts, but
// cards.ts may not import pen.ts. Rows with an empty source fail by their folder alone.
test.each([
  ["client/jobs/list/Card.tsx", 'import { Icon } from "../../kit/icons";', 0],
  ["client/pages/header.ts", 'import { hint } from "../access/hint";', 0],
  ["backend/app.ts", 'import { ROLES } from "../core/access/roles";', 0],
  ["core/contract/jobs.ts", 'import { z } from "zod";', 0],
  ["client/kit/icons.tsx", 'import type { Job } from "../jobs/data";', 1],
  ["client/jobs/data.ts", 'const late = () => import("../app/App");', 1],
  ["client/jobs/data.ts", 'type Late = typeof import("../app/App");', 1],
  ["client/jobs/data.ts", 'import.meta.glob("../*/offer.ts", { eager: true });', 1],
  ["client/app/App.tsx", 'import "../../backend/app";', 1],
  ["backend/app.ts", 'export { local } from "../client/common/storage";', 1],
  ["core/writing/pen.ts", 'import type { Facts } from "../evidence/facts";', 0],
  ["core/evidence/cards.ts", 'import { Pen } from "../writing/pen";', 1],
  ["core/text/plural.ts", 'import { local } from "../client/common/storage";', 1],
  ["core/text/plural.ts", 'import {\n  useState,\n} from "react";', 1],
  ["client/account/AccountScreen.tsx", 'import { App } from "../app/App";', 1],
  ["backend/ats/actions.ts", 'import { action } from "../actions/action";', 0],
  ["backend/actions/function.ts", 'import { atsActions } from "../ats/actions";', 1],
  ["backend/store/files.ts", 'import { Refusal } from "../http/refusal";', 1],
  ["client/ats/area.ts", 'import { backend } from "../access/testing/backend-double";', 1],
  ["client/extras/Screen.tsx", "", 1],
  ["backend/utils.ts", "", 1],
  ["core/misc/words.ts", "", 1],
])("%s with %j has %i faults", (path, source, faults) => {
  expect(faultsOfImports({ path, source })).toHaveLength(faults);
});

// A type-only link ends a way to zod, while a late import carries it on. For a circle a type-only
// import is enough, as the last row shows.
test.each([
  ['import type { Row } from "../core/a";', 'export type { Job } from "./b";', []],
  ['import {\n  row,\n} from "../core/a";', 'import type { Job } from "./b";', []],
  ['import { row } from "../core/a";', 'export { job } from "./b";', ["client/Card.tsx → core/a.ts → core/b.ts → zod"]],
  ['const late = () => import("../core/b");', "", ["client/Card.tsx → core/b.ts → zod"]],
  [
    'import "../core/a";',
    'import type { Props } from "../client/Card";',
    ["client/Card.tsx → core/a.ts → client/Card.tsx"],
  ],
])("a card with %j and its import with %j: %j", (card, a, ways) => {
  // b.ts takes zod in each row, so only the two given sources decide whether the card reaches it.
  const sources = { "client/Card.tsx": card, "core/a.ts": a, "core/b.ts": 'import { z } from "zod";' };
  const files = Object.entries(sources).map(([path, source]) => ({ path, source }));
  // Keeps what follows the first colon, the way itself, so the wording before it can change
  // freely.
  expect(faultsOfGraph(files).map((fault) => fault.split(": ")[1])).toEqual(ways);
});
