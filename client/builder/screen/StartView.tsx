/*
 * Lays out the form that comes before a build, in three steps: the resume's text, what to make of
 * it, and the buttons that create it. Values come from `state` and go back through
 * `builder.change`, so the fields here are controlled and keep no copy. The text also runs through
 * `useMapping`, whose result feeds the status line, the design gallery and the check that turns
 * the build button on. Below the steps stand the mode's pictures and promises, and for somebody
 * signed in the resumes made earlier.
 */
import type { ReactNode } from "react";
import { type BuiltKind, type BuiltResume, isEnoughToBuild } from "../../../core/contract/builder";
import { useAuth } from "../../access/auth";
import { classNames } from "../../common/class-names";
import { localDate } from "../../common/lang";
import { artPath } from "../../kit/art/use-zm-art";
import { Button } from "../../kit/buttons/Button";
import { LANGUAGE_OPTIONS } from "../../kit/career/vocabulary";
import { Field } from "../../kit/fields/Field";
import { Select } from "../../kit/fields/Select";
import { Icon } from "../../kit/icons";
import { Notice } from "../../kit/notice/Notice";
import { Card, Columns, Row, Stack } from "../../kit/page/layout";
import { PageHeader } from "../../kit/page/Page";
import { CeResumeDrop } from "../../workspace/drop/CeResumeDrop";
import { DesignGallery } from "../gallery/DesignGallery";
import type { Builder } from "./builder";
import { useZmCountdown } from "./countdown";
import { forgetLinkedDesign } from "./kept-form";
import { MappingStatus } from "./MappingStatus";
import type { BuilderMode } from "./modes";
import { CheckedList, CooldownLine } from "./parts";
import type { BuilderState } from "./state";
import { useMapping } from "./use-mapping";
import { ZmKindArt } from "./ZmKindArt";

/**
 * `state` is the snapshot to draw from and `builder` the way to act on it. Reading values through
 * `builder.get` while rendering would bypass the subscription that draws the view again.
 */
interface Props {
  mode: BuilderMode;
  builder: Builder;
  state: BuilderState;
}

/**
 * A limit for typing in the field. `change` does not shorten a role, so one restored from the tab
 * or a hand-off is taken as it is.
 */
const LONGEST_ROLE = 80;
/**
 * With seven resumes the first five are listed, in the order in which `earlier` holds them;
 * nothing is sorted here.
 */
const MOST_LISTED = 5;

/**
 * The text doubles as the React key, so no two entries may read the same. `Mark` is capitalised
 * because JSX would take a lower-case name for an HTML tag.
 */
const ASSURANCES = [
  { Mark: Icon.eye, text: "It is read to write your resume, and the text is not kept afterwards." },
  { Mark: Icon.lock, text: "Nothing is published, shared or sent anywhere else." },
  { Mark: Icon.trash, text: "Delete everything from your account whenever you like." },
];

/**
 * The kind goes into the form and from there into the order. Choosing `ats_resume` hides the
 * design gallery but leaves the template in the form, so the earlier pick is there again on
 * switching back.
 */
const KINDS: { kind: BuiltKind; title: string; text: string }[] = [
  { kind: "recruiter_resume", title: "For people", text: "A design you choose, with your photo and colours." },
  {
    kind: "ats_resume",
    title: "For the software",
    text: "One plain column, no photo — read reliably by application systems.",
  },
];

/**
 * The status line gets null while a file is being read or the mapping is pending, so it shows its
 * spinner instead of a result that may not fit the coming text. With blank text it is left out
 * altogether.
 */
export function StartView({ mode, builder, state }: Props) {
  const { form, designs, reading, error, earlier } = state;
  // Merges the part it is given into the form, so each handler below sends just its own field.
  const { change } = builder;
  const { account } = useAuth();
  const { data, isPending } = useMapping(form.text);
  // Long enough text is not sufficient: while the mapping is pending this stays false, which keeps
  // the build button off and step one unmarked.
  const isReady = !isPending && isEnoughToBuild(form.text);

  // The link's design is dropped here and not in `change`, because `change` also runs when the
  // designs have loaded, and at that point the link's choice still has to count.
  function pick(template: string) {
    forgetLinkedDesign();
    change({ template });
  }

  return (
    <>
      <PageHeader title={mode.h1} lead={mode.lead} />
      <Notice reveal>{error}</Notice>
      <div className="card zmb-steps">
        <Step number={1} title="Your resume" note="PDF, a photo, a scan, or paste the text" isDone={isReady}>
          <CeResumeDrop
            id="zmb"
            text={form.text}
            onText={(text) => change({ text })}
            fileName={form.fileName}
            onFileName={(fileName) => change({ fileName })}
            onFile={builder.read}
            reading={reading}
          />
          {form.text.trim() && <MappingStatus data={reading || isPending ? null : data} />}
          <ul className="zmb-marked zmb-assurances">
            {ASSURANCES.map(({ Mark, text }) => (
              <li key={text}>
                <Mark />
                <span>{text}</span>
              </li>
            ))}
          </ul>
        </Step>

        <Step number={2} title="What to make" note="design and language are chosen here">
          <Columns least={240} gap={3}>
            <Field
              label="The job you are going for"
              placeholder="Data Analyst — optional"
              maxLength={LONGEST_ROLE}
              value={form.role}
              onChange={(role) => change({ role })}
            />
            <Select
              label="Language"
              hint="For headings and dates. Your own sentences are not translated."
              options={LANGUAGE_OPTIONS}
              value={form.language}
              onChange={(language) => change({ language })}
            />
          </Columns>
          <KindChoice chosen={form.kind} onChoose={(kind) => change({ kind })} />
          {form.kind === "recruiter_resume" && (
            <DesignGallery
              {...{ designs, data, isPending }}
              language={form.language}
              value={form.template}
              onPick={pick}
            />
          )}
        </Step>

        <Step number={3} title="Create it" note="a few seconds">
          <BuildButtons {...{ mode, builder, state, isReady }} isSignedIn={Boolean(account)} />
        </Step>
      </div>

      <div className="zmb-gets">
        <div className="zmb-stack" aria-hidden="true">
          {mode.stack.map((id) => (
            <img key={id} src={artPath(`templates/${id}`)} alt="" width={520} height={735} />
          ))}
        </div>
        <CheckedList rows={mode.gets} />
      </div>
      {account && earlier.length > 0 && <MadeResumes resumes={earlier} onOpen={builder.openResume} />}
    </>
  );
}

/**
 * `isDone` may be left out, as steps two and three do; the section then simply goes without the
 * `done` class.
 */
function Step(props: { number: number; title: string; note: string; isDone?: boolean; children: ReactNode }) {
  return (
    <section className={classNames("zmb-step", props.isDone && "done")}>
      <header>
        <span className="zmb-number">{props.number}</span>
        <div>
          <h2>{props.title}</h2>
          <span className="dim">{props.note}</span>
        </div>
      </header>
      <Stack gap={4}>{props.children}</Stack>
    </section>
  );
}

/**
 * Holds no choice of its own: the pressed button follows from `chosen`. The buttons are toggles
 * told apart by `aria-pressed`, and the fieldset's legend names the group.
 */
function KindChoice({ chosen, onChoose }: { chosen: BuiltKind; onChoose: (kind: BuiltKind) => void }) {
  return (
    <fieldset className="zmb-kinds">
      <legend className="field-label">Who is going to read it?</legend>
      <Columns least={220} gap={3}>
        {KINDS.map(({ kind, title, text }) => (
          <button
            type="button"
            key={kind}
            className="zmb-choice zmb-kind"
            aria-pressed={kind === chosen}
            onClick={() => onChoose(kind)}
          >
            <ZmKindArt kind={kind} />
            <span>
              <b>{title}</b> <span className="dim">{text}</span>
            </span>
          </button>
        ))}
      </Columns>
    </fieldset>
  );
}

/**
 * The two buttons have different conditions. Building needs usable text and no wait; the empty
 * page needs just the second, since no text is sent with it. Both go through `needsAccount`, which
 * either builds at once or opens the sign-in.
 */
function BuildButtons({
  mode,
  builder,
  state,
  isReady,
  isSignedIn,
}: Props & { isReady: boolean; isSignedIn: boolean }) {
  // Draws this part again as the seconds pass. With `coolUntil` 90 seconds ahead it starts at 90,
  // and both buttons stay off until it reaches 0.
  const seconds = useZmCountdown(state.coolUntil);
  // `reading` is the name of the file being read, empty when there is none. A build started
  // meanwhile would send the text from before that file, so both buttons wait for it.
  const mustWait = seconds > 0 || Boolean(state.reading);
  return (
    <>
      <Row className="zmb-build" gap={3}>
        <Button
          variant="coral"
          icon="bolt"
          disabled={mustWait || !isReady}
          onClick={() => builder.needsAccount("build")}
        >
          {mode.cta}
        </Button>
        {mode.allowBlank && (
          <Button disabled={mustWait} onClick={() => builder.needsAccount("blank")}>
            Start from an empty page
          </Button>
        )}
      </Row>
      <CooldownLine seconds={seconds} />
      <p className="zmb-hint dim">
        {!isReady && !mode.allowBlank && (
          <span>Add your resume above, or paste its text, and the button turns on. </span>
        )}
        {seconds > 0 && (
          <span>
            {
              "Up to 3 new resumes in 30 minutes, for the one-click builder and the generator together. The resumes you already made stay open. "
            }
          </span>
        )}
        {!isSignedIn && (
          <span>You sign in or make a free account in a dialog, right here — nothing you entered is lost.</span>
        )}
      </p>
    </>
  );
}

/**
 * Each button says just "Open", so `aria-describedby` ties it to the title and date beside it. The
 * ids carry the resume's id to stay distinct.
 */
function MadeResumes({ resumes, onOpen }: { resumes: BuiltResume[]; onOpen: (id: string) => void }) {
  return (
    <Card title="Resumes you made">
      <Stack as="ul" gap={2}>
        {resumes.slice(0, MOST_LISTED).map(({ id, title, createdAt }) => (
          <li key={id} className="zmb-made">
            <span id={`zmb-made-${id}`} translate="no">
              <b>{title}</b> <span className="dim">{localDate(createdAt, { day: "numeric", month: "short" })}</span>
            </span>
            <Button small aria-describedby={`zmb-made-${id}`} onClick={() => onOpen(id)}>
              Open
            </Button>
          </li>
        ))}
      </Stack>
    </Card>
  );
}
