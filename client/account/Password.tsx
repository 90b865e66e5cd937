/*
 * Renders a form that sends the old and the new password to ZMAuth, and a link that signs out
 * through the same object. Submitting runs the request inside attempt from useWork, whose failures
 * reach setError and the form's first notice, while busy is handed to the button. Success empties
 * both fields and raises the second notice.
 */
import { type FormEvent, useState } from "react";
import { ZMAuth } from "../access/auth";
import { Strength } from "../access/form/Strength";
import type { Go } from "../common/screens";
import { Button } from "../kit/buttons/Button";
import { Field } from "../kit/fields/Field";
import { Notice } from "../kit/notice/Notice";
import { Card } from "../kit/page/layout";
import { useWork } from "../workspace/parts/use-work";
import type { News } from "./use-news";

/** Changing the password, and ending every session. The service judges the new one; this form only advises. */
export function Password({ go, news }: { go: Go; news: News }) {
  const [current, setCurrent] = useState("");
  const [next, setNext] = useState("");
  const [error, setError] = useState("");
  const [isChanged, setChanged] = useState(false);
  const { busy, attempt } = useWork(setError);

  function change(event: FormEvent) {
    event.preventDefault();
    // Takes down the success notice of an earlier change, so that it can't stand beside the
    // outcome of this attempt.
    setChanged(false);
    void attempt(async () => {
      await ZMAuth.changePassword(current, next);
      // Reached only once the change was accepted: a rejection leaves the callback at the await,
      // so the typed values stay for a correction and the success notice stays down.
      setCurrent("");
      setNext("");
      setChanged(true);
    });
  }

  return (
    <Card title="Your password" className="ac-card">
      <form className="lay-stack" onSubmit={change}>
        <Field
          label="Current password"
          type="password"
          name="current-password"
          autoComplete="current-password"
          value={current}
          onChange={setCurrent}
        />
        <Field
          label="New password"
          type="password"
          name="new-password"
          autoComplete="new-password"
          hint="At least 12 characters, and not one you use anywhere else."
          value={next}
          onChange={setNext}
        />
        <Strength value={next} />
        <Notice>{error}</Notice>
        <Notice kind="info">{isChanged && "Password changed. Other browsers were signed out."}</Notice>
        <Button type="submit" busy={busy}>
          Change password
        </Button>
      </form>
      <Button variant="link" onClick={() => ZMAuth.signOut(true).then(() => go("home"), news.fail)}>
        Sign out everywhere
      </Button>
    </Card>
  );
}
