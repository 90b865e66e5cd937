import { expect, test } from "vitest";
import { wordText } from "./read-docx";

test("a Word document gives its lines, and its entities once", () => {
  const markup =
    '<w:p><w:pPr><w:b/></w:pPr><w:r><w:t>Anna   Schmidt</w:t></w:r></w:p><w:p w:rsid="1"><w:t>Buyer</w:t><w:tab/><w:t>R&amp;amp;D &amp;lt; 3</w:t></w:p>';
  expect(wordText(markup)).toBe("Anna Schmidt\n\nBuyer\nR&amp;D &lt; 3");
});
