/*
 * Types into the field for résumé lines and checks two things: the place shown for each line, and
 * the text handed to the host, in which lines are stored with their places. The host mirrors its
 * value into a module variable, so tests can read what would be saved and can mount the field
 * again on the same answer. The places come from a backend double and are awaited before anything
 * is typed.
 */
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { afterEach, expect, test } from "vitest";
import type { LinePlace, LinePurpose } from "../../../core/contract/answer-line";
import { ceClearEvidenceState } from "../../access/evidence-state";
import { backendDouble } from "../../access/testing/backend-double";
import { LineField } from "./LineField";

afterEach(() => {
  cleanup();
  // Host starts from this variable, so without the reset the next test would begin with the last
  // one's answer.
  answer = "";
  ceClearEvidenceState();
});

const job = (title: string, organisation: string, ...years: [number, number]): LinePlace => {
  return { name: `${title}, ${organisation}`, title, organisation, isJob: true, years };
};
/**
 * A line about 2015 fits Cook (2014 to 2018) and not Baker (from 2019); a line without a year
 * falls to Baker in these tests.
 */
const JOBS = [job("Baker", "Adler", 2019, 9999), job("Cook", "Rigg", 2014, 2018)];

let answer = "";
type HostProps = { becomes: LinePurpose; thing?: string; isForLetter?: boolean };
function Host(props: HostProps) {
  const [value, setValue] = useState(answer);
  answer = value;
  return <LineField question="Rye?" {...{ ...props, value }} onChange={setValue} />;
}

async function show(places: LinePlace[], becomes: LinePurpose = "deed", thing = "") {
  backendDouble({ ce_line_places: { places }, ce_answer_options: { options: {} } });
  render(<Host {...{ becomes, thing }} />);
  // The places arrive after the field.
  await act(() => new Promise((done) => setTimeout(done)));
}
const field = () => screen.getByLabelText<HTMLTextAreaElement>("Rye?");
const type = (value: string) => fireEvent.change(field(), { target: { value } });
const place = () => screen.getByRole<HTMLSelectElement>("combobox", { name: "Goes under" });

test("the place of a line follows what is typed, until it is chosen", async () => {
  await show(JOBS);
  // The space at the end must come back from the stored form, or nobody could type the next word.
  type("Baked 200 loaves ");
  expect([field().value, place().value]).toEqual(["Baked 200 loaves ", "Baker, Adler"]);
  type("Baked 200 loaves in 2015");
  expect(place().value).toBe("Cook, Rigg");
  type("Excel and SAP");
  expect(place().selectedOptions[0]?.textContent).toBe("Skills");
  type("Baked 200 loaves");
  fireEvent.change(place(), { target: { value: "Nowhere" } });
  // The year would now suggest Cook, but the choice holds: there is still one line, so it is
  // matched by position.
  type("Baked 300 loaves in 2015");
  expect(answer).toBe("Nowhere: “Baked 300 loaves in 2015”");
  // A plain no is stored as typed, with neither place nor quotation marks.
  type("No, never");
  screen.getByText(/counts as a no/);
  expect(answer).toBe("No, never");
});

test("each of several lines has its own place, which stays with it", async () => {
  await show(JOBS);
  type("Baked 200 loaves\nBoned fish in 2015");
  const places = () => screen.getAllByRole<HTMLSelectElement>("combobox").map(({ value }) => value);
  expect(places()).toEqual(["Baker, Adler", "Cook, Rigg"]);
  fireEvent.change(screen.getByRole("combobox", { name: "Baked 200 loaves" }), { target: { value: "Skills" } });
  // With three lines instead of two, position no longer identifies a line, so the chosen place is
  // found again by the unchanged text.
  type("Baked 200 loaves\nBoned fish in 2015\nIced 40 cakes");
  expect(places()).toEqual(["Skills", "Cook, Rigg", "Baker, Adler"]);
  expect(answer).toBe("Skills: “Baked 200 loaves”\nCook, Rigg: “Boned fish in 2015”\nBaker, Adler: “Iced 40 cakes”");
});

test("what was told for a letter stands in no resume until its place is chosen", async () => {
  backendDouble({ ce_line_places: { places: JOBS }, ce_answer_options: { options: {} } });
  render(<Host becomes="deed" isForLetter />);
  await act(() => new Promise((done) => setTimeout(done)));
  type("Baked 200 loaves\nTrained two apprentices");
  expect(screen.queryByRole("combobox")).toBeNull();
  expect(answer).toBe("Letter: “Baked 200 loaves\nTrained two apprentices”");
  // Unmounts without clearing the answer, so the field shown next, no longer for a letter, opens
  // on the lines stored for it.
  cleanup();
  await show(JOBS);
  const [loaves] = screen.getAllByRole<HTMLSelectElement>("combobox");
  expect(loaves?.selectedOptions[0]?.textContent).toBe("Only in the letter");
  fireEvent.change(loaves as HTMLSelectElement, { target: { value: "Baker, Adler" } });
  // Neighbours in one place shared a single quotation before; once the places differ, each line
  // gets its own.
  expect(answer).toBe("Baker, Adler: “Baked 200 loaves”\nLetter: “Trained two apprentices”");
});

test("a row that is only a no is said to be left out", async () => {
  await show(JOBS.slice(0, 1));
  type("Baked 200 loaves\nNever used a deck oven");
  expect(screen.getByText(/is left out/).parentElement?.textContent).toMatch(/^Never used a deck oven/);
});

test("with one job nothing is chosen, but for a line of another time", async () => {
  await show(JOBS.slice(0, 1));
  type("Baked 200 loaves");
  expect(screen.queryByRole("combobox")).toBeNull();
  // The only job starts in 2019, so 2011 lies outside it, and the select appears with no job
  // chosen.
  type("Baked 200 loaves in 2011");
  expect(place().value).toBe("Nowhere");
});

test("a yes to a licence shows what the résumé will list", async () => {
  // A licence uses the plain field, and with no places there is no select either.
  await show([], "paper", "Forklift licence");
  type("Yes, since 2021");
  screen.getByText("Forklift licence (2021)");
  // There is nothing to draft or to pick from.
  expect(screen.queryAllByRole("button")).toEqual([]);
});
