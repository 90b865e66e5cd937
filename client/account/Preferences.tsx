/*
 * Shows two language choices and three switches, each of which hands choose an object holding only
 * the field that changed. That object is merged into local state, an interface language is applied
 * to the page at once, and the same partial object goes to ZMAuth, with news.save receiving the
 * pending request.
 */
import { useState } from "react";
import type { Preferences as Stored } from "../../core/contract/session";
import { ZMAuth } from "../access/auth";
import { useLang } from "../common/lang";
import type { LanguageCode } from "../common/window";
import { Select } from "../kit/fields/Select";
import { Switch } from "../kit/fields/Switch";
import { Card } from "../kit/page/layout";
import type { News } from "./use-news";

/**
 * Here satisfies checks each value against LanguageCode while leaving the array its own inferred
 * type.
 */
const LANGUAGES = [
  { value: "en", label: "English", isName: true },
  { value: "de", label: "Deutsch", isName: true },
  { value: "th", label: "ไทย", isName: true },
] satisfies { value: LanguageCode; label: string; isName: true }[];

/**
 * The const assertion keeps each key a literal type, so preferences[key] below is checked as a
 * field of Stored.
 */
const SWITCHES = [
  {
    key: "emailProduct",
    label: "Tell me when something is ready",
    hint: "An email about the documents you asked for, a few minutes after the last one.",
  },
  {
    key: "emailTips",
    label: "Occasional advice about applications",
    hint: "A few times a year at most. Off by default.",
  },
  {
    key: "reducedMotion",
    label: "Keep movement to a minimum",
    hint: "Turns off the animations that are not showing you a change.",
  },
] as const;

/** Each is saved as it is changed. One that could not be saved stays as chosen, to be tried again. */
export function Preferences({ stored, news }: { stored: Stored; news: News }) {
  // The prop only seeds this state; a later value of stored doesn't replace what was chosen here.
  const [preferences, setPreferences] = useState(stored);
  // It can be switched in the top bar too.
  const language = useLang();

  function choose(changed: Partial<Stored>) {
    setPreferences({ ...preferences, ...changed });
    // At once, also when it cannot be saved.
    if (changed.language) window.ZMI18N?.set(changed.language);
    // Only the changed field travels: turning on emailTips sends { emailTips: true } and leaves
    // the other preferences out.
    void news.save(ZMAuth.savePreferences(changed));
  }

  return (
    <Card title="How Zelmora behaves for you" className="ac-card ac-preferences">
      <Select
        label="Interface language"
        options={LANGUAGES}
        value={language}
        onChange={(chosen) => choose({ language: chosen })}
      />
      <Select
        label="Documents written in"
        options={LANGUAGES}
        value={preferences.documentLanguage}
        onChange={(documentLanguage) => choose({ documentLanguage })}
      />
      {SWITCHES.map(({ key, ...texts }) => (
        <Switch key={key} {...texts} checked={preferences[key]} onChange={(isOn) => choose({ [key]: isOn })} />
      ))}
    </Card>
  );
}
