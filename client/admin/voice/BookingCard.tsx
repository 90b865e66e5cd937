/*
 * Draws the booking part of a settings form and keeps no state of its own. The controls take their
 * values from `draft`, and each edit goes back through `change` as an object holding just the
 * edited field. `draft.scheduler` decides what else appears: the link for "embed", an event type
 * id or a plain note for "api", neither for "off". The closing sentence reads `mode` instead of
 * the draft, so the choice in the form and the mode in force can differ on screen.
 */
import { MEETING_MINUTES } from "../../../core/contract/voice-bounds";
import type { BookingWay } from "../../../core/contract/voice-settings";
import { Field } from "../../kit/fields/Field";
import { Select } from "../../kit/fields/Select";
import { Card, Columns } from "../../kit/page/layout";
import { NamedWord, Sentence } from "../../kit/page/Sentence";
import { NumberField } from "../parts/NumberField";
import type { FormCardProps } from "./form";

/**
 * Keyed by the whole union, so a new booking way does not compile until it has wording here. The
 * select below reuses the embed and api texts but words "off" in its own way.
 */
const IN_FORCE: Record<BookingWay, string> = {
  off: "no booking offered",
  embed: "the booking service's own page",
  api: "our own picker",
};

interface Props extends FormCardProps {
  /**
   * Looked up in `IN_FORCE` for the closing sentence; the controls follow `draft.scheduler`.
   */
  mode: BookingWay;
  /**
   * Three states: undefined means that no key is needed and leaves out the event type id, while
   * true and false both show that field with different hints. Testing it as a plain boolean would
   * merge undefined with false and ask for an id that is not needed.
   */
  calKeySet: boolean | undefined;
}

/** How people book a time with Odalie. */
export function BookingCard({ draft, change, mode, calKeySet }: Props) {
  // True and false give the same label, so the name of the key stays in the option even when the
  // key is set.
  const ownPicker = calKeySet === undefined ? IN_FORCE.api : "our own picker (needs CAL_API_KEY)";
  return (
    <Card title="Booking a time with her">
      <p className="dim">
        She is a program, so a booked meeting is a slot that people reserve for themselves. They get an invitation and a
        reminder, and at that time they come back and start the call.
      </p>
      <Columns least={200}>
        <Select
          label="Booking"
          options={[
            { value: "off", label: "not offered" },
            { value: "embed", label: IN_FORCE.embed },
            { value: "api", label: ownPicker },
          ]}
          value={draft.scheduler}
          onChange={(scheduler) => change({ scheduler })}
        />
        <NumberField
          label="Meeting length in minutes"
          {...MEETING_MINUTES}
          value={draft.meeting_minutes}
          onChange={(meeting_minutes) => change({ meeting_minutes })}
        />
      </Columns>
      {draft.scheduler === "embed" && (
        <Field
          label="Link"
          placeholder="zelmora/odalie"
          hint="Paste the whole address of the booking page or just its handle. Either is stored as the handle."
          value={draft.cal_link}
          onChange={(cal_link) => change({ cal_link })}
        />
      )}
      {draft.scheduler === "api" &&
        (calKeySet === undefined ? (
          <p className="dim">Zelmora's own calendar keeps the times. It needs no key.</p>
        ) : (
          <NumberField
            label="Event type id"
            hint={
              calKeySet
                ? "CAL_API_KEY is set on the server."
                : "CAL_API_KEY is not set on the function yet — until it is, booking stays off."
            }
            least={0}
            most={Number.MAX_SAFE_INTEGER}
            value={draft.cal_event_type_id}
            onChange={(cal_event_type_id) => change({ cal_event_type_id })}
          />
        ))}
      <p>
        <Sentence
          text="In force right now: {name}. A mode without what it needs counts as off."
          name={<NamedWord text={IN_FORCE[mode]} />}
        />
      </p>
      <p className="dim">
        She can be booked every day, around the clock. The app's reference time zone is Asia/Bangkok; the picker reads
        the browser's time zone and lets people switch to Bangkok time.
      </p>
    </Card>
  );
}
