/*
 * Asks for the account's email address as confirmation, deletes the account through ZMAuth, then
 * swaps the question for a farewell that leads away from the page. The switch between the two is
 * isGone, which is never set back. The farewell leaves by itself after a short time, or sooner
 * when it is closed.
 */
import { useEffect, useState } from "react";
import { ZMAuth } from "../../access/auth";
import { settings } from "../../common/settings";
import { RemovedDialog, TypedConfirmation } from "../../kit/dialog/TypedConfirmation";
import { NamedWord, Sentence } from "../../kit/page/Sentence";
import { MEETINGS_TOO } from "../../workspace/data/delete-work";

/**
 * 2.6 seconds in which the farewell can be read.
 */
const SHOWN_MS = 2_600;

interface Props {
  email: string;
  onClose: () => void;
}

/** Closes the person's own account. After that there is no way back to its page. */
export function AcDeleteAccountDialog({ email, onClose }: Props) {
  const [isGone, setGone] = useState(false);
  if (isGone) return <Gone />;
  return (
    <TypedConfirmation
      title="Delete this account?"
      expected={email}
      keepLabel="Keep my account"
      removeLabel="Delete my account"
      failedText="The account could not be deleted."
      onClose={onClose}
      onConfirm={async (typed) => {
        // Has to finish before setGone: if it rejects, the farewell isn't shown and the account
        // isn't reported as deleted.
        await ZMAuth.deleteOwnAccount(typed);
        setGone(true);
      }}
    >
      <p>
        This removes the account itself and everything behind it: documents, evidence, matches, uploaded files, answers,
        calls. It cannot be undone, and we cannot bring any of it back afterwards.
      </p>
      <p>{MEETINGS_TOO}</p>
      <p>
        <Sentence
          text="If you only want to clear your work and keep the account, close this and choose {name} instead."
          name={<NamedWord text="Start fresh" />}
        />
      </p>
    </TypedConfirmation>
  );
}

/** The start page empties the device once it hears that nobody is signed in. */
const leave = () => location.replace(settings.appPath);

function Gone() {
  useEffect(() => {
    const timer = setTimeout(leave, SHOWN_MS);
    // Stops the timer if the farewell is unmounted first, so that no late redirect follows.
    return () => clearTimeout(timer);
  }, []);
  return (
    <RemovedDialog title="Your account is gone" onClose={leave}>
      <p>Everything on it was deleted: documents, evidence, uploads and answers. Nothing is left to restore.</p>
    </RemovedDialog>
  );
}
