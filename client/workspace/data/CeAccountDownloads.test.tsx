/*
 * Checks the wording of the document list at the edges of the keeping period, and the message
 * after a package download. The backend and the published download function are replaced by
 * doubles before rendering, and the tests read what the page then shows.
 */
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import { backendDouble } from "../../access/testing/backend-double";
import { publish } from "../../common/surface";
import { CeAccountDownloads } from "./CeAccountDownloads";

afterEach(cleanup);

/**
 * The age also serves as the id, which keeps the two documents of a test apart. A day has
 * 86,400,000 milliseconds, and fractions of a day work too.
 */
const madeAgo = (days: number) => ({
  id: String(days),
  title: "Resume",
  created_at: new Date(Date.now() - days * 86_400_000),
});

// The warning starts between 334 and 335 days. Half a day before the end still counts as 1 day,
// and at 365 the year is over. The fresh document comes first, so the second line is the one to
// read, and the warning must follow the older of the two.
test.each([
  [334, /available until [^—]+$/, /^$/],
  [335, /— 30 days left$/, /has 30 days left/],
  [364.5, /— 1 day left$/, /has 1 day left/],
  [365, /past its year, deleted on the next sweep$/, /is past its year/],
])("a document made %d days ago says how long it stays", async (days, line, warning) => {
  backendDouble({ ce_documents: { documents: [madeAgo(1), madeAgo(days)] } });
  render(<CeAccountDownloads go={() => {}} />);
  expect((await screen.findAllByRole("listitem"))[1]?.textContent).toMatch(line);
  expect(screen.queryByRole("alert")?.textContent ?? "").toMatch(warning);
});

test.each([
  [5, 2, "Downloaded 5 items; 2 could not be added this time — contents.md says which."],
  [0, 0, "Nothing is ready yet, so the archive would be empty."],
])("a package with %d items inside and %d skipped says so", async (inside, skipped, told) => {
  backendDouble({ ce_documents: { documents: [madeAgo(1)] } });
  publish({ ceDownloadPackage: async () => ({ inside, skipped, files: inside }) });
  render(<CeAccountDownloads go={() => {}} />);
  fireEvent.click(await screen.findByRole("button", { name: "Download package (ZIP)" }));
  await screen.findByText(told);
});
