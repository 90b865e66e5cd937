/*
 * Draws the card for the voice review and steers the dialogs and the talk reached from it. What
 * useSchedule knows decides between nothing, a failure notice and the review; Frame wraps the last
 * two, in the page or floating over it. Review keeps its dialog in one state, so a finished
 * booking turns the booking dialog into the notice. Changes to a meeting end in a reload, so the
 * row follows the loaded schedule and not a local guess.
 */
import { type ReactNode, useEffect, useState } from "react";
import type { Booking, VoiceSchedule } from "../../../../core/contract/voice";
import { ceApi } from "../../../access/ce-api";
import { classNames } from "../../../common/class-names";
import { useLang } from "../../../common/lang";
import { prefersReducedMotion } from "../../../common/media";
import { s } from "../../../common/texts";
import { Button } from "../../../kit/buttons/Button";
import { IconButton } from "../../../kit/buttons/IconButton";
import { Icon } from "../../../kit/icons";
import { useFocusHeir } from "../../../kit/use-focus-heir";
import { zmvBookingChanged } from "../../core/brief";
import { zmvTz } from "../../core/times";
import { useVoiceCall } from "../../core/use-voice-call";
import { zmvCall } from "../../core/zmv-call";
import { VoiceAgentPanel } from "../panel/VoiceAgentPanel";
import { QuietFilm } from "../QuietFilm";
import { SavedAnswers } from "../SavedAnswers";
import type { MadeElsewhere } from "../slots/VoiceCalEmbed";
import { VoiceOdalie } from "../VoiceOdalie";
import { BookedDialog } from "./BookedDialog";
import { BookedMeeting } from "./BookedMeeting";
import { BookingDialog } from "./BookingDialog";
import { CancelDialog } from "./CancelDialog";
import "./card.css";
import { hasEnded, isReviewOnly, standing, usageLine } from "./card-model";
import { useFloating } from "./use-floating";
import { useSchedule } from "./use-schedule";

interface Props {
  /** It floats over the page. */
  detached?: boolean;
  /**
   * Gets the place wanted next, true for floating. Without it the button for moving the card is
   * not drawn.
   */
  onDetach?: (detached: boolean) => void;
}

/** Odalie's place in the guided road: what she still wants to know, a talk at once, or a meeting later. */
export function OdalieCard(props: Props) {
  const { known, load } = useSchedule();
  if (!known) return null;
  const { schedule, hasFailed } = known;
  // A known schedule wins over a failed load, so a later failure does not take away the review and
  // a talk inside it. Only an explicit false switches it off.
  if (schedule && schedule.enabled !== false) {
    return (
      <Frame {...props}>
        <Review schedule={schedule} detached={props.detached} reload={() => load(1)} />
      </Frame>
    );
  }
  // Here there is no schedule, or one that is switched off. Without a failure the card stays away
  // silently.
  if (!hasFailed) return null;
  return (
    <Frame {...props}>
      <div className="zmv-home-gone">
        <h2>Odalie is temporarily unavailable</h2>
        <p>Her status could not be loaded. Your answers are safe. Try again in a moment.</p>
        <Button icon="refresh" onClick={() => load(0)}>
          Try again
        </Button>
      </div>
    </Frame>
  );
}

function Frame({ detached = false, onDetach, children }: Props & { children: ReactNode }) {
  // The place holds bare numbers. React adds px to left and top by itself but not to custom
  // properties, which get the unit by hand below.
  const { place, handle } = useFloating(detached);
  const move = detached ? "Put Odalie back in the page" : "Move Odalie over the page";
  return (
    <section
      className={classNames("card zmv-home", detached && "floating")}
      style={detached ? { ...place, "--left": `${place.left}px`, "--top": `${place.top}px` } : undefined}
    >
      <div className="zmv-home-bar">
        {detached && (
          <button
            type="button"
            className="zmv-home-handle"
            aria-label="Move Odalie. Use the arrow keys to reposition her."
            {...handle}
          >
            <span aria-hidden="true">⠿</span>
            <span>Drag Odalie anywhere on this page</span>
          </button>
        )}
        {onDetach && (
          <IconButton
            className="zmv-home-float"
            icon={detached ? "pin" : "external"}
            label={move}
            title={move}
            onClick={() => onDetach(!detached)}
          />
        )}
      </div>
      {children}
    </section>
  );
}

/**
 * One value for all dialogs, so two cannot be open together. A null moved means a new meeting; the
 * other two dialogs cannot exist without a booking.
 */
type Dialog = { shows: "booking"; moved: Booking | null } | { shows: "cancel" | "booked"; booking: Booking };

interface ReviewProps {
  schedule: VoiceSchedule;
  detached: boolean | undefined;
  reload: () => void;
}

function Review({ schedule, detached, reload }: ReviewProps) {
  useLang();
  const { call, levels } = useVoiceCall();
  // React calls live once, for the first render, so a call that is already running shows its panel
  // straight away.
  const [isTalking, setTalking] = useState(zmvCall.live);
  // Goes up with each press of the talk button, so the panel gets a changed prop even when it is
  // already open.
  const [asked, setAsked] = useState(0);
  const [dialog, setDialog] = useState<Dialog | null>(null);
  // Spread on the text block, where buttons can vanish while they have the focus, as "Cancel" does
  // with its meeting.
  const focusHeir = useFocusHeir();
  // Asked once on mounting; a motion setting changed later does not start or remove the film.
  const [hasFilm] = useState(() => !prefersReducedMotion());
  const { mode, open, savedAnswers } = schedule;
  // A meeting that has ended counts as none: its row goes and, unless the mode is "off", a new
  // time can be booked.
  const booking = schedule.booking && !hasEnded(schedule.booking) ? schedule.booking : null;
  const name = schedule.agentName || "Odalie";
  // With nothing open the main button is disabled, except in this case, where it leads to the
  // answers instead.
  const reviewOnly = isReviewOnly(schedule);
  const answers = savedAnswers?.length ?? 0;

  // A running call follows the card into and out of its floating place.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the change of place is what matters
  useEffect(() => setTalking(zmvCall.live()), [detached]);

  const close = () => setDialog(null);
  // For a booking that the slot picker has made. The notice uses the booking in hand and does not
  // wait for the reload.
  const booked = (made: Booking) => {
    setDialog({ shows: "booked", booking: made });
    reload();
  };

  // Records a meeting made on the outside calendar, which reports a uid and times instead of a
  // booking. Without a start nothing is recorded; the dialog closes and the schedule is loaded
  // again.
  async function writeDown({ uid, start, end }: MadeElsewhere) {
    // The meeting to be replaced is known only from the booking dialog, so it is taken before that
    // closes.
    const moved = dialog?.shows === "booking" ? dialog.moved : null;
    close();
    if (start) {
      try {
        // The new meeting is recorded before the old one is called off. If this request fails, the
        // next is never sent and the old booking is left alone.
        const made = await ceApi("ce_voice_book", { start, end, uid, timeZone: zmvTz() });
        // The outside calendar only makes new meetings, so the old one is called off here.
        if (moved) await ceApi("ce_voice_booking_cancel", { id: moved.id });
        setDialog({ shows: "booked", booking: made.booking });
      } catch {
        // The card shows what the calendar really holds.
      }
      // Told after a failure too, because the first request may have gone through before the
      // second one failed.
      zmvBookingChanged();
    }
    reload();
  }

  return (
    <>
      <div className="zmv-home-top">
        <VoiceOdalie {...{ name, levels }} live={call.phase === "live"} muted={call.muted} phase={call.phase} />
        <div className="zmv-home-text" {...focusHeir}>
          <h2>{`${name}'s voice review`}</h2>
          <p>Talk through the details only you can confirm. Your saved answers can shape both resumes.</p>
          <p className="zmv-home-standing">
            {standing(schedule).map((part) => (
              <strong key={part}>{part}</strong>
            ))}
          </p>
          <p className="zmv-home-usage">
            <Icon.clock width="16" />
            <span>{usageLine(schedule)}</span>
          </p>
          {booking && (
            <BookedMeeting
              booking={booking}
              onChange={() => setDialog({ shows: "booking", moved: booking })}
              onCancel={() => setDialog({ shows: "cancel", booking })}
            />
          )}
          <div className="zmv-home-actions">
            <Button
              variant="primary"
              icon={reviewOnly ? "book" : "mic"}
              disabled={!open && !reviewOnly}
              aria-expanded={isTalking}
              onClick={() => {
                setTalking(true);
                setAsked(asked + 1);
              }}
            >
              {reviewOnly ? "Review Odalie's answers" : "Talk now"}
            </Button>
            {mode !== "off" && !booking && (
              <Button icon="calendar" onClick={() => setDialog({ shows: "booking", moved: null })}>
                Book a time
              </Button>
            )}
          </div>
        </div>
        {hasFilm && (
          <div className="zmv-home-film" aria-hidden="true">
            <QuietFilm film="video/odalie-ready-portrait" />
          </div>
        )}
      </div>
      <SavedAnswers title={`Review ${answers} saved answer${s(answers)}`} answers={savedAnswers} />
      {isTalking && (
        <VoiceAgentPanel
          asked={asked}
          onDone={() => {
            // The reload makes the counts and saved answers above come from after the talk.
            setTalking(false);
            reload();
          }}
        />
      )}
      {dialog?.shows === "booking" && (
        <BookingDialog
          {...{ name, schedule }}
          moved={dialog.moved}
          onClose={close}
          onBooked={booked}
          onMadeElsewhere={(made) => void writeDown(made)}
        />
      )}
      {dialog?.shows === "booked" && <BookedDialog booking={dialog.booking} onClose={close} />}
      {dialog?.shows === "cancel" && (
        <CancelDialog
          booking={dialog.booking}
          onClose={close}
          onCancelled={() => {
            // CancelDialog calls this only after a successful request, and it relies on being
            // removed here.
            close();
            reload();
          }}
        />
      )}
    </>
  );
}
