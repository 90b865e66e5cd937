// The person's and the backend's words, as panel and sheets show them.
import { classNames } from "../../common/class-names";
import { s } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Icon } from "../../kit/icons";
import { Row } from "../../kit/page/layout";
import type { Assistant } from "./assistant";
import type { Note, SuggestionGroup } from "./state";
import { runsAgainst } from "./words";

export function NoteLine({ note }: { note: Note }) {
  if (!note) return null;
  return <p className="za-note">{typeof note === "string" ? note : <span translate="no">{note.said}</span>}</p>;
}

export function Quote({ text, short }: { text: string; short?: boolean }) {
  if (!text) return null;
  return (
    <blockquote className={classNames("za-quote", short && "short")} translate="no">
      {text}
    </blockquote>
  );
}

function Words({ text, other, as: Own }: { text: string; other: string; as: "del" | "ins" }) {
  return runsAgainst(text, other).map((run, index) =>
    // biome-ignore lint/suspicious/noArrayIndexKey: a word is known by its position alone
    run.isOwn ? <Own key={index}>{run.text}</Own> : run.text,
  );
}

/** The old text with what goes struck through, above the new one with what comes. */
export function Diff({ before, after }: { before: string; after: string }) {
  return (
    <div className="za-diff" translate="no">
      <p>
        <Words text={before} other={after} as="del" />
      </p>
      <p>
        <Words text={after} other={before} as="ins" />
      </p>
    </div>
  );
}

/** The rewrites offered for one passage, each with the facts that it rests on. */
export function Options({ assistant, group }: { assistant: Assistant; group: SuggestionGroup }) {
  return (
    <ul className="za-options">
      {group.options.map((option) => {
        const { text, why, evidence, removedFigures } = option;
        const isIn = group.done === text;
        return (
          <li key={text} className="za-box" data-chosen={isIn}>
            <p translate="no">{text}</p>
            <NoteLine note={why && { said: why }} />
            {evidence.map(({ id, claim }) => (
              <p key={id} className="za-source">
                <Icon.check />
                <span>
                  <b>From your evidence:</b> <span translate="no">{claim}</span>
                </span>
              </p>
            ))}
            {!evidence.length && (
              <p className="za-source plain">
                <Icon.pencil />
                <span>Wording only, no new facts</span>
              </p>
            )}
            <Row gap={2}>
              {/* Not `disabled`, which would drop the focus out of the sheet. */}
              <Button
                small
                variant="coral"
                aria-disabled={isIn}
                onClick={() => isIn || assistant.putOption(group, option)}
              >
                {isIn ? "Put in" : "Use this"}
              </Button>
              {removedFigures > 0 && (
                <span className="za-note">{`${removedFigures} unsupported figure${s(removedFigures)} taken out`}</span>
              )}
            </Row>
          </li>
        );
      })}
    </ul>
  );
}
