/*
 * Checks a cover letter from both sides: joined in front of a résumé as its first section, and
 * parted from it again by `documentsIn`. The sample document stands for the résumé. `letterAlone`
 * is held to a stricter rule, since it picks what the letter's head may say.
 */
import { expect, test } from "vitest";
import type { ResumeDoc } from "../contract/resume";
import { rtSampleDoc } from "../pages/catalogue/sample-document";
import { documentsIn, LETTER_ID, letterAlone, tlWithCoverLetter } from "./cover-letter";
import { isShown } from "./sections";

test("a letter of more paragraphs than its section holds loses none of them", () => {
  const letter = `${"A paragraph.\n\n".repeat(20)}Kind regards\nMara Ellison`;
  const [section] = tlWithCoverLetter(rtSampleDoc(), letter).sections;
  const items = section?.type === "text" ? section.items : [];
  // The letter has 21 paragraphs, 20 alike and the closing. Thirteen keep their own place and the
  // last eight become the fourteenth item, joined by the same blank line that parted them.
  expect(items).toHaveLength(14);
  expect(items.join("\n\n")).toBe(letter);
});

test("letter and résumé each have the contact details, and a letter alone brings no empty résumé", () => {
  const doc = rtSampleDoc();
  const shownIn = (joined: ResumeDoc) =>
    documentsIn(joined).map(({ sections }) => sections.filter(isShown).map(({ id }) => id));
  const contact = doc.sections.filter(({ role }) => role === "contact").map(({ id }) => id);
  // Without this, a sample with no contact section would let the expectations below pass while
  // proving nothing about contact details.
  expect(contact).not.toEqual([]);
  expect(shownIn(tlWithCoverLetter(doc, "Dear team"))).toEqual([
    [LETTER_ID, ...contact],
    doc.sections.filter(isShown).map(({ id }) => id),
  ]);
  expect(shownIn(letterAlone(doc, "Dear team"))).toEqual([[LETTER_ID, ...contact]]);
});

test("the head of a letter alone says who writes, and nothing that was not read whole", () => {
  const { identity, ...doc } = rtSampleDoc();
  const own = ["ann@example.org", "0171 555 0126", "Lindenweg 4, 04668 Grimma"];
  const others = ["10570", `${identity.name}, Lindenweg 4`, "Line: ann", "0171 555 0199"];
  // The details to leave out stand between the phone number and the address, so a plain cut from
  // either end fails. The second number loses to the first, and the others are no address: no
  // letter, the name in front, a colon.
  const items = [...own.slice(0, 2), ...others, ...own.slice(2)];
  const sections: ResumeDoc["sections"] = [
    { id: "c", type: "contact", role: "contact", title: "", column: "main", items },
  ];
  const name = `${identity.name} (Da)`;
  const letter = letterAlone({ ...doc, identity: { ...identity, name }, sections }, "Dear team");
  expect(letter.identity).toMatchObject({ name: identity.name, headline: "" });
  expect(letter.sections.at(-1)).toMatchObject({ items: own });
});
