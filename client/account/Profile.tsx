/*
 * Shows whose account this is: an editable display name above a list of facts, which are read
 * straight from the account prop. The name lives in local state while it is typed and is sent to
 * ZMAuth on submit, with news.save given the pending request to report on.
 */
import { type FormEvent, useState } from "react";
import type { Account } from "../../core/contract/session";
import { ZMAuth } from "../access/auth";
import { localDate, useLang } from "../common/lang";
import { Button } from "../kit/buttons/Button";
import { Field } from "../kit/fields/Field";
import { Icon } from "../kit/icons";
import { Card } from "../kit/page/layout";
import type { News } from "./use-news";

export function Profile({ account, news }: { account: Account; news: News }) {
  // Seeded once from the account, so a new displayName that arrives while this stays mounted
  // doesn't overwrite what is being typed.
  const [name, setName] = useState(account.displayName);
  // The dictionary knows "confirmed" as a word beside a number.
  const confirmed = useLang() === "en" ? "confirmed" : "Address confirmed";
  const save = (event: FormEvent) => {
    // Without this the browser would submit the form itself and load a page.
    event.preventDefault();
    void news.save(ZMAuth.saveProfile(name));
  };
  return (
    <Card title="Who you are" className="ac-card">
      <form className="ac-name" onSubmit={save}>
        <Field
          label="Your name"
          hint="Shown in your account menu. Your documents take the name from your resume."
          name="name"
          autoComplete="name"
          maxLength={100}
          value={name}
          onChange={setName}
        />
        <Button type="submit">Save name</Button>
      </form>
      <dl className="ac-facts">
        <dt>Email</dt>
        <dd>
          <span translate="no">{account.email}</span>
          {account.emailConfirmed ? (
            <span className="pill green">
              <Icon.check />
              {confirmed}
            </span>
          ) : (
            <span className="pill amber">not confirmed</span>
          )}
        </dd>
        <dt>Account since</dt>
        <dd translate="no">{localDate(account.createdAt)}</dd>
        <dt>Data key</dt>
        <dd className="mono" translate="no">
          {account.ownerKey}
        </dd>
      </dl>
    </Card>
  );
}
