// Typing in the tailored page. Each of its texts is a field of its own: what is typed cannot get between them, and one
// that is emptied stays where it was.
import { lettersOf } from "../../../core/text/words";
import { sayNow } from "../../common/lang";

const TEXTS = ".co, .loc, .dt, .sglabel, h1, h2, h3, p, li";
/** The Enter key begins another one of these. */
const LINES = "li, .profile, .tags";
/** Their name and their headings hold a résumé together: emptied, they come back. */
const NEEDED = "h1, h2";

const STYLE_ID = "tl-typing";
const STYLE = `body{outline:0}
.page [contenteditable]{background:#f6f4ef;border-radius:2px}
.page [contenteditable]:focus{outline:2px solid #b45309;outline-offset:2px}
.page span[contenteditable]{display:inline-block;min-width:2em}
.page .dt{flex:none}
[data-lacks]:not(:focus):empty::before{content:attr(data-lacks);color:#6b7280}`;

const isBlank = (element: Element) => !element.textContent?.trim();

/** Where the résumé names no employer or no dates, they can still be written. */
function addLacking(page: Document): void {
  const add = (parent: Element | null, name: string, label: string) => {
    const text = page.createElement("span");
    text.className = name;
    text.dataset.lacks = label;
    if (name === "co") parent?.prepend(text);
    else parent?.append(text);
  };
  for (const row of page.querySelectorAll(".rmeta")) {
    if (!row.querySelector(".co")) add(row.firstElementChild, "co", sayNow("Employer", {}));
    if (!row.querySelector(".dt")) add(row, "dt", sayNow("Dates", {}));
  }
}

function makeField(text: HTMLElement): void {
  try {
    text.contentEditable = "plaintext-only";
  } catch {
    // An older browser; what it pastes with its form is read as text all the same.
    text.contentEditable = "true";
  }
}

/** What stands behind the caret goes into the new line. */
function breakLine(line: HTMLElement, selection: Selection): void {
  const next = line.cloneNode() as HTMLElement;
  const rest = selection.getRangeAt(0);
  rest.deleteContents();
  rest.setEnd(line, line.childNodes.length);
  next.append(rest.extractContents());
  line.after(next);
  next.focus();
  selection.collapse(next, 0);
}

function joinToLineBefore(line: HTMLElement, before: HTMLElement, selection: Selection): void {
  const joint = before.childNodes.length;
  before.append(...line.childNodes);
  line.remove();
  before.focus();
  selection.collapse(before, joint);
}

function isAtStart(line: HTMLElement, selection: Selection): boolean {
  if (!selection.isCollapsed) return false;
  const before = selection.getRangeAt(0).cloneRange();
  before.setStart(line, 0);
  return !before.toString();
}

function pressed(event: KeyboardEvent): void {
  const text = (event.target as Element).closest<HTMLElement>(TEXTS);
  const selection = text?.ownerDocument.getSelection();
  if (!text || !selection?.rangeCount || event.isComposing) return;
  // Some browsers lose the caret instead, for the body around the field can be edited too.
  if (event.key.toLowerCase() === "a" && (event.ctrlKey || event.metaKey)) {
    event.preventDefault();
    selection.selectAllChildren(text);
  }
  const isLine = text.matches(LINES);
  if (event.key === "Enter") {
    event.preventDefault();
    if (isLine) breakLine(text, selection);
  }
  const before = text.previousElementSibling as HTMLElement | null;
  if (event.key === "Backspace" && isLine && before?.matches(LINES) && isAtStart(text, selection)) {
    event.preventDefault();
    joinToLineBefore(text, before, selection);
  }
}

/** The voice agent knows by the body that a page can be typed in. Nobody else may type between its texts. */
function openBody({ body }: Document): void {
  body.contentEditable = "true";
  for (const sheet of body.children) sheet.setAttribute("contenteditable", "false");
  body.addEventListener("beforeinput", (event) => event.target === body && event.preventDefault());
}

/** The field with a text, which the page may print with more around it. */
function fieldWith(page: Document, text: string): HTMLElement | undefined {
  const fields = [...page.querySelectorAll<HTMLElement>(TEXTS)];
  const letters = lettersOf(text);
  const lettersIn = (field: HTMLElement) => lettersOf(field.textContent ?? "");
  return (
    fields.find((field) => lettersIn(field) === letters) ??
    fields.findLast((field) => lettersIn(field).includes(letters))
  );
}

/** Lets the person type in a loaded page, beginning where a text stands. */
export function beginTyping(page: Document, startAt = ""): void {
  openBody(page);
  addLacking(page);
  const style = page.head.appendChild(page.createElement("style"));
  style.id = STYLE_ID;
  style.textContent = STYLE;
  for (const text of page.querySelectorAll<HTMLElement>(TEXTS)) {
    makeField(text);
    const { textContent } = text;
    if (text.matches(NEEDED))
      text.addEventListener("blur", () => {
        if (isBlank(text)) text.textContent = textContent;
      });
  }
  page.addEventListener("keydown", pressed);
  const start = startAt && fieldWith(page, startAt);
  if (!start) return;
  start.focus();
  start.scrollIntoView({ block: "center" });
}

/** The page as it has been typed in, without what was only there for the typing. */
export function typedPage(page: Document): Element {
  const copy = page.importNode(page.documentElement, true);
  copy.querySelector(`#${STYLE_ID}`)?.remove();
  for (const text of copy.querySelectorAll("[contenteditable]")) {
    if (isBlank(text) && text.matches(LINES)) text.remove();
    text.removeAttribute("contenteditable");
    text.removeAttribute("data-lacks");
  }
  for (const entry of copy.querySelectorAll(".role, .erow")) if (isBlank(entry)) entry.remove();
  return copy;
}
