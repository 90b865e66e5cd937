import { type TokenHandler, Tokenizer, TokenizerMode } from "parse5";

export interface MarkupReader {
  begin(tag: string): void;
  end(tag: string): void;
  characters(text: string): void;
}

/** Never text. The tokenizer has to be told where to stop reading tags. */
const UNSEEN = new Set(["script", "style", "iframe", "noembed", "noframes", "textarea", "title", "xmp", "template"]);

/**
 * Tells of a stranger's markup piece by piece: a browser's tree of markup that was made to be hostile would fill the
 * memory. Names of tags come in small letters, in XML too.
 */
export function readMarkup(markup: string, form: "html" | "xml", reader: MarkupReader): void {
  let unseen = "";
  const onCharacter: TokenHandler["onCharacter"] = ({ chars }) => {
    if (!unseen) reader.characters(chars);
  };
  const ignore = () => {};
  const tokenizer: Tokenizer = new Tokenizer(
    {},
    {
      onStartTag({ tagName, selfClosing }) {
        if (form === "html" && UNSEEN.has(tagName)) {
          unseen = tagName;
          tokenizer.state = TokenizerMode.RAWTEXT;
          return;
        }
        reader.begin(tagName);
        if (form === "xml" && selfClosing) reader.end(tagName);
      },
      onEndTag({ tagName }) {
        if (tagName === unseen) unseen = "";
        else reader.end(tagName);
      },
      onCharacter,
      onWhitespaceCharacter: onCharacter,
      onNullCharacter: ignore,
      onComment: ignore,
      onDoctype: ignore,
      onEof: ignore,
    },
  );
  // In HTML a CDATA section is a comment.
  tokenizer.inForeignNode = form === "xml";
  tokenizer.write(markup, true);
}
