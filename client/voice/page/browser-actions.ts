/*
 * Carries out one named action on one control and reports what became of it.
 * `zmvApplyBrowserAction` turns a pair of ids into an element, then hands it to the function that
 * `ACTIONS` holds for the name. Each kind of action checks whether the control suits it and
 * refuses by throwing, with a message that says what is possible instead. A click and the Enter
 * key meet in `activate`, so the same rules hold for both. The snapshot is forgotten only after
 * success: its ids serve one completed action, while a refused one leaves them usable.
 */
import { clamp } from "../../../core/clamp";
import { smoothly } from "../../common/media";
import { focusableIn } from "../../kit/focusable";
import { focusOn, isDisabled, isDropDown, isLink, press } from "./elements";
import { zmvScrollContainer, zmvVisible } from "./geometry";
import {
  isDraftButton,
  isFillable,
  isResumeField,
  NEEDS_APPROVAL,
  NEVER_PRESSED,
  needsPerson,
  refuseLeaving,
} from "./guards";
import { announceInput, KEYS, pressKey, replaceMarked, setValue } from "./input-events";
import { zmvControlName } from "./names";
import { forgetSnapshot } from "./snapshot";
import { isEditableResume, LONGEST_REPLACEMENT, zmvReplaceEditableSelection } from "./tailored-frame";
import { type Target, zmvTargetForAction } from "./targets";

const LONGEST_FILLING = 3_000;
const LONGEST_TARGET_NAME = 120;
const FARTHEST_SCROLL_PX = 1_000;
const OUTLINED_MS = 2_600;

/** What became of one action. */
interface ActionResult {
  action: string;
  target: string;
  completed: true;
  recovered: boolean;
  /** `changed` is false at the end of the content. */
  scroll?: { scrollTop: number; maxScrollTop: number; changed: boolean };
}

/**
 * Returns nothing; a kind that has more to report, as `scroll` does, adds it to `result`.
 */
type Kind = (target: Target, value: string, result: ActionResult) => void;

const ACTIONS = new Map<string, Kind>([
  ["click", ({ element }) => activate(element, NEVER_PRESSED)],
  ["open", open],
  ["fill", fill],
  ["generate_draft", generateDraft],
  ["replace_selection", replaceSelection],
  ["select_text", selectText],
  ["select", select],
  ["keypress", keypress],
  ["scroll", scroll],
]);

/** Does one thing to one control that the latest snapshot has listed, or says why not. */
export function zmvApplyBrowserAction(snapshotId: string, targetId: string, action: string, value = ""): ActionResult {
  const target = zmvTargetForAction(snapshotId, targetId, action);
  const { element, recovered } = target;
  // Comes before the action is looked up, so it holds for every kind, scrolling included.
  if (isDisabled(element)) throw new Error("That Evidence control is disabled.");
  const apply = ACTIONS.get(action);
  if (!apply) throw new Error("Unsupported browser action. Use click, fill, select, keypress or scroll.");
  // Read before the action, since a press may rename the control or remove it.
  const name = zmvControlName(element).slice(0, LONGEST_TARGET_NAME);
  const result: ActionResult = { action, target: name, completed: true, recovered };
  apply(target, value, result);
  // Not reached when `apply` throws, which is what keeps the ids valid after a refusal.
  forgetSnapshot();
  return result;
}

/**
 * The caller brings the wording for a control that is left to the person; a link that leads away
 * is refused by `refuseLeaving` with its own.
 */
function activate(element: Element, refusal: string): void {
  if (needsPerson(element)) throw new Error(refusal);
  refuseLeaving(element);
  press(element);
}

function open({ element }: Target): void {
  if (!(element instanceof HTMLElement) || !element.matches("[data-zm-evidence-item]")) {
    throw new Error("Open is available only for a visible Evidence item returned by the latest browser inspection.");
  }
  // Only closed toggles match, so opening a card twice does not close it again.
  const toggles = element.querySelectorAll<HTMLElement>(':is(.wz-ledger-claim, .link)[aria-expanded="false"]');
  [...toggles].find(zmvVisible)?.click();
  pointOut(element);
}

/** Brings a card into view and outlines it for a moment. */
function pointOut(card: HTMLElement): void {
  card.scrollIntoView({ block: "center", behavior: smoothly() });
  // Without `preventScroll` the focus would jump to the card and cut the smooth scrolling short.
  card.focus({ preventScroll: true });
  // not translated: a style
  const outline = "3px solid var(--coral)";
  // Both ends of the animation are alike, so the outline stands still for 2.6 seconds and then
  // goes by itself, with no style to take back.
  card.animate({ outline: [outline, outline], outlineOffset: ["3px", "3px"] }, OUTLINED_MS);
}

function fill({ element }: Target, value: string): void {
  if (!isFillable(element)) throw new Error("Odalie can fill only visible Evidence text, design or numeric fields.");
  // Anything beyond the limit is dropped without an error, and the event carries the same
  // shortened text as the field.
  const text = value.slice(0, LONGEST_FILLING);
  setValue(element, text);
  announceInput(element, "insertReplacementText", text);
}

function generateDraft({ element }: Target): void {
  if (!isDraftButton(element)) {
    throw new Error("Odalie can generate only the separate, job-specific resume draft shown in the tailoring review.");
  }
  // Goes past `activate`, which would leave this button to the person. The check above therefore
  // has to stay narrow.
  press(element);
}

function replaceSelection({ element }: Target, value: string): void {
  // An editable tailored résumé is no form field and has no `selectionStart`, so it has its own
  // way of replacing and must be handled first.
  if (isEditableResume(element)) {
    zmvReplaceEditableSelection(element, value);
    return;
  }
  if (!isResumeField(element)) {
    throw new Error("Select text inside the temporary resume editor or an editable tailored resume first.");
  }
  // Equal ends are a mere cursor. A field without a selection gives null, which counts as 0 and is
  // refused as well.
  if ((element.selectionEnd ?? 0) <= (element.selectionStart ?? 0)) {
    throw new Error(
      "No text is marked in that resume field. Select the words to replace, then inspect the editor again.",
    );
  }
  const text = value.slice(0, LONGEST_REPLACEMENT);
  replaceMarked(element, text);
  announceInput(element, "insertReplacementText", text);
}

function selectText({ element }: Target, wording: string): void {
  if (!isResumeField(element)) throw new Error("Select text only inside an editable temporary resume field.");
  // The number of parts tells how often the wording occurs: "Led a" splits "Led a team. Led a
  // shop." into three, so it is refused; two parts mean one match.
  const parts = wording ? element.value.split(wording) : [];
  if (wording && parts.length !== 2) {
    throw new Error(
      "That wording is not a unique match in this field. Inspect the field and choose a shorter unique phrase.",
    );
  }
  // What stands before the match gives its place: "Led " before "a team" makes 4, and the mark
  // runs to 10. Without a wording there are no parts, and the mark runs from 0 to the end.
  const start = parts[0]?.length ?? 0;
  focusOn(element);
  element.setSelectionRange(start, wording ? start + wording.length : element.value.length);
}

function select({ element }: Target, value: string): void {
  if (!isDropDown(element)) throw new Error("That control is not a dropdown.");
  // Compares the option's value, not its label. A dropdown given a value that it lacks would end
  // up with nothing chosen.
  if (![...element.options].some((option) => option.value === value)) {
    throw new Error("That option is not present in the current dropdown.");
  }
  setValue(element, value);
  announceInput(element, "", "");
}

function keypress({ surface, element }: Target, value: string): void {
  const key = KEYS[value.toUpperCase()];
  if (!key) throw new Error("That key is outside Odalie's allowed Evidence actions.");
  if (key === "Tab") focusNext(surface, document.activeElement);
  else if (key === "Enter" && isPressable(element)) activate(element, NEEDS_APPROVAL);
  else pressKey(element, key);
}

export const isPressable = (element: Element) => element.matches('button, [role="button"]') || isLink(element);

/** As the Tab key does, which a page cannot press; after the last control comes the first. */
export function focusNext(surface: HTMLElement, current: Element | null): void {
  const stops: (Element | null)[] = focusableIn(surface);
  // From the last stop the index runs past the end and the first is taken. A current element that
  // is not in the list has index -1, so 0 follows, again the first. Without stops the focus stays
  // where it is.
  const next = stops[stops.indexOf(current) + 1] ?? stops[0];
  if (next) focusOn(next);
}

function scroll({ surface, element }: Target, value: string, result: ActionResult): void {
  const area = zmvScrollContainer(surface, element);
  const before = Math.round(area.scrollTop);
  // Negative goes up. "5000" becomes 1,000, and text that is no number becomes 0.
  const distance = clamp(Number(value) || 0, -FARTHEST_SCROLL_PX, FARTHEST_SCROLL_PX);
  // Must be instant, because the position is read on the next line; a smooth scroll would still be
  // near its start.
  area.scrollBy({ top: distance, behavior: "instant" });
  const scrollTop = Math.round(area.scrollTop);
  const maxScrollTop = Math.max(0, area.scrollHeight - area.clientHeight);
  result.scroll = { scrollTop, maxScrollTop, changed: scrollTop !== before };
}
