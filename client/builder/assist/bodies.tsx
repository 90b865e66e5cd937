// What the panel offers for a line, some words, the empty page and the marked passages.
import { type FormEvent, useState } from "react";
import type { ResumeDoc } from "../../../core/contract/resume";
import { localDecimals, localNumber } from "../../common/lang";
import { isTouchScreen } from "../../common/media";
import "../../common/style-variables";
import { s } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { IconButton } from "../../kit/buttons/IconButton";
import { Field } from "../../kit/fields/Field";
import { Slider } from "../../kit/fields/Slider";
import { Icon } from "../../kit/icons";
import { Row } from "../../kit/page/layout";
import type { Assistant } from "./assistant";
import { pagePathOf } from "./fields";
import { Quote } from "./passages";
import type { AssistState, Target } from "./state";
import { type ToolId, ZM_ASSIST_INK, ZM_ASSIST_OPS, ZM_ASSIST_SPACE, ZM_ASSIST_TOOLS } from "./tables";

const LONGEST_INSTRUCTION = 200;
const LONGEST_REPLACEMENT = 300;

/**
 * `at` is passed beside `state` because `state.at` can be empty; a body that receives these props
 * has a target and need not check.
 */
export interface PanelProps {
  assistant: Assistant;
  state: AssistState;
  at: Target;
  doc: ResumeDoc;
}

/**
 * Marks are compared by the page's path, not by that of the field behind it, because `picked`
 * holds page paths. A place without a path can be neither marked nor shown as marked.
 */
function markOf({ doc, at, state }: PanelProps) {
  const path = pagePathOf(doc, at.part);
  return { canMark: Boolean(path), isMarked: state.picked.some((mark) => mark.path === path) };
}

/**
 * Builds a submit handler around `act`. Without `preventDefault` the browser would submit the form
 * itself and load a page, losing the panel's state.
 */
const submitting = (act: () => void) => (event: FormEvent) => {
  event.preventDefault();
  act();
};

/** For a line, and with more to offer for selected words. */
export function LineBody(panel: PanelProps) {
  const { assistant, at } = panel;
  // Decides between the two forms of this panel. Selected words add replacement, suggestions and
  // text colours; any other kind offers marking instead, provided the page has a path for the
  // line.
  const isWords = at.kind === "select";
  const { canMark, isMarked } = markOf(panel);
  return (
    <>
      <h3>{isWords ? "These words" : "This line"}</h3>
      <Quote short text={at.text} />
      {isWords && <Replace assistant={assistant} />}
      <h4>{isWords ? "Rewrite the marked words" : "Rewrite the line"}</h4>
      <div className="za-tools">
        {ZM_ASSIST_OPS.map(({ id, label, icon }) => (
          <Button key={id} small icon={icon} onClick={() => assistant.runOp(id)}>
            {label}
          </Button>
        ))}
        <Button small icon="arrowR" onClick={assistant.editByHand}>
          Edit by hand
        </Button>
      </div>
      <Ask {...panel} />
      {isWords && (
        <Button small wide icon="sparkle" onClick={assistant.suggest}>
          Suggestions from my evidence
        </Button>
      )}
      {isWords && <Inks {...panel} />}
      {!isWords && canMark && (
        <Button variant="link" onClick={assistant.markHere}>
          {isMarked ? "Unmark this line" : "Mark this line to edit it with others"}
        </Button>
      )}
    </>
  );
}

/**
 * The typed wish lives here until it is sent, and is trimmed on the way out. A blank one cannot be
 * submitted, not even with Enter, because the form's submit button is disabled. The hint below
 * tests for `false` exactly: while the scope is still `null`, or is `true`, nothing is said about
 * limits.
 */
function Ask({ assistant, state }: PanelProps) {
  const [instruction, setInstruction] = useState("");
  return (
    <>
      <form className="za-ask" onSubmit={submitting(() => assistant.runOp("custom", instruction.trim()))}>
        <Field
          hideLabel
          label="Say what to change"
          placeholder="Or say what to change…"
          maxLength={LONGEST_INSTRUCTION}
          value={instruction}
          onChange={setInstruction}
          end={<IconButton small type="submit" icon="send" label="Ask" title="Ask" disabled={!instruction.trim()} />}
        />
      </form>
      {state.takesAnyWish === false && (
        <p className="za-note">
          Understood here: shorter, plainer, past tense, “use … instead of …”, “remove …”. Anything else needs a
          language model, and none is connected.
        </p>
      )}
    </>
  );
}

/**
 * Two ways into `replaceWords`. Submitting sends the words untrimmed, so a space typed at either
 * end is kept, and a blank entry is held back by the disabled button. Taking the words out is a
 * separate button that passes "", so that an empty field cannot delete text by accident.
 */
function Replace({ assistant }: Pick<PanelProps, "assistant">) {
  const [words, setWords] = useState("");
  const takeOut = "Take the marked words out";
  return (
    <form className="za-ask" onSubmit={submitting(() => assistant.replaceWords(words))}>
      <Field
        hideLabel
        label="Replace the marked words with"
        placeholder="Replace with…"
        maxLength={LONGEST_REPLACEMENT}
        value={words}
        onChange={setWords}
      />
      <Button small type="submit" disabled={!words.trim()}>
        Replace
      </Button>
      <IconButton small icon="trash" label={takeOut} title={takeOut} onClick={() => assistant.replaceWords("")} />
    </form>
  );
}

/**
 * A colour is stored as `theme.text`, one value for the document, rather than with the selected
 * words. The stored value is lowercased before it is compared, so the entries of `ZM_ASSIST_INK`
 * have to be lowercase for the current one to appear pressed.
 */
function Inks({ assistant, doc }: PanelProps) {
  return (
    <>
      <h4>Text colour</h4>
      <Row gap={2}>
        {ZM_ASSIST_INK.map((ink) => (
          <button
            key={ink}
            type="button"
            className="za-ink"
            style={{ "--colour": ink }}
            aria-label={`Text in ${ink}`}
            aria-pressed={doc.theme?.text?.toLowerCase() === ink}
            onClick={() => assistant.setTheme("text", ink)}
          />
        ))}
      </Row>
    </>
  );
}

/**
 * Each slider comes from a row of `ZM_ASSIST_SPACE`: `key` names the theme value to write, and
 * whatever is not picked out here goes to `Slider` as it stands.
 */
export function SpacingBody({ assistant, doc }: PanelProps) {
  return (
    <>
      <h3>Spacing</h3>
      {ZM_ASSIST_SPACE.map(({ key, unit, usual, ...slider }) => {
        // `??` falls back to the usual value when the theme has none, yet keeps a stored 0, which
        // `||` would replace.
        const value = doc.theme?.[key] ?? usual;
        // A value of 15 with the unit "mm" is shown as "15 mm"; values in other units appear as a
        // bare number with two decimals.
        const shown = unit === "mm" ? `${localNumber(value)} mm` : localDecimals(value, 2);
        return (
          <Slider key={key} {...slider} {...{ value, shown }} onChange={(next) => assistant.setTheme(key, next)} />
        );
      })}
      <p className="za-note">Every page changes together. Undo (Ctrl+Z) puts it back.</p>
    </>
  );
}

/**
 * Maps a tool of the toolbox to a method of the assistant. The tools named here are those that are
 * not rewriting operations; the rest reach `runOp` under their own id. A new tool that is no
 * `AssistOp` needs its own case, or the default branch fails the type check.
 */
function apply(tool: ToolId, assistant: Assistant) {
  switch (tool) {
    case "suggest":
      return assistant.suggest();
    case "spacing":
      return assistant.turnInto("gap");
    case "colour":
      // The colours are part of the panel for selected words, so this tool switches to that kind.
      // The target's text stays the same and from then on counts as the selection.
      return assistant.turnInto("select");
    case "locate":
      return assistant.editByHand();
    case "mark":
      return assistant.markHere();
    case "clear":
      return assistant.clearPicked();
    default:
      return assistant.runOp(tool);
  }
}

export function Toolbox(panel: PanelProps) {
  const { assistant, state, at } = panel;
  // Without a path the "mark" tool is filtered out below, and the free request is hidden too. With
  // one, the tool's label follows the state, though `markHere` is called either way.
  const { canMark, isMarked } = markOf(panel);
  return (
    <>
      <h3>Everything you can do here</h3>
      {state.picked.length > 0 && (
        <p className="za-source">
          <Icon.check />
          <span>{`${state.picked.length} marked`}</span>
        </p>
      )}
      <Quote short text={at.text} />
      {/* A finger has no way to the line's own panel. */}
      {canMark && isTouchScreen() && <Ask {...panel} />}
      {ZM_ASSIST_TOOLS.map((group) => (
        <div key={group.label} className="za-tools">
          <h4>{group.label}</h4>
          {group.tools
            .filter(({ id }) => id !== "mark" || canMark)
            .map(({ id, label, icon }) => (
              <Button key={id} small icon={icon} onClick={() => apply(id, assistant)}>
                {id === "mark" && isMarked ? "Unmark it" : label}
              </Button>
            ))}
        </div>
      ))}
    </>
  );
}

/**
 * Works on `picked` alone and ignores `at`. The numbers follow the order of the marks, and the
 * review sheet numbers its rows in the same order, so passage 2 here is row 2 there. The path
 * serves as the key, which requires each path to be marked once at most.
 */
export function MarksBody({ assistant, state: { picked } }: PanelProps) {
  return (
    <>
      <h3>{`${picked.length} passage${s(picked.length)} marked`}</h3>
      <ol className="za-marks">
        {picked.map(({ path, text }, index) => (
          <li key={path}>
            <span className="za-number">{index + 1}</span>
            <span translate="no">{text}</span>
          </li>
        ))}
      </ol>
      <Row gap={2}>
        <Button small icon="x" onClick={assistant.clearPicked}>
          Clear
        </Button>
        <Button small icon="pencil" onClick={assistant.rewriteAll}>
          Rewrite
        </Button>
        <Button small variant="coral" icon="sparkle" onClick={assistant.suggest}>
          Suggestions
        </Button>
      </Row>
      <p className="za-note">
        {isTouchScreen()
          ? "Tap another line to mark it too, or a marked one to unmark it."
          : "Ctrl and click, or the right button, marks another passage. A plain click on the page clears them."}
      </p>
    </>
  );
}
