/*
 * Runs the career page against a small backend that remembers saved careers, and checks both the
 * screen and the last career sent. `open` renders the page and returns the backend with a reader
 * of that career. Some tests unmount the page and open it again to show that unsaved typing
 * survives. Entries are found by the start of their button's name, which is the printed title.
 */
import { cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import type { Career, CareerEntry } from "../../../core/contract/career";
import { backendDouble } from "../../access/testing/backend-double";
import { press, type } from "../../common/testing/hands";
import { OUT_OF_ORDER } from "../testing/records";
import { CeCareer } from "./CeCareer";

// The test's page has no layout.
Element.prototype.scrollIntoView = () => {};

afterEach(cleanup);

/**
 * Builds an entry without doubts or lines; `fields` comes last and so overrides the defaults.
 */
const entryOf = (id: string, title: string, fields: Partial<CareerEntry> = {}): CareerEntry => ({
  from: [id],
  title,
  organisation: `${title}'s employer`,
  place: "",
  dates: "2015 – 2018",
  doubts: [],
  lines: [],
  ...fields,
});

const ASKED = { title: "Receptionist", organisation: "Grand Hotel", dates: "" };

/**
 * Each job serves a case: three lines to split, a plain job to join, a doubtful one with another
 * reading, and one printed differently from how it was read. `of` must not be empty, or the page
 * renders nothing.
 */
const CAREER: Career = {
  person: { name: "Ann Lee", headline: "", place: "", email: "ann@example.org", phone: "+44 20 7946 0000" },
  roles: [
    entryOf("roles 0", "Nurse", { lines: ["Led a ward", "Ran the nights", "Washed patients"] }),
    entryOf("roles 1", "Porter"),
    entryOf("roles 2", "Kept the desk", {
      organisation: "",
      dates: "",
      doubts: ["organisation", "period"],
      asked: ASKED,
    }),
    entryOf("roles 3", "Cooked for ninety", {
      printed: { title: "Cook", below: "Canteen, Hull", dates: "2011" },
      form: { title: "Cook", organisation: "Canteen", place: "Hull", dates: "2011", lines: ["Cooked for ninety"] },
    }),
  ],
  education: [],
  lists: [{ from: "list 4", heading: "Can do", items: ["Baking, also", "Sewing"], isLeftOut: false }],
  leftOut: { roles: [], education: [] },
  isSettled: false,
  of: "digest",
};

/** A backend that keeps what it is sent, unless an entry has dates that it cannot read. */
function open() {
  // Each call starts from `CAREER` again, so nothing saved before carries over through the
  // backend.
  let kept = CAREER;
  const backend = backendDouble({
    ce_career: () => ({ career: kept }),
    ce_career_save({ career }) {
      const sent = career as Career;
      if (sent.roles.some(({ dates }) => dates === "long ago")) return { status: 400, error: "Unreadable dates." };
      kept = sent;
      return { career: kept, profile: {} };
    },
  });
  render(<CeCareer resumeText="" />);
  return { backend, sent: () => backend.last("ce_career_save")?.body.career as Career };
}

/**
 * Waits, because the career arrives only after the first render.
 */
const pressLater = async (name: RegExp) => fireEvent.click(await screen.findByRole("button", { name }));

test("a promotion is two entries: what cannot be saved stands beside them, and outlives a look at another step", async () => {
  open();
  await pressLater(/^Nurse/);
  press("Split in two");
  await screen.findByText("Second entry");
  // Both halves of a split show the same labels, so index 1 is the second entry. It queries the
  // page anew at each call and therefore also works after reopening.
  const second = (label: string) => screen.getAllByLabelText(label)[1] as HTMLElement;
  type(second("Job title"), "Care Assistant");
  type(second("Dates"), "long ago");
  fireEvent.click(screen.getByRole("checkbox", { name: "Ran the nights" }));
  press("All correct");
  const fault = await screen.findByText("Unreadable dates.");
  // The error belongs in the list item of the field that caused it, not at the foot of the page.
  expect(fault.closest("li")).toBe(second("Dates").closest("li"));
  cleanup();

  // The save was refused and this backend is new, so the text found next can only come from the
  // corrections kept on the page's side.
  const { sent } = open();
  await screen.findByDisplayValue("Care Assistant");
  type(second("Dates"), "2012 – 2015");
  press("All correct");
  await screen.findByText(/are confirmed/);
  // Both halves keep the id "roles 0": `from` tells where an entry came from and is not unique to
  // it.
  expect(sent()).toMatchObject({
    isSettled: true,
    roles: [
      { from: ["roles 0"], title: "Nurse", lines: ["Led a ward"] },
      { from: ["roles 0"], title: "Care Assistant", lines: ["Ran the nights", "Washed patients"] },
      { title: "Porter" },
      { title: "Kept the desk" },
      { title: "Cooked for ninety" },
    ],
  });
});

test("a line that was taken for a job joins the one above it, and what is left out can be taken back", async () => {
  const { backend, sent } = open();
  await pressLater(/^Kept the desk/);
  // Item 0 is the person. The desk job is third in the career but stands next, as doubtful entries
  // come first.
  expect(screen.getAllByRole("listitem")[1]?.textContent).toContain("No employer found");
  press("Join with “Porter”");
  press("Save");
  await waitFor(() => expect(sent().roles).toHaveLength(3));
  // The upper job keeps its title, the lower one's title becomes a line, and `from` holds the ids
  // of both.
  expect(sent().roles[1]).toMatchObject({ from: ["roles 1", "roles 2"], title: "Porter", lines: ["Kept the desk"] });

  await pressLater(/^Nurse/);
  press("Leave out");
  await screen.findByText("Left out:");
  // Swapped in after the leaving out has succeeded, so only the taking back is refused.
  backend.replies.ce_career_save = OUT_OF_ORDER;
  press("Take it back");
  await screen.findByText(OUT_OF_ORDER.error);
  // This is the refused request: joining made four jobs three, leaving out made two, and taking
  // back asks for three again. The screen still has to show the job as left out.
  expect(sent()).toMatchObject({ roles: { length: 3 }, leftOut: { roles: [] } });
  screen.getByText("Left out:");
});

test("another reading of a job is a question, and taken by nobody but its owner", async () => {
  const { sent } = open();
  await pressLater(/Is it “Receptionist · Grand Hotel”\?/);
  press("Use “Receptionist · Grand Hotel”");
  press("Save");
  // Showing doubtful entries first does not reorder what is saved, so the job is still at index 2.
  await waitFor(() => expect(sent().roles[2]).toMatchObject({ title: "Receptionist", organisation: "Grand Hotel" }));
});

test("a job shows what documents print, and its form holds what was done there, a point a line", async () => {
  const { sent } = open();
  // The button shows `printed`, not the entry's own title "Cooked for ninety".
  await pressLater(/^Cook Canteen, Hull *2011/);
  const points = screen.getByLabelText<HTMLTextAreaElement>("What you did there");
  expect(points.value).toBe("Cooked for ninety");
  type(points, "Cooked for ninety children\n\nBaked bread");
  press("Save");
  const lines = ["Cooked for ninety children", "Baked bread"];
  // The blank line typed between the two points is dropped, and "Hull" comes from `form`, since
  // the entry's own place is empty.
  await waitFor(() => expect(sent().roles[3]).toMatchObject({ title: "Cook", place: "Hull", lines, isTyped: true }));
});

test("a list is typed an item a line, outlives a look at another step, and can be left out", async () => {
  open();
  await pressLater(/^Can do/);
  type(screen.getByLabelText("Heading"), "Skills");
  type(screen.getByLabelText("Items"), "Sewing\nBaking");
  cleanup();

  const { sent } = open();
  await screen.findByDisplayValue("Skills");
  press("Save");
  await waitFor(() => expect(sent().lists).toMatchObject([{ heading: "Skills", items: ["Sewing", "Baking"] }]));
  await pressLater(/^Skills/);
  press("Leave out");
  await screen.findByText("Left out:");
  // A list that is left out stays in `lists` with a flag, whereas a job moves to `leftOut`.
  expect(sent().lists).toMatchObject([{ heading: "Skills", isLeftOut: true }]);
  press("Take it back");
  await screen.findByRole("button", { name: /^Skills/ });
});
