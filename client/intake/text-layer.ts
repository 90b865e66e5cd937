/*
 * Takes the text that a file already carries, without recognition: a text file as it is, a PDF
 * page by page, and other kinds are refused with an error.
 */
import { zmLib } from "../common/libraries";
import { isPdf, kindOf } from "./file-kinds";

async function pdfText(file: File): Promise<string> {
  const reader = await zmLib.pdfReader().catch((cause) => {
    throw new Error("The PDF reader could not be loaded — paste the text instead.", { cause });
  });
  const document = await reader.getDocument({ data: new Uint8Array(await file.arrayBuffer()) }).promise;
  try {
    let text = "";
    for (let number = 1; number <= document.numPages; number++) {
      const { items } = await (await document.getPage(number)).getTextContent();
      // Items without a string count as empty. A PDF of mere pictures therefore gives only white
      // space, not an error.
      text += `${items.map((item) => ("str" in item ? item.str : "")).join(" ")}\n`;
    }
    return text;
  } finally {
    // Also runs when a page fails; nobody waits for it.
    void document.destroy();
  }
}

/** The text that a TXT file or a PDF itself carries. */
export async function extractFileText(file: File): Promise<string> {
  if (kindOf(file) === "text") return file.text();
  if (isPdf(file)) return pdfText(file);
  throw new Error("Unsupported file — use PDF or TXT. Word and Google Docs can save your resume as a PDF.");
}
