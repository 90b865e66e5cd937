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

test("a job that we could not read is shown as the text has it, once asked for, and nothing else is taken", async () => {
  const ownerKey = newKey("u_");
  const sender = { network: "10.0.0.1", ownerKey, isSignedIn: false };
  const asker = { services, ownerKey, sender, runId: "", action: "ce_career" };
  model.plays = () => ({ 1: { title: "Picker Packer", employer: "Olive Farm", dates: "1999" } });
  const sure = { ...ROLE, doubts: [] };
  const expected = { roles: [{ ...ROLE, title: "Picker Packer", organisation: "Olive Farm" }, sure] };
  expect(await readWhereUnsure(asker, TEXT, { roles: [ROLE, sure] })).toEqual(expected);
  model.plays = () => ({ 1: { title: "Farm Manager", employer: "Globex", dates: "" } });
  expect(await readWhereUnsure(asker, TEXT, { roles: [ROLE, sure] })).toEqual(expected);
  expect(await readWhereUnsure(asker, `${TEXT}.`, { roles: [ROLE] })).toEqual({ roles: [ROLE] });
});
