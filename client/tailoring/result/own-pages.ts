import type * as PdfReader from "pdfjs-dist";

/** Puts a letter in front of a file whose pages stay as they are: their text, fonts, pictures and links. */
export async function withLetterBefore(
  own: Uint8Array<ArrayBuffer>,
  letter: Uint8Array<ArrayBuffer>,
  { getDocument }: Pick<typeof PdfReader, "getDocument">,
): Promise<Uint8Array<ArrayBuffer>> {
  const opening = getDocument({ data: own });
  try {
    const file = await opening.promise;
    const joined = await file.extractPages([{ document: letter }, { document: null }]);
    // not translated: the reader keeps to itself why it wrote no file, and the person gets the sentence below
    if (!joined) throw new Error("No file was written");
    return new Uint8Array(joined);
  } catch (cause) {
    throw new Error(
      "Your own file is locked or damaged, so the letter cannot go in front of it. Use the new resume instead.",
      { cause },
    );
  } finally {
    void opening.destroy();
  }
}
