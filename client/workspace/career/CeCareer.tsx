/*
 * Shows the career that documents will use and lets its owner correct and confirm it. `CeCareer`
 * loads it and handles failure and waiting; `OwnCareer` holds the corrections and folds to a short
 * notice once all is settled; `Entries` draws the rows and their forms. Edits pass through the
 * shared `corrections` object, which saves them and keeps errors by row key, with `WHOLE` for what
 * belongs to no single row.
 */
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { flushSync } from "react-dom";
import type { Career, CareerEntry, CareerList } from "../../../core/contract/career";
import { dotted } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { Card, Row, Stack } from "../../kit/page/layout";
import { Skeleton } from "../../kit/progress/Skeleton";
import { useFocusHeir } from "../../kit/use-focus-heir";
import "./career.css";
import { CareerRow } from "./CareerRow";
import { doubtsAbout, missingIn } from "./doubts";
import { EntryForm } from "./EntryForm";
import { type Row as EntryRow, leaveOut, rowsOf, takeBack, unchanged } from "./edits";
import { ListForm } from "./ListForm";
import { withList } from "./lists";
import { PersonForm } from "./PersonForm";
import { useCareer } from "./use-career";
import { type Corrections, PERSON, useCorrections, WHOLE } from "./use-corrections";

/**
 * Only `OwnCareer` fills this handle, so it is not there while the career loads, after a failed
 * load, or when the career has no `of`. A page that uses it has to allow for that.
 */
export interface CareerHandle {
  /** Takes what the person sees as right. False when something that they typed cannot be saved. */
  settle: () => Promise<boolean>;
}

interface CareerProps {
  resumeText: string;
  /** For a page that settles the career as it is left: it needs no button of its own then. */
  handle?: Ref<CareerHandle>;
}

/** What documents will say of somebody's jobs, studies and contact details, to be set right by its owner. */
export function CeCareer({ resumeText, handle }: CareerProps) {
  const { career, failure, load, save } = useCareer(resumeText);
  if (failure)
    return (
      <Notice
        action={
          <Button small onClick={load}>
            Try again
          </Button>
        }
      >
        {failure}
      </Notice>
    );
  if (!career)
    return (
      <Card role="status" aria-label="Loading…">
        <Skeleton lines={2} />
      </Card>
    );
  // A new `of` mounts the component afresh, which resets the folding and the set of doubtful
  // entries. With an empty `of` nothing is shown.
  return career.of ? <OwnCareer key={career.of} {...{ career, save, handle }} /> : null;
}

interface Props extends Pick<CareerProps, "handle"> {
  career: Career;
  save: (changed: Career) => Promise<Career>;
}

function OwnCareer({ career, save, handle }: Props) {
  const corrections = useCorrections(career, save);
  // Read at mount only. A settled career still opens unfolded when unsaved corrections remain from
  // an earlier visit, as folding would hide them.
  const [isFolded, setFolded] = useState(career.isSettled && !corrections.hasUnsaved);
  const frame = useRef<HTMLDivElement>(null);
  const focusHeir = useFocusHeir();

  async function settle() {
    const isSettled = await corrections.settle();
    // Folding has to reach the page before the scroll below; with an ordinary state update the
    // browser would still measure the long list.
    if (isSettled) flushSync(() => setFolded(true));
    // The list above the place where somebody was reading is gone, or tells what cannot be saved.
    frame.current?.scrollIntoView({ block: "nearest" });
    return isSettled;
  }
  // Without a dependency list the handle is renewed after each render, so it calls the current
  // `settle`. A folded career answers true at once and is not saved again.
  useImperativeHandle(handle, () => ({ settle: isFolded ? async () => true : settle }));

  return (
    <div ref={frame} {...focusHeir}>
      {isFolded ? (
        <Notice
          kind="good"
          action={
            <Button small onClick={() => setFolded(false)}>
              Edit
            </Button>
          }
        >
          Your jobs, studies and contact details are confirmed.
        </Notice>
      ) : (
        <Card>
          <Stack gap={1}>
            <h3>This is how we read your career</h3>
            <p className="dim">This is what your documents will say. Press anything that is wrong.</p>
          </Stack>
          <Entries career={career} corrections={corrections} />
          <Notice>{corrections.errorOf(WHOLE)}</Notice>
          {!handle && (
            <Button variant="primary" icon="check" busy={corrections.saving !== undefined} onClick={settle}>
              All correct
            </Button>
          )}
        </Card>
      )}
    </div>
  );
}

/**
 * Draws the person first, then jobs and studies, lists, and last what was left out. Leaving out is
 * stored under the row's own key; taking back has no open form and goes under `WHOLE`, so its
 * error appears below the list.
 */
function Entries({ career, corrections }: { career: Career; corrections: Corrections }) {
  const { person, lists = [] } = career;
  // They keep their place once they are set right.
  const [doubtful] = useState(() => rowsOf(career).flatMap(({ entry }) => (entry.doubts.length ? entry.from : [])));
  // Compares source ids instead of row keys: a job joined from "roles 1" and "roles 2" counts as
  // doubtful if either one was at mount.
  const isDoubtful = ({ entry }: EntryRow) => entry.from.some((id) => doubtful.includes(id));
  // Stays complete and in career order for `EntryForm`, including rows that are hidden below.
  const rows = rowsOf(career);
  // A row that an unsaved edit has joined to another is hidden, or it would stand there twice.
  // Edits without a join give undefined, which matches no key.
  const taken = Object.values(corrections.edits).map(({ joinedWith }) => joinedWith);
  const shown = rows.filter(({ key }) => !taken.includes(key));
  // For four jobs of which only the third is doubtful, the order shown is third, first, second,
  // fourth. Only the display changes, not the career.
  const inOrder = [...shown.filter(isDoubtful), ...shown.filter((row) => !isDoubtful(row))];

  return (
    <ul className="ce-career">
      <CareerRow
        icon="user"
        title={person.name}
        details={dotted(person.headline, person.address || person.place, person.email, person.phone)}
        doubts={missingIn(person)}
        onOpen={corrections.isOpen(PERSON) ? undefined : () => corrections.open(PERSON)}
      >
        <PersonForm person={person} corrections={corrections} />
      </CareerRow>
      {inOrder.map((row) => {
        const { key, section, entry } = row;
        // An entry without a title shows its first line beside the dates, so that its owner can
        // still recognise it.
        const { title, below, dates } = printedOf(entry);
        return (
          <CareerRow
            key={key}
            icon={section === "roles" ? "briefcase" : "book"}
            title={title}
            beside={below}
            details={title ? dates : dotted(dates, entry.lines[0])}
            doubts={doubtsAbout(section, entry)}
            onOpen={corrections.isOpen(key) ? undefined : () => corrections.open(key)}
          >
            <EntryForm
              row={row}
              rows={rows}
              edit={corrections.edits[key] ?? unchanged(entry)}
              corrections={corrections}
              onLeaveOut={() => corrections.store(key, leaveOut(career, row))}
            />
          </CareerRow>
        );
      })}
      {lists.map((list) => {
        const { from, heading, items, isLeftOut } = list;
        // Skipped here and drawn by the second pass over `lists` at the end, with a button to take
        // it back.
        if (isLeftOut) return null;
        return (
          <CareerRow
            key={from}
            icon="checklist"
            title={heading}
            details={<Items items={items} />}
            doubts={[]}
            onOpen={corrections.isOpen(from) ? undefined : () => corrections.open(from)}
          >
            <ListForm
              list={list}
              corrections={corrections}
              onLeaveOut={() => corrections.store(from, withList(career, from, { isLeftOut: true }))}
            />
          </CareerRow>
        );
      })}
      {rowsOf(career.leftOut).map((row) => (
        <LeftOut
          key={`out ${row.key}`}
          name={dotted(row.entry.title, row.entry.organisation)}
          onTakeBack={() => corrections.store(WHOLE, takeBack(career, row))}
        />
      ))}
      {lists.map(
        ({ from, heading, isLeftOut }) =>
          isLeftOut && (
            <LeftOut
              key={`out ${from}`}
              name={heading}
              onTakeBack={() => corrections.store(WHOLE, withList(career, from, { isLeftOut: false }))}
            />
          ),
      )}
    </ul>
  );
}

/**
 * `printed` wins as a whole when it exists; otherwise the same three parts are made from the
 * entry's own fields.
 */
const printedOf = ({ printed, title, organisation, place, dates }: CareerEntry) =>
  printed ?? { title, below: dotted(organisation, place), dates };

/** Where one ends and the next begins is what there is to see. */
function Items({ items }: Pick<CareerList, "items">) {
  return (
    <span className="ce-career-items">
      {items.map((item, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a list may repeat an item
        <span key={at}>{item}</span>
      ))}
    </span>
  );
}

function LeftOut({ name, onTakeBack }: { name: string; onTakeBack: () => void }) {
  return (
    <li>
      <Row className="ce-career-out" justify="space-between">
        <span>
          <span>Left out:</span> <span translate="no">{name}</span>
        </span>
        <Button variant="link" onClick={onTakeBack}>
          Take it back
        </Button>
      </Row>
    </li>
  );
}
