import { type ReactNode, useEffect, useState } from "react";
import type { PromoSettings } from "../../../core/contract/app-settings";
import { prefersReducedMotion } from "../../common/media";
import type { Go } from "../../common/screens";
import { publish, usePublished } from "../../common/surface";
import { artPath } from "../../kit/art/use-zm-art";
import { Icon } from "../../kit/icons";
import { ZmVideo } from "../../kit/players/ZmVideo";
import {
  type PromoAction,
  type PromoCard,
  type PromoVideo,
  ZM_AD_CARDS,
  ZM_AD_DEFAULT,
  ZM_AD_VIDEOS,
  zmAdCatalogue,
} from "./catalogue";
import "./promo.css";
import { useJobsAds, zmAdsReset } from "./use-jobs-ads";

interface JobsPromoRailInputs {
  onGo?: Go;
  /** Side by side below a list instead of a column beside it. */
  inline?: boolean;
  /** Settings to show instead of the stored ones. */
  ads?: PromoSettings;
}

/** What else Zelmora offers, beside the jobs. */
export function JobsPromoRail({ onGo, inline = false, ads }: JobsPromoRailInputs) {
  const { lib, videos, cards } = useJobsAds(ads);
  return (
    <aside className={inline ? "promo inline" : "promo"} aria-label="From Zelmora">
      <JobsVideoRotator cfg={videos} lib={lib.videos} onGo={onGo} />
      <JobsCardRotator cfg={cards} lib={lib.cards} onGo={onGo} />
    </aside>
  );
}

/** The place in a rotation; it moves on by time unless somebody looks closer. */
function useRotation(count: number, seconds: number | null) {
  const [position, setPosition] = useState(0);
  const [held, setHeld] = useState(false);
  const at = count ? position % count : 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: every change of place starts a whole period
  useEffect(() => {
    if (seconds === null || held || count < 2) return;
    const timer = setTimeout(() => setPosition((at + 1) % count), seconds * 1_000);
    return () => clearTimeout(timer);
  }, [at, held, count, seconds, position]);

  const hold = {
    onPointerEnter: () => setHeld(true),
    onPointerLeave: () => setHeld(false),
    onFocus: () => setHeld(true),
    onBlur: () => setHeld(false),
  };
  return { at, setAt: setPosition, hold };
}

interface RotatorInputs<Settings, Item> {
  cfg: Settings;
  lib: Readonly<Record<string, Item>>;
  onGo: Go | undefined;
}

function JobsVideoRotator({ cfg, lib, onGo }: RotatorInputs<PromoSettings["videos"], PromoVideo>) {
  const { items, advance, seconds } = cfg;
  const { at, setAt, hold } = useRotation(items.length, advance === "seconds" ? seconds : null);
  const intro = usePublished("CE_INTRO");
  const id = items[at];
  const video = id && lib[id];
  if (!video) return null;
  const next = () => setAt((at + 1) % items.length);
  const transcript = video.transcript ?? (id === intro?.id ? intro.transcript : undefined);
  const film = video.src ? { src: video.src, poster: null } : { id };
  return (
    <section className="card promo-panel" aria-label="Product videos" aria-roledescription="carousel" {...hold}>
      <div className={`promo-film ${video.shape}`}>
        <ZmVideo
          key={`${id} ${at}`}
          {...film}
          compact
          silent={video.silent}
          transcript={transcript}
          onEnded={advance === "end" && items.length > 1 ? next : undefined}
        />
      </div>
      <PromoBody item={video}>
        <JobsAdAction action={video.action} onGo={onGo} className="btn btn-primary" />
        <JobsAdDots count={items.length} at={at} setAt={setAt} label="Choose a video" />
      </PromoBody>
    </section>
  );
}

function JobsCardRotator({ cfg: { items, seconds }, lib, onGo }: RotatorInputs<PromoSettings["cards"], PromoCard>) {
  const [paused, setPaused] = useState(prefersReducedMotion);
  const { at, setAt, hold } = useRotation(items.length, paused ? null : seconds);
  const id = items[at];
  const card = id && lib[id];
  if (!card) return null;
  const { picture } = card;
  return (
    <section className="card promo-panel" aria-label="What Zelmora does" aria-roledescription="carousel" {...hold}>
      <img
        key={id}
        className="promo-picture fadein"
        src={"img" in picture ? picture.img : artPath(picture.art)}
        alt=""
        loading="lazy"
        decoding="async"
      />
      <PromoBody item={card}>
        <JobsAdAction action={card.action} onGo={onGo} className="btn" />
        {items.length > 1 && (
          <div className="promo-row">
            <JobsAdDots count={items.length} at={at} setAt={setAt} label="Choose a card" />
            <button
              type="button"
              className="promo-step"
              aria-pressed={paused}
              aria-label={paused ? "Play the cards" : "Pause the cards"}
              data-tip={paused ? "Play" : "Pause"}
              data-tip-side="end"
              onClick={() => setPaused(!paused)}
            >
              {paused ? <Icon.play width="13" /> : <b aria-hidden="true">II</b>}
            </button>
          </div>
        )}
      </PromoBody>
    </section>
  );
}

function PromoBody({ item, children }: { item: PromoVideo | PromoCard; children: ReactNode }) {
  // What administrators wrote stands as they wrote it.
  const own = item.uploaded ? "no" : undefined;
  return (
    <div className="promo-body">
      <p className="promo-kicker" translate={own}>
        {item.kicker}
      </p>
      <strong translate={own}>{item.title}</strong>
      <p className="dim" translate={own}>
        {item.text}
      </p>
      {children}
    </div>
  );
}

interface DotsInputs {
  count: number;
  at: number;
  setAt: (at: number) => void;
  label: string;
}

function JobsAdDots({ count, at, setAt, label }: DotsInputs) {
  if (count < 2) return null;
  return (
    <fieldset className="promo-dots" aria-label={label}>
      <button
        type="button"
        className="promo-step"
        aria-label="Previous"
        data-tip="Previous"
        data-tip-side="start"
        onClick={() => setAt((at + count - 1) % count)}
      >
        <Icon.chevR width="14" style={{ rotate: "180deg" }} />
      </button>
      {Array.from({ length: count }, (_, place) => (
        <button
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={place}
          type="button"
          className="promo-dot"
          aria-label={`Show ${place + 1} of ${count}`}
          aria-current={place === at}
          onClick={() => setAt(place)}
        />
      ))}
      <button
        type="button"
        className="promo-step"
        aria-label="Next"
        data-tip="Next"
        onClick={() => setAt((at + 1) % count)}
      >
        <Icon.chevR width="14" />
      </button>
    </fieldset>
  );
}

function JobsAdAction({ action, onGo, className }: { action?: PromoAction; onGo: Go | undefined; className: string }) {
  if (!action) return null;
  if ("href" in action) {
    return (
      <a className={className} href={action.href}>
        {action.label}
      </a>
    );
  }
  return (
    <button type="button" className={className} onClick={() => onGo?.(action.route)}>
      {action.label}
    </button>
  );
}

declare module "../../common/surface" {
  interface Surface {
    JobsPromoRail: typeof JobsPromoRail;
    ZM_AD_VIDEOS: typeof ZM_AD_VIDEOS;
    ZM_AD_CARDS: typeof ZM_AD_CARDS;
    ZM_AD_DEFAULT: typeof ZM_AD_DEFAULT;
    zmAdCatalogue: typeof zmAdCatalogue;
    zmAdsReset: typeof zmAdsReset;
  }
}
publish({ JobsPromoRail, ZM_AD_VIDEOS, ZM_AD_CARDS, ZM_AD_DEFAULT, zmAdCatalogue, zmAdsReset });
