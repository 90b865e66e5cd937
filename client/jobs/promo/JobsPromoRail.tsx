/*
 * Shows two carousels, one of films and one of cards, from the settings passed in or else the
 * stored ones. useJobsAds delivers the catalogue with rotations already reduced to items that may
 * be shown, and useRotation keeps the place in each. Films move on at their end or after a set
 * time, cards by time unless paused. A carousel with nothing to show renders null, but the aside
 * around them stays.
 */
import { useState } from "react";
import type { PromoSettings } from "../../../core/contract/app-settings";
import { prefersReducedMotion } from "../../common/media";
import type { Go } from "../../common/screens";
import { publish, usePublished } from "../../common/surface";
import { artPath } from "../../kit/art/use-zm-art";
import { IconButton } from "../../kit/buttons/IconButton";
import { Icon } from "../../kit/icons";
import { ZmVideo } from "../../kit/players/ZmVideo";
import { type PromoCard, type PromoVideo, ZM_AD_CARDS, ZM_AD_DEFAULT, ZM_AD_VIDEOS, zmAdCatalogue } from "./catalogue";
import { JobsAdDots, PromoBody } from "./PromoBody";
import "./promo.css";
import { useJobsAds, zmAdsReset } from "./use-jobs-ads";
import { useRotation } from "./use-rotation";

interface JobsPromoRailProps {
  /**
   * Without it, a promotion that leads to a screen still shows its button, but a press does
   * nothing.
   */
  onGo?: Go;
  /** Side by side below a list instead of a column beside it. */
  inline?: boolean;
  /** Settings to show instead of the stored ones. */
  ads?: PromoSettings;
}

/** What else Zelmora offers, beside the jobs. */
export function JobsPromoRail({ onGo, inline = false, ads }: JobsPromoRailProps) {
  const { lib, videos, cards } = useJobsAds(ads);
  return (
    <aside className={inline ? "promo inline" : "promo"} aria-label="From Zelmora">
      <JobsVideoRotator cfg={videos} lib={lib.videos} onGo={onGo} />
      <JobsCardRotator cfg={cards} lib={lib.cards} onGo={onGo} />
    </aside>
  );
}

interface RotatorProps<Settings, Item> {
  /**
   * Its items are ids in the order of showing; the rest says how the rotation moves on.
   */
  cfg: Settings;
  lib: Readonly<Record<string, Item>>;
  /**
   * Required but possibly undefined, so a caller cannot forget to pass it on.
   */
  onGo: Go | undefined;
}

function JobsVideoRotator({ cfg, lib, onGo }: RotatorProps<PromoSettings["videos"], PromoVideo>) {
  const { advance, seconds } = cfg;
  /** Films that could not be loaded leave the rotation: an empty frame promotes nothing, and would never end. */
  const [missing, setMissing] = useState<readonly string[]>([]);
  // Filtering moves the later films up one place. If the second of two fails while it is shown,
  // one is left and useRotation turns place 1 into 1 % 1 = 0.
  const items = cfg.items.filter((id) => !missing.includes(id));
  // With null no timer runs, and the film's own end moves the rotation on instead. Running both
  // would cut films short.
  const { at, setAt, hold } = useRotation(items.length, advance === "seconds" ? seconds : null);
  const intro = usePublished("CE_INTRO");
  // Undefined once every film has failed to load, which makes the whole panel disappear below.
  const id = items[at];
  const video = id && lib[id];
  if (!video) return null;
  // An uploaded film plays from its address and has no poster; a built-in one is named by its id
  // alone.
  const film = video.src ? { src: video.src, poster: null } : { id };
  return (
    <section className="card promo-panel" aria-label="Product videos" aria-roledescription="carousel" {...hold}>
      <div className={`promo-film ${video.shape}`} onError={() => setMissing([...missing, id])}>
        <ZmVideo
          key={`${id} ${at}`}
          {...film}
          compact
          silent={video.silent}
          transcript={video.transcript ?? (id === intro?.id ? intro.transcript : undefined)}
          onEnded={advance === "end" && items.length > 1 ? () => setAt((at + 1) % items.length) : undefined}
        />
      </div>
      <PromoBody item={video} onGo={onGo} primary />
      {items.length > 1 && (
        <div className="promo-row">
          <JobsAdDots count={items.length} at={at} setAt={setAt} label="Choose a video" />
        </div>
      )}
    </section>
  );
}

function JobsCardRotator({ cfg: { items, seconds }, lib, onGo }: RotatorProps<PromoSettings["cards"], PromoCard>) {
  // The function itself is passed, so it is asked once, at the first render. After that only the
  // button changes the state.
  const [paused, setPaused] = useState(prefersReducedMotion);
  // Pausing stops the timer only; the dots and arrows still work through setAt.
  const { at, setAt, hold } = useRotation(items.length, paused ? null : seconds);
  const id = items[at];
  const card = id && lib[id];
  if (!card) return null;
  const { picture } = card;
  return (
    <section className="card promo-panel" aria-label="What Zelmora does" aria-roledescription="carousel" {...hold}>
      <div key={id} className="promo-card">
        <img src={"img" in picture ? picture.img : artPath(picture.art)} alt="" loading="lazy" decoding="async" />
        <PromoBody item={card} onGo={onGo} />
      </div>
      {items.length > 1 && (
        <div className="promo-row">
          <JobsAdDots count={items.length} at={at} setAt={setAt} label="Choose a card" />
          <IconButton
            small
            aria-pressed={paused}
            label={paused ? "Play the cards" : "Pause the cards"}
            data-tip={paused ? "Play" : "Pause"}
            data-tip-side="end"
            onClick={() => setPaused(!paused)}
          >
            {paused ? <Icon.play /> : <b aria-hidden="true">II</b>}
          </IconButton>
        </div>
      )}
    </section>
  );
}

/**
 * Gives the names published below their types on the shared surface. Both lists must be kept
 * alike.
 */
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
// Runs as a side effect when this module is first loaded, not when the rail is rendered.
publish({ JobsPromoRail, ZM_AD_VIDEOS, ZM_AD_CARDS, ZM_AD_DEFAULT, zmAdCatalogue, zmAdsReset });
