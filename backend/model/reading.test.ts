/*
 * Runs readWhereUnsure against a local model server and a test backend, to see when a doubtful job
 * gets a question beside it. One owner key serves all its reads, so a later read can find the
 * answer kept by an earlier one.
 */
import { afterAll, expect, test } from "vitest";
import type { CareerEntry } from "../../core/contract/career";
import { newKey } from "../sign-in/tokens";
import { testBackend } from "../testing/backend";
import { readWhereUnsure } from "./reading";
import { modelServer } from "./testing/model-server";

const model = await modelServer("gone");
const { services } = await testBackend(model.settings);
afterAll(() => {
  model.close();
  return services.database.close();
});

const TEXT = "Olive Farm Perth picker packer 2019 - 2021\nPacked olives";
const ROLE: CareerEntry = {
  from: ["1"],
  title: "Olive Farm Perth picker packer",
  organisation: "",
  place: "",
  dates: "2019 – 2021",
  doubts: ["organisation"],
  lines: ["Packed olives"],
};

test("a job that we could not read is asked about in the words of its own lines, and stays as it was read", async () => {
  const ownerKey = newKey("u_");
  const sender = { network: "10.0.0.1", ownerKey, isSignedIn: false };
  const asker = { services, ownerKey, sender, runId: "", action: "ce_career" };
  model.plays = () => ({ 1: { title: "Picker Packer", employer: "Olive Farm", dates: "1999" } });
  const sure = { ...ROLE, doubts: [] };
  const asked = { title: "Picker Packer", organisation: "Olive Farm", dates: ROLE.dates };
  const read = (text: string) => readWhereUnsure(asker, { roles: [ROLE, sure] }, () => text);
  expect(await read(TEXT)).toEqual({ roles: [{ ...ROLE, asked }, sure] });
  // The text is the same, so its hash finds the kept answer and this new one goes unheard.
  model.plays = () => ({ 1: { title: "Farm Manager", employer: "Globex", dates: "" } });
  expect(await read(TEXT)).toEqual({ roles: [{ ...ROLE, asked }, sure] });
  // The added dot makes a new key, so the model is asked. Farm Manager and Globex are not in the
  // lines, the role's own values replace them, and with no difference left `asked` is not added.
  expect(await read(`${TEXT}.`)).toEqual({ roles: [ROLE, sure] });
});
