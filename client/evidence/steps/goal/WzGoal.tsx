/*
 * Asks for the target of the application and saves it as one whole object. The values shown are
 * layered anew on each render: defaults, then the saved target, then résumé facts in fields still
 * blank, then the person's edits on top. Only the edits are state, and they are kept as a draft,
 * so a résumé check that ends late can still fill untouched fields. Continue sends the merged
 * result, and once that has succeeded drops the drafts it replaces and hands the same object to
 * `onSaved`.
 */
import { useState } from "react";
import type { CareerTarget } from "../../../../core/contract/workspace";
import { ceApi } from "../../../access/ce-api";
import { Button } from "../../../kit/buttons/Button";
import { Field } from "../../../kit/fields/Field";
import { Select } from "../../../kit/fields/Select";
import { Columns } from "../../../kit/page/layout";
import { dropDraft, readDraft, useKeptDraft } from "../../../workspace/parts/draft";
import { useWork } from "../../../workspace/parts/use-work";
import {
  SENIORITIES,
  SPONSORSHIPS,
  TARGET_DEFAULTS,
  THAI_FORMALITIES,
  VOICE_HINT,
} from "../../../workspace/target/target-fields";
import { OwnWordsNote } from "../parts/OwnWordsNote";
import { StepPage } from "../parts/StepPage";
import { Toggles, WzLangChoices } from "../parts/Toggles";
import { WzFoot } from "../parts/WzFoot";
import { WzMore } from "../parts/WzMore";
import { WzQ } from "../parts/WzQ";
import { ThenContinue, WzTodo } from "../parts/WzTodo";
import type { GoalProps } from "../props";
import { WZ_VOICES, WZ_WORK } from "../tables";
import { wzLangs } from "../target";
import { prefilled } from "./prefill";

/**
 * Counted after trimming, so "QA" may be typed here, although the prefill asks for at least three
 * characters before it offers a role.
 */
const SHORTEST_ROLE = 2;

/**
 * Words the hint under the role field from the names that `prefilled` returns. Two names, "role"
 * and "market", read "Your role, market came from the resume we checked"; a single one is not
 * named, and none gives no note.
 */
function prefillNote(taken: readonly string[]): string {
  if (!taken.length) return "";
  if (taken.length === 1) return "Taken from your resume. Change anything you are aiming differently.";
  return `Your ${taken.join(", ")} came from the resume we checked. Change anything you are aiming differently.`;
}

/** What the person applies for; every document is written for it. */
export function WzGoal({ ws, atsState, onSaved, setError }: GoalProps) {
  // Kept apart from what they lie over: somebody quick is here before the check of their résumé has ended.
  const [edits, setEdits] = useState<CareerTarget>(() => readDraft("goal"));
  // Keeps the edits alone, not the merged target. Otherwise résumé values would come back as if
  // they had been typed, and would hide later ones.
  useKeptDraft("goal", edits);
  // Defaults are laid under the saved target first, so the résumé fills just the fields that are
  // blank after both. As this runs on every render, a check that ends later needs no effect to
  // reach the form.
  const start = prefilled({ ...TARGET_DEFAULTS, ...ws?.target }, atsState);
  // An edit wins even when it is empty. Somebody who clears a residence taken from the résumé has
  // an empty `residence` among the edits, and the field stays clear instead of filling up again.
  const target = { ...start.target, ...edits };
  // Read from the merged target and kept in the order of choosing, because the first entry is the
  // main language.
  const langs = wzLangs(target);
  const { busy, attempt } = useWork(setError);
  const { roles = "", targetCountry = "", voice = "", workModel = "" } = target;
  const hasRole = roles.trim().length >= SHORTEST_ROLE;

  // Builds on the edits of the current render, so two fields that change together must go into one
  // `setEdits` call, as the languages do below. Two calls from the same render would lose the
  // first change.
  const setter = (field: keyof CareerTarget) => (value: string) => setEdits({ ...edits, [field]: value });
  // Gives a missing field an empty value, so that the input stays controlled from its first render
  // on.
  const bound = (field: keyof CareerTarget) => ({ value: target[field] ?? "", onChange: setter(field) });

  // If the save fails, the lines after the `await` do not run: the drafts stay, `onSaved` is not
  // called, and Continue can be pressed again with the same values.
  const save = () =>
    attempt(async () => {
      // Writes the languages in two forms that must agree: for de, th, en, `language` is "de" and
      // `languages` is "de,th,en". `outputFormat` is set last and so replaces whatever was saved.
      const whole = { ...target, language: langs[0], languages: langs.join(), outputFormat: "both" };
      await ceApi("ce_save_target", { target: whole });
      // Must follow the save. The edits are now part of the saved target, and a draft left behind
      // would go on covering it.
      dropDraft("goal");
      // Its languages would lie over these.
      dropDraft("documents");
      onSaved(whole);
    });

  // Only the role holds back Continue; the other fields may stay empty. The prefill note shows
  // while a role is there that has not been edited. The location block opens by itself for a saved
  // residence or work permit, not for one just taken from the résumé. Thai formality appears once
  // "th" is among the languages.
  return (
    <StepPage title="What are you applying for?" lead="Four quick answers to start. You can change any of them later.">
      <WzTodo
        items={[
          ["Type the job you're applying for", hasRole],
          ["Say where you want to work", Boolean(targetCountry.trim()), true],
          ["Pick the languages for your documents", true],
        ]}
      >
        <ThenContinue />
      </WzTodo>
      <WzQ label="Target role" hint="The job title you would search for. Separate two titles with a comma.">
        <Field
          id="wz-role"
          label="Target role"
          hideLabel
          placeholder="Senior Backend Engineer"
          hint={roles && edits.roles === undefined && prefillNote(start.taken)}
          {...bound("roles")}
        />
      </WzQ>
      <WzQ label="Country or market">
        <Field
          id="wz-country"
          label="Country or market"
          hideLabel
          placeholder="Germany, Thailand, or remote in the EU"
          {...bound("targetCountry")}
        />
      </WzQ>
      <WzMore
        title="Location and work permit"
        tag="Optional"
        defaultOpen={Boolean(ws?.target.residence || ws?.target.workAuthorization)}
      >
        <p className="wz-hint">
          Used exactly as you write it in your location note. This is not legal or immigration advice.
        </p>
        <Columns least={260}>
          <Field label="Where you live now" placeholder="Surat Thani, Thailand" {...bound("residence")} />
          <Field label="Where you want to work" placeholder="Bangkok, or remote" {...bound("preferredLocation")} />
          <Field label="Time-zone overlap" placeholder="4–6 hours with CET" {...bound("timezoneOverlap")} />
          <Field label="Work permit, in your words" placeholder="EU citizen" {...bound("workAuthorization")} />
          <Select label="Visa sponsorship" options={SPONSORSHIPS} {...bound("sponsorship")} />
          <Field label="Employment type" placeholder="Full-time or contract" {...bound("employmentType")} />
          <Select label="Seniority" options={SENIORITIES} {...bound("seniority")} />
        </Columns>
      </WzMore>
      <WzMore title="How you want to sound" tag="Optional">
        <p className="wz-hint">{VOICE_HINT}</p>
        <Toggles label="Voice" options={WZ_VOICES} pressed={[voice]} onPress={setter("voice")} />
        {langs.includes("th") && (
          <Select label="Thai formality" options={THAI_FORMALITIES} {...bound("thaiFormality")} />
        )}
      </WzMore>
      <WzQ
        label="Languages for your documents"
        hint="Each language is written for its own market, not translated word for word. Your first pick is your main language."
      >
        <WzLangChoices
          langs={langs}
          setLangs={(chosen) => setEdits({ ...edits, language: chosen[0], languages: chosen.join() })}
        />
        <OwnWordsNote {...{ ws, langs }} />
      </WzQ>
      <WzQ label="How do you want to work?">
        <Toggles label="Work model" options={WZ_WORK} pressed={[workModel]} onPress={setter("workModel")} />
      </WzQ>
      <WzFoot note={hasRole ? "" : "Add a target role to continue"}>
        <Button variant="coral" busy={busy} disabled={!hasRole} onClick={save}>
          Continue
        </Button>
      </WzFoot>
    </StepPage>
  );
}
