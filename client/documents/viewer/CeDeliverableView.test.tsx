/*
 * Renders the viewer of a document with its pages, dialogs and backend replaced by doubles, and
 * drives it as a person would, by role and label. The tests cover what must last and what must
 * not: a chosen face, a typed wording and an open field survive a new render, while the editor and
 * the media viewer end together. Components that the viewer finds at run time are put in place
 * with publish before the step that needs them.
 */
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { designOf } from "../../../core/pages/normalize";
import { backendDouble } from "../../access/testing/backend-double";
import { publish } from "../../common/surface";
import { ZMMedia } from "../../kit/viewer/viewer";
import type { CeTemplateDialogProps } from "../../templates/dialog/props";
import { documentOf, resumeContent } from "../testing/documents";
import { CeDeliverableView } from "./CeDeliverableView";

// The double prints only its title, which shown() reads to tell which face is on view; without a
// title it counts as the resume.
vi.mock("../../templates/frame/CeTemplatePages", () => ({
  CeTemplatePages: ({ title = "Resume" }) => <p>The pages: {title}</p>,
}));
// Without a factory, the module's functions become mocks that do nothing, so no real printing
// starts.
vi.mock("../../templates/frame/print");

afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

const host = { cards: [], onClose: () => {}, onUpdated: () => {} };
const press = (name: string | RegExp, role = "button") => fireEvent.click(screen.getByRole(role, { name }));
const shown = () => screen.getByText(/^The pages: /).textContent?.replace("The pages: ", "");

test("the face that the host asks for holds until the person picks another, and needs a letter", () => {
  const del = documentOf("tailored_resume", resumeContent(), { coverLetter: { text: "Hello" } });
  const face = { v: "letter" } as const;
  const { rerender } = render(<CeDeliverableView {...host} del={del} face={face} />);
  expect(shown()).toBe("Cover letter");
  press("Cover letter + resume");
  // The same face object is passed again, so the person's choice still holds.
  rerender(<CeDeliverableView {...host} del={del} face={face} />);
  expect(shown()).toBe("Cover letter + resume");
  // A copy with equal content is a new request from the host, because the view compares the record
  // by identity. It overrides the choice.
  rerender(<CeDeliverableView {...host} del={del} face={{ ...face }} />);
  expect(shown()).toBe("Cover letter");
  // This document has no letter, so the request for one falls back to the resume.
  rerender(<CeDeliverableView {...host} del={documentOf("recruiter_resume", resumeContent())} face={face} />);
  expect(shown()).toBe("Resume");
});

test("a PDF that went to the print dialog is not called downloaded", async () => {
  // The server refuses the PDF, which leads the download to the print dialog; the message must say
  // so.
  backendDouble({ ce_resume_pdf: { status: 503, error: "No printer" } });
  render(<CeDeliverableView {...host} stage del={documentOf("tailored_resume", resumeContent())} />);
  expect(screen.getByRole("button", { name: "Edit" })).toHaveProperty("disabled", true);
  press("Save as");
  press(/^PDF/, "menuitem");
  expect(await screen.findByText(/print dialog opened instead/)).toBeTruthy();
});

test("a wording that could not be saved stays in its field", async () => {
  const backend = backendDouble({ ce_change_edit: { status: 500, error: "Not now." } });
  const change = { original: "Did", new: "Led", reason: "", source: "" };
  // Only the second change needs approval, hence "To check (1)". The index sent below is 1, its
  // position in the whole log and not among the changes to check.
  const del = documentOf("recruiter_resume", resumeContent(), {
    change_log: [change, { ...change, approvalRequired: true }],
  });
  render(<CeDeliverableView {...host} del={del} />);
  press("To check (1)");
  press(/^Change this wording/);
  fireEvent.change(screen.getByLabelText("New wording"), { target: { value: "Ran" } });
  press("Save wording");
  expect((await screen.findByRole("alert")).textContent).toBe("Not now.");
  expect(backend.last("ce_change_edit")?.body).toMatchObject({ index: 1, text: "Ran" });
  // The failed request must not cost the person the wording already typed.
  expect(screen.getByLabelText("New wording")).toHaveProperty("value", "Ran");
});

test.each([false, true])(
  "what a language model worded is counted beside the ways to save, with the way to it; on the stage: %s",
  (stage) => {
    const change = { original: "Did", new: "Led", reason: "", source: "", approvalRequired: true, plain: "Did" };
    // The first change has new equal to plain, so it does not count as worded by a model. The
    // second differs, "Led" against "Did", and the letter adds one text, which makes 2.
    const del = documentOf("tailored_resume", resumeContent(), {
      change_log: [{ ...change, new: "Own", plain: "Own" }, change],
      coverLetter: { text: "Hello", worded: [{ text: "I led.", facts: ["Did"] }] },
    });
    // Simulated DOMs such as jsdom do not implement this method, so a mock takes its place for the
    // jump to the texts.
    Element.prototype.scrollIntoView = vi.fn();
    render(<CeDeliverableView {...host} stage={stage} del={del} />);
    expect(screen.getByText("A language model worded 2 texts of this document.")).toBeTruthy();
    press("Read them first");
    // The jump has to move the keyboard focus too, and to the change that counts, not to the first
    // in the log.
    expect(document.activeElement?.textContent).toContain("Led");
    expect(screen.getByText("I led.")).toBeTruthy();
  },
);

test("a design is put on the words that another tab has saved meanwhile", async () => {
  const newer = documentOf("recruiter_resume", resumeContent("Mara Lind"), { revision: 2 });
  // The double holds revision 2 while the view starts from revision 1. A save based on 1 is
  // answered with 409 and the newer document; one based on 2 goes through.
  const backend = backendDouble({
    ce_save_document: ({ baseRevision }) => ({
      deliverable: newer,
      ...(baseRevision !== newer.revision && { status: 409, error: "Stale.", code: "stale_revision" }),
    }),
  });
  // Draws nothing but records its props, so the test can call onApply as the dialog would.
  const dialog = vi.fn((_: CeTemplateDialogProps) => null);
  publish({ CeTemplateDialog: dialog });
  render(<CeDeliverableView {...host} del={documentOf("recruiter_resume", resumeContent())} />);
  press("Change the design");
  const template = designOf({ name: "Picked" });
  await dialog.mock.lastCall?.[0].onApply(template, null);
  // The last save must join both sides: the name from the newer document and the design that was
  // just picked.
  expect(backend.last("ce_save_document")?.body.doc).toMatchObject({ identity: { name: "Mara Lind" }, template });
});

test("from the stage the editor borrows the media viewer, and neither outlives the other", () => {
  const editor = vi.fn(() => null);
  publish({ CeDocEditor: editor });
  const closed = vi.spyOn(ZMMedia, "close");
  const { unmount } = render(
    <CeDeliverableView {...host} stage del={documentOf("recruiter_resume", resumeContent())} />,
  );
  press("Edit");
  // React calls a function component with its props and a second argument, which is undefined
  // here; the list of arguments therefore has two entries.
  expect(editor.mock.lastCall).toMatchObject([
    { mediaPlayer: true, portalTarget: ZMMedia.workspaceMount() },
    undefined,
  ]);

  // Forgets the renders so far, so that a render after the viewer has closed would be noticed.
  editor.mockClear();
  act(() => ZMMedia.close());
  expect(editor).not.toHaveBeenCalled();

  press("Edit");
  // The earlier close is already counted by the spy; clearing it leaves only the one that
  // unmounting causes.
  closed.mockClear();
  unmount();
  expect(closed).toHaveBeenCalledOnce();
});

/**
 * React does not control the value, so it lives in the DOM node alone and would be lost if the
 * field were mounted anew.
 */
const MessageField = () => <input aria-label="Message" />;

test("what is open from a document stays as it is when the frame around the document changes", () => {
  publish({ CeOpportunityEntry: MessageField });
  const del = documentOf("tailored_resume", resumeContent());
  const { rerender } = render(<CeDeliverableView {...host} stage del={del} />);
  fireEvent.change(screen.getByLabelText("Message"), { target: { value: "Half a sen" } });
  // Leaving out stage swaps the stage for the card. The half-typed text stays only if the field
  // moves along with its node.
  rerender(<CeDeliverableView {...host} del={del} />);
  expect(screen.getByLabelText("Message")).toHaveProperty("value", "Half a sen");
});
