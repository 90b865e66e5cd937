/*
 * Lets an administrator edit the rotation beside the job list in a draft, with a preview drawn
 * from that draft. Loading fills the saved state and the draft; edits go through change, and
 * saving sends the draft together with the rotation it is meant to replace. If somebody else has
 * saved in between, the backend's present rotation becomes the new base. Uploaded files have a
 * life of their own: those dropped are deleted only after a successful save or when changes are
 * undone.
 */
import { useEffect, useMemo, useRef, useState } from "react";
import type { AppSettings, PromoMedia, PromoSettings } from "../../../core/contract/app-settings";
import { CARD_SECONDS, VIDEO_SECONDS } from "../../../core/contract/promo";
import { ceApi } from "../../access/ce-api";
import { BackendError } from "../../access/workspace-request";
import { messageOf } from "../../common/texts";
import { useLeaveWarning } from "../../common/use-leave-warning";
import { ZM_AD_DEFAULT, zmAdCatalogue } from "../../jobs/promo/catalogue";
import { JobsPromoRail } from "../../jobs/promo/JobsPromoRail";
import { zmAdsReset } from "../../jobs/promo/use-jobs-ads";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { Card } from "../../kit/page/layout";
import { NumberField } from "../parts/NumberField";
import { SaveBar } from "../parts/SaveBar";
import { useDraft } from "../parts/use-draft";
import "./ads.css";
import { PanelList } from "./PanelList";
import { panelEntries } from "./panel-entries";
import { filesDropped, isSame, type PanelName, withItems, withoutUpload, withUpload } from "./rotation";
import { UploadCard } from "./UploadCard";
import { UploadZone } from "./UploadZone";

/** Decides what runs beside the job list, and shows it as visitors will see it. */
export function AdAdvertising() {
  const { saved, draft, edit, keep } = useDraft<PromoSettings>();
  const [saving, setSaving] = useState(false);
  const [uploading, setUploading] = useState(false);
  const [error, setError] = useState("");
  const [note, setNote] = useState("");
  /** Nothing while nobody has saved a rotation. */
  const stored = useRef<PromoSettings>(undefined);
  const media = draft?.media;
  // Built from the uploads alone, so changes of order or timing do not build the lists again.
  const entries = useMemo(() => panelEntries(zmAdCatalogue(media)), [media]);
  const isChanged = saved !== null && draft !== null && !isSame(draft, saved);
  // A running upload counts too, since it is not in the draft yet and isChanged does not show it.
  useLeaveWarning(isChanged || uploading);

  useEffect(() => {
    let open = true;
    ceApi("ce_app_settings").then(
      ({ ads }) => {
        if (!open) return;
        // Kept apart from the saved state: if nobody has saved a rotation, this stays undefined
        // while the editor shows the defaults. The next save then sends an empty replaces and does
        // not claim that the defaults were stored.
        stored.current = ads;
        keep(ads ?? ZM_AD_DEFAULT, null);
      },
      (failure) => open && setError(messageOf(failure, "The advertising settings could not be loaded.")),
    );
    return () => {
      open = false;
    };
  }, [keep]);

  // Stands below the hooks, which must run in every render. An error ends the screen here only
  // before the first load; later ones are shown above the editor.
  if (!saved || !draft)
    return error ? <Notice>{error}</Notice> : <p role="status">Loading the advertising settings…</p>;

  // Clears the note with each edit, since "Saved" would be untrue of a draft that has moved on.
  function change(step: (current: PromoSettings) => PromoSettings) {
    setNote("");
    edit(step);
  }
  const setItems = (panel: PanelName) => (items: string[]) => change((now) => withItems(now, panel, items));
  // Merges single fields into the video settings. The seconds field passes advance "seconds" as
  // well, so typing a number also selects that way of moving on.
  const setVideos = (fields: Partial<PromoSettings["videos"]>) =>
    change((now) => ({ ...now, videos: { ...now.videos, ...fields } }));

  // Both rotations are fixed at the press of the button, so the files to delete are worked out
  // from them even if the draft is edited while the request runs.
  async function save(before: PromoSettings, sent: PromoSettings) {
    setSaving(true);
    setError("");
    setNote("");
    try {
      // A reply without ads means that what was sent counts as stored.
      const { ads = sent } = await ceApi("ce_app_settings_set", {
        ads: sent,
        replaces: stored.current ? { ads: stored.current } : {},
      });
      // Only after the backend has accepted the new rotation. Earlier, a failed save would leave
      // the stored rotation naming files that are gone.
      deleteFiles(filesDropped(before, ads));
      stored.current = ads;
      keep(ads, sent);
      zmAdsReset();
      setNote("Saved. Visitors see this rotation on their next visit to Jobs.");
    } catch (failure) {
      // Another administrator was faster. A second press replaces their rotation knowingly.
      const current = failure instanceof BackendError && (failure.data.current as Partial<AppSettings> | undefined);
      // Only a refusal that carries the present settings comes in here; after any other failure
      // stored and saved stay as they are.
      if (current) {
        // The next save names this rotation as the one it replaces. It may be undefined, and then
        // the defaults are the base, as after loading.
        stored.current = current.ads;
        keep(current.ads ?? ZM_AD_DEFAULT, null);
      }
      setError(messageOf(failure, "That could not be saved."));
    }
    setSaving(false);
  }

  // Goes the other way from save: the draft is what is given up, so the files compared are those
  // of the draft against the saved rotation. An upload that was never saved loses its file here.
  function undo(to: PromoSettings, from: PromoSettings) {
    deleteFiles(filesDropped(from, to));
    change(() => to);
  }

  // Adds to the draft as it is when the upload ends, so edits made meanwhile are kept. The upload
  // becomes part of the rotation for visitors only with the next save.
  function add(upload: PromoMedia, fileName: string) {
    edit((now) => withUpload(now, upload));
    setNote(`${fileName} is uploaded and added to the rotation. Give it a title below, then save.`);
  }

  // Changes the one upload with this id and leaves the others as they are, in the same order.
  const patch = (id: string) => (fields: Partial<PromoMedia>) =>
    change((now) => ({ ...now, media: now.media.map((one) => (one.id === id ? { ...one, ...fields } : one)) }));

  // "Use the defaults" further down puts back the panels and their timing but keeps the draft's
  // media, so no upload is lost by it.
  const { videos, cards } = draft;
  return (
    <div className="ads">
      <div className="ads-editor">
        <p className="dim">
          Two panels sit beside the job list for every visitor. The first plays the product videos, the second shows
          short information cards with a picture. Choose what runs, in which order and how fast. The preview shows your
          changes before you save.
        </p>
        <Notice>{error}</Notice>
        <Notice kind="good">{note}</Notice>

        <Card title="Your uploads">
          <p className="dim">
            Upload your own video for panel 1 or picture for panel 2. Files go to the advertising storage and are public
            once they run, so upload only what may be shown to everybody.
          </p>
          <UploadZone onUploaded={add} onBusy={setUploading} />
          {draft.media.map((upload) => (
            <UploadCard
              key={upload.id}
              upload={upload}
              onChange={patch(upload.id)}
              onRemove={() => change((now) => withoutUpload(now, upload))}
            />
          ))}
        </Card>

        <Card title="Panel 1 · Videos" aria-label="Videos">
          <p className="dim">Visitors can also step through them with the arrows and dots. A video starts muted.</p>
          <PanelList entries={entries.videos} items={videos.items} onChange={setItems("videos")} />
          <fieldset className="ads-timing">
            <legend className="sr-only">When the next video comes</legend>
            <AdvanceChoice videos={videos} value="end" label="Next video when one ends" onChoose={setVideos} />
            <AdvanceChoice videos={videos} value="seconds" label="Next video every" onChoose={setVideos} />
            <NumberField
              hideLabel
              label="Seconds per video"
              {...VIDEO_SECONDS}
              value={videos.seconds}
              onChange={(seconds) => setVideos({ seconds, advance: "seconds" })}
            />
            <span>seconds</span>
          </fieldset>
        </Card>

        <Card title="Panel 2 · Info cards" aria-label="Info cards">
          <p className="dim">
            Cards pause while a visitor points at them, and do not move on their own for visitors who reduce motion.
          </p>
          <PanelList entries={entries.cards} items={cards.items} onChange={setItems("cards")} />
          <div className="ads-timing">
            <span>Next card every</span>
            <NumberField
              hideLabel
              label="Seconds per card"
              {...CARD_SECONDS}
              value={cards.seconds}
              onChange={(seconds) => change((now) => ({ ...now, cards: { ...now.cards, seconds } }))}
            />
            <span>seconds</span>
          </div>
        </Card>

        <SaveBar>
          <Button
            variant="coral"
            icon="check"
            disabled={!isChanged}
            busy={saving}
            onClick={() => void save(saved, draft)}
          >
            {saving ? "Saving…" : "Save advertising"}
          </Button>
          <Button disabled={!isChanged || saving} onClick={() => undo(saved, draft)}>
            Undo changes
          </Button>
          <Button
            variant="ghost"
            disabled={saving}
            onClick={() => change((now) => ({ ...ZM_AD_DEFAULT, media: now.media }))}
          >
            Use the defaults
          </Button>
        </SaveBar>
      </div>
      <div className="ads-preview">
        <h3>Preview</h3>
        <JobsPromoRail ads={draft} onGo={stay} />
      </div>
    </div>
  );
}

/** Buttons of the preview lead nowhere. */
const stay = () => {};

/** Nobody waits for it: the backend finds files that nobody uses by itself. */
function deleteFiles(paths: readonly string[]): void {
  // Each file has its own request, so one failure does not stop the others, and the empty catch
  // keeps it from becoming an unhandled rejection.
  for (const path of paths) ceApi("ce_ads_delete", { path }).catch(() => {});
}

interface AdvanceProps {
  videos: PromoSettings["videos"];
  value: PromoSettings["videos"]["advance"];
  label: string;
  /**
   * Narrowed to advance: choosing a way of moving on must not touch the items or the seconds, so
   * the number is still there when "Next video every" is chosen again.
   */
  onChoose: (fields: Pick<PromoSettings["videos"], "advance">) => void;
}

/**
 * One radio button of the pair. The shared name joins the two into a group, and which one is
 * checked comes from the draft, so undoing changes moves the mark back as well.
 */
function AdvanceChoice({ videos, value, label, onChoose }: AdvanceProps) {
  return (
    <label className="ads-advance">
      <input
        type="radio"
        className="tick-box"
        name="ads-advance"
        value={value}
        checked={videos.advance === value}
        onChange={() => onChoose({ advance: value })}
      />
      <span>{label}</span>
    </label>
  );
}
