/*
 * Lets a person choose a zone, an address and a free time, and takes the time at one press. One
 * hook reads the times for the zone and meeting, another books or moves, and the parent hears of
 * the result through onBooked. A failed read, a bad address and a failed booking share one error
 * text, shown at the top.
 */
import { useEffect, useEffectEvent, useState } from "react";
import type { Booking } from "../../../../core/contract/voice";
import { useLang } from "../../../common/lang";
import { settings } from "../../../common/settings";
import { messageOf } from "../../../common/texts";
import { Select } from "../../../kit/fields/Select";
import { Notice } from "../../../kit/notice/Notice";
import { zmvEmailOk } from "../../core/email-address";
import { zmvTz, zmvZoneLabel } from "../../core/times";
import { PERSONS_OWN } from "../../page/guards";
import { InvitationBox, MovedInvitation } from "./InvitationBox";
import "./slots.css";
import { byDay, clockIn, zoneChoices } from "./slots-model";
import { useFreeTimes, useTaking } from "./use-slots";

interface Props {
  /** How long a meeting lasts. */
  minutes: number;
  accountEmail?: string;
  onBooked: (booking: Booking) => void;
  /** Moves this meeting instead of booking one. */
  bookingId?: string;
}

/** The free times of the next two weeks. A press on one takes it. */
export function VoiceSlotPicker({ minutes, accountEmail = "", onBooked, bookingId = "" }: Props) {
  useLang();
  const [timeZone, setTimeZone] = useState(zmvTz);
  const [email, setEmail] = useState(accountEmail);
  // Without an account address there is nothing to show as text, so the field starts open.
  const [isEditing, setEditing] = useState(!accountEmail);
  // Another zone or another meeting sets the slots back to null and reads them anew, which also
  // clears the error.
  const { slots, error, setError } = useFreeTimes(timeZone, bookingId);
  // While a time is being taken, the zone list and the time buttons are disabled, so no second
  // press can start and the zone cannot change under the request.
  const { taken, take } = useTaking({ timeZone, email, bookingId }, onBooked);

  // Reads the current address without the effect depending on it, so it runs when the account
  // address changes and not at each typed letter.
  const adopt = useEffectEvent(() => {
    // An address that is already there wins over an account that arrives late.
    if (email) return;
    setEmail(accountEmail);
    setEditing(!accountEmail);
  });
  // The account can arrive after the picker.
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is typed later stays the person's
  useEffect(() => adopt(), [accountEmail]);

  async function choose(slot: string) {
    // Only a new booking needs an address, since a moved meeting keeps its attendee. A bad address
    // opens the field, so that the person sees what to correct, and sends nothing.
    if (!bookingId && !zmvEmailOk(email)) {
      setEditing(true);
      setError("The invitation needs an email address that works. Check the one below.");
      return;
    }
    setError("");
    // take rethrows after its own clean-up, so the failure must be caught here or it would be an
    // unhandled rejection. The list of times stays, and the person can press again.
    await take(slot).catch((failure) => setError(messageOf(failure, "That time could not be taken.")));
  }

  // The slots have three states: null shows the placeholder, an empty list the sentence that
  // nothing is free, and a filled list the days. A failed read also leaves an empty list, so that
  // sentence is held back while there is an error; otherwise a failure would read as a full
  // calendar.
  return (
    <div className="zmv-slots" {...PERSONS_OWN}>
      <Notice reveal>{error}</Notice>
      {bookingId ? (
        <MovedInvitation />
      ) : (
        <InvitationBox {...{ accountEmail, email, isEditing }} onChange={setEmail} onEdit={setEditing} />
      )}
      <Select
        label="Show times in"
        options={zoneChoices()}
        value={timeZone}
        onChange={setTimeZone}
        disabled={taken !== ""}
        hint={
          <>
            <span>Bangkok is the app reference.</span>{" "}
            <span>{`${settings.bookingName} keeps the same instant and sends your selected zone with the invitation.`}</span>
          </>
        }
      />
      {slots === null && <Reading />}
      {slots?.length === 0 && !error && <p>No free times in the next two weeks.</p>}
      {slots !== null && slots.length > 0 && (
        <>
          <p>
            <span>{`${minutes} minutes, in ${zmvZoneLabel(timeZone)}.`}</span>{" "}
            <span>{`Odalie is available every day, 24 hours; ${settings.bookingName} removes busy slots.`}</span>
          </p>
          {/* biome-ignore lint/a11y/noNoninteractiveTabindex: a list that scrolls must be reachable by keyboard */}
          <section className="zmv-days" aria-label="Free times" tabIndex={0}>
            {byDay(slots, timeZone).map(([day, times]) => (
              <fieldset key={day} disabled={taken !== ""}>
                <legend translate="no">{day}</legend>
                {times.map((slot) => (
                  <button key={slot} type="button" className="chip num" onClick={() => void choose(slot)}>
                    {slot === taken ? "…" : clockIn(slot, timeZone)}
                  </button>
                ))}
              </fieldset>
            ))}
          </section>
        </>
      )}
    </div>
  );
}

/**
 * The empty bars are hidden from screen readers, which get the status sentence instead.
 */
const Reading = () => (
  <>
    <p role="status">Reading Odalie's free times…</p>
    <div className="zmv-days" aria-hidden="true">
      {[...Array(3).keys()].map((day) => (
        <div key={day} className="zmv-day-to-come">
          {[...Array(6).keys()].map((time) => (
            <i key={time} />
          ))}
        </div>
      ))}
    </div>
  </>
);
