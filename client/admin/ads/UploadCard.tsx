/*
 * Edits the texts of one uploaded film or picture beside a preview. The card holds no draft: each
 * keystroke leaves through onChange as a one-field change, and the inputs show it once the owner
 * passes an updated upload back. The text inputs share one helper, which ties name, value, length
 * limit and change to the same key.
 */
import type { PromoMedia } from "../../../core/contract/app-settings";
import { PROMO_TEXTS } from "../../../core/contract/promo";
import { isPromoLink } from "../../../core/contract/promo-link";
import { Button } from "../../kit/buttons/Button";
import { Field } from "../../kit/fields/Field";
import { Select } from "../../kit/fields/Select";
import { TextArea } from "../../kit/fields/TextArea";

const SHAPES = [
  { value: "tall", label: "Portrait" },
  { value: "wide", label: "Landscape" },
] as const;

interface Props {
  upload: PromoMedia;
  /**
   * Carries just the changed fields, such as a lone title, so the receiver has to lay them over
   * the entry it holds.
   */
  onChange: (fields: Partial<PromoMedia>) => void;
  onRemove: () => void;
}

/** An uploaded film or picture with the words that go with it. */
export function UploadCard({ upload, onChange, onRemove }: Props) {
  const { kind, url, label, shape, ctaHref } = upload;
  // The key must exist both in PROMO_TEXTS and in the upload, since it picks the limit as well as
  // the value.
  const text = (field: keyof typeof PROMO_TEXTS) => ({
    name: field,
    value: upload[field],
    maxLength: PROMO_TEXTS[field],
    onChange: (value: string) => onChange({ [field]: value }),
  });
  // An empty link counts as no error. The shape can be chosen for films alone; uploadPromo gives
  // every picture "tall".
  return (
    <section className="ads-upload" aria-label={`Uploaded ${kind}: ${label}`}>
      {kind === "video" ? <video src={url} controls muted playsInline preload="metadata" /> : <img src={url} alt="" />}
      <div className="ads-fields">
        <Field label="Name in this list" {...text("label")} />
        <Field label="Small heading" placeholder="Zelmora" {...text("kicker")} />
        <Field label="Title" {...text("title")} />
        <TextArea label="Text" rows={2} {...text("text")} />
        <Field label="Button label" placeholder="Check my resume free" {...text("ctaLabel")} />
        <Field
          label="Button link"
          placeholder="/zelmora/ or https://…"
          error={
            ctaHref && !isPromoLink(ctaHref) ? "Use a Zelmora page (/zelmora/…) or an https:// address." : undefined
          }
          {...text("ctaHref")}
        />
        {kind === "video" && (
          <Select label="Shape" options={SHAPES} value={shape} onChange={(value) => onChange({ shape: value })} />
        )}
        <Button small variant="ghost" icon="trash" onClick={onRemove}>
          Remove
        </Button>
      </div>
    </section>
  );
}
