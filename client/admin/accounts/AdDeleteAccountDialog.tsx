/*
 * Asks an administrator to type an account's address, deletes the account, and then shows how much
 * data went with it. One piece of state separates the two steps: while removed is null the
 * question is shown, and once the backend has answered, the result takes its place. onClose
 * belongs to the question and onDone to the result, so the caller hears of the deletion only when
 * the result is closed.
 */
import { type ReactNode, useState } from "react";
import type { AdminAccount, Removed } from "../../../core/contract/account";
import { ZMAuth } from "../../access/auth";
import { s } from "../../common/texts";
import { RemovedDialog, TypedConfirmation } from "../../kit/dialog/TypedConfirmation";
import { NamedWord, Sentence } from "../../kit/page/Sentence";
import { MEETINGS_TOO } from "../../workspace/data/delete-work";

interface Props {
  target: AdminAccount;
  /** The account is kept. */
  onClose: () => void;
  /** The account is gone, and the administrator has seen what went with it. */
  onDone: () => void;
}

export function AdDeleteAccountDialog({ target, onClose, onDone }: Props) {
  // Null means not deleted yet. An empty object means deleted without any counts, and since it is
  // truthy it still leads to the result.
  const [removed, setRemoved] = useState<Removed | null>(null);
  const name = <strong>{target.email}</strong>;
  if (removed) return <Deleted name={name} removed={removed} onDone={onDone} />;

  return (
    <TypedConfirmation
      title="Delete this account?"
      expected={target.email}
      keepLabel="Keep it"
      removeLabel="Delete the account"
      failedText="The account could not be deleted."
      onClose={onClose}
      onConfirm={async () => {
        // A rejection leaves through onConfirm before setRemoved is reached, so the question stays
        // open. A reply without counts becomes an empty object, because null would show the
        // question again for an account that is gone.
        const reply = await ZMAuth.adminDeleteAccount(target.id);
        setRemoved(reply.removed?.tables ?? {});
      }}
    >
      <p>
        <Sentence
          text="This removes {name} and everything behind it: documents, evidence, matches, uploaded files, answers, calls. They are told by email. It cannot be undone."
          name={name}
        />
      </p>
      <p>{MEETINGS_TOO}</p>
      <p>
        <Sentence
          text="To empty the account and leave it standing, close this and choose {name} instead."
          name={<NamedWord text="Reset" />}
        />
      </p>
    </TypedConfirmation>
  );
}

/**
 * Limits only the list of names; the sentence above it counts all tables.
 */
const MOST_TABLES = 8;

interface DeletedProps {
  name: ReactNode;
  removed: Removed;
  onDone: () => void;
}

function Deleted({ name, removed, onDone }: DeletedProps) {
  const tables = Object.entries(removed);
  // Adds up all tables before the list is cut. With cards 3 and files 5 the text says 8 rows
  // across 2 tables, and files is listed first.
  const rows = tables.reduce((sum, [, count]) => sum + count, 0);
  // Sorts in place, which is harmless here because Object.entries has made a new array and the
  // caller's object is untouched.
  const largest = tables.sort(([, one], [, other]) => other - one).slice(0, MOST_TABLES);
  return (
    <RemovedDialog title="Account deleted" onClose={onDone}>
      <p>
        <Sentence
          text={`{name} is gone, with ${rows} row${s(rows)} of their data across ${tables.length} table${s(tables.length)}. Their uploaded files are gone too.`}
          name={name}
        />
      </p>
      {largest.length > 0 && (
        <ul className="account-removed" translate="no">
          {largest.map(([table, count]) => (
            <li key={table}>
              <span className="mono">{table}</span>
              {`: ${count}`}
            </li>
          ))}
        </ul>
      )}
    </RemovedDialog>
  );
}
