/*
 * Lets a person keep the list of skills that count as theirs: typed in, picked from suggestions,
 * removed, and saved on request. The list begins with the kept skills, or with those of the
 * profile when none are kept or the loading fails, and takes in what was added before the answer
 * came. A change of the typed text or of the list drops the suggestions still being asked for.
 * Whether something is unsaved is told by the identity of two arrays, so a step that changes
 * nothing must give back the same array.
 */
import { type KeyboardEvent, useEffect, useState } from "react";
import { postWorkspace } from "../../access/workspace-request";
import { Button } from "../../kit/buttons/Button";
import { IconButton } from "../../kit/buttons/IconButton";
import { Field } from "../../kit/fields/Field";
import { Row, Stack } from "../../kit/page/layout";
import { Spinner } from "../../kit/progress/Spinner";
import { joined, type OwnSkill, seededSkills, withSkill } from "./skill-list";
import "./skills.css";

const APPLICATION_ID = "upload";
/**
 * Counted after trimming: "Java" with 4 letters asks nothing, "Terra" with 5 does.
 */
const LEAST_LETTERS = 5;
const TYPING_PAUSE_MS = 450;

/** Suggestions for what is being typed, asked for when the typing pauses. */
function useSuggestions(typed: string, skills: readonly OwnSkill[]) {
  const [suggestions, setSuggestions] = useState<readonly string[]>([]);
  const [busy, setBusy] = useState(false);

  useEffect(() => {
    const text = typed.trim();
    // Text that has become too short also takes away the suggestions made for the longer one.
    if (text.length < LEAST_LETTERS) return setSuggestions([]);
    let isWanted = true;
    const timer = setTimeout(async () => {
      setBusy(true);
      const selected = skills.map(({ label }) => label);
      // The skills already chosen go along with the text. A failed request becomes null and ends
      // as an empty list, without a message.
      const reply = await postWorkspace("suggest_skills", { text, selected }).catch(() => null);
      // The text or the list has changed since the request, so the answer could offer a skill that
      // was just added.
      if (!isWanted) return;
      setSuggestions(reply?.suggestions ?? []);
      setBusy(false);
    }, TYPING_PAUSE_MS);
    // Stops a timer that has not fired and disowns a request that has gone out. The spinner is
    // turned off here because a disowned answer returns before it would do so.
    return () => {
      isWanted = false;
      clearTimeout(timer);
      setBusy(false);
    };
  }, [typed, skills]);
  return { suggestions, busy, forget: () => setSuggestions([]) };
}

/** The skills that matching counts as the person's own. */
export function UploadSkillsBox({ profileSkills }: { profileSkills: readonly string[] }) {
  const [skills, setSkills] = useState<readonly OwnSkill[]>([]);
  // Starts as the very array that skills holds, so the empty list counts as saved.
  const [savedSkills, setSavedSkills] = useState(skills);
  const [typed, setTyped] = useState("");
  const { suggestions, busy, forget } = useSuggestions(typed, skills);
  const saved = skills === savedSkills;

  // biome-ignore lint/correctness/useExhaustiveDependencies: loaded once; from then on the list is the person's
  useEffect(() => {
    // When nothing was added before the answer, joining gives back the kept array itself and the
    // list counts as saved. An early addition that is new makes a longer array, and the save
    // button comes on.
    const take = (kept: readonly OwnSkill[]) => {
      setSavedSkills(kept);
      setSkills((added) => joined(kept, added));
    };
    // A failure is turned into an empty list, so it takes the same way as a person with no kept
    // skills.
    postWorkspace("get_context", { applicationId: APPLICATION_ID })
      .then(({ skills: kept = [] }) => kept.map(({ skill_label, source }) => ({ label: skill_label, source })))
      .catch(() => [])
      .then((kept) => take(kept.length ? kept : seededSkills(profileSkills)));
  }, []);

  const add = (label: string, source: string) => {
    const longer = withSkill(skills, label, source);
    // The same array means that the text was blank or the skill is already listed; the typed text
    // then stays in the field.
    if (longer === skills) return;
    setSkills(longer);
    setTyped("");
    forget();
  };
  const pressed = (event: KeyboardEvent) => {
    if (event.key === "Enter") add(typed, "manual");
  };
  // Saves the list as it stood at the press. A skill added while the request runs makes a newer
  // array, so the button stays on for it afterwards.
  const save = async () => {
    const sent = skills.map(({ label, source }) => ({ skill: label, source }));
    // A failure leaves the button as it is, to be pressed again.
    await postWorkspace("save_skills", { applicationId: APPLICATION_ID, skills: sent }).then(
      () => setSavedSkills(skills),
      () => {},
    );
  };

  return (
    <Stack gap={3} className="skills-box">
      <p className="dim">
        Matching counts these as yours. Add a skill only if you really have it — a skill you add also has to be in your
        resume to help with a real ATS.
      </p>
      {skills.length > 0 && (
        <Row as="ul" gap={2}>
          {skills.map(({ label }) => (
            <li className="tag" key={label}>
              <span translate="no">{label}</span>
              <IconButton
                small
                icon="x"
                label={`Remove ${label}`}
                onClick={() => setSkills(skills.filter((skill) => skill.label !== label))}
              />
            </li>
          ))}
        </Row>
      )}
      <Field
        hideLabel
        label="Add a skill"
        placeholder="Add a skill"
        icon="plus"
        end={busy && <Spinner />}
        value={typed}
        onChange={setTyped}
        onKeyDown={pressed}
      />
      {suggestions.length > 0 && (
        <Row gap={2}>
          {suggestions.map((skill) => (
            <button type="button" className="chip" key={skill} onClick={() => add(skill, "llm_suggestion")}>
              <span translate="no">{`+ ${skill}`}</span>
            </button>
          ))}
        </Row>
      )}
      <Button small icon="check" disabled={saved} onClick={() => void save()}>
        {saved ? "Skills saved" : "Save skills"}
      </Button>
    </Stack>
  );
}
