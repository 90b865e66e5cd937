/*
 * Holds the built-in films and cards, and merges them with what administrators uploaded. Settings
 * name items by id: zmAdCatalogue builds the tables in which ids are looked up, and rotationsOf
 * filters the lists of ids against them. The result carries both, so a carousel can take an id
 * from its rotation and find the item in the same catalogue. The built-in tables are shared and
 * are copied before anything is added.
 */
import type { PromoMedia, PromoSettings } from "../../../core/contract/app-settings";
import { isPromoLink } from "../../../core/contract/promo-link";

/** Where a promotion leads: a screen of the app or a page of the site. */
export type PromoAction = { label: string; route: string } | { label: string; href: string };

export interface PromoItem {
  /** The item's name in the administrators' list. */
  label: string;
  kicker: string;
  title: string;
  text: string;
  /**
   * May be present and undefined, as it is for an upload without a usable link; PromoBody then
   * shows no button.
   */
  action?: PromoAction | undefined;
  /**
   * Absent on built-in items. PromoBody uses it to switch off translation of the texts.
   */
  uploaded?: true;
}

export interface PromoVideo extends PromoItem {
  /**
   * Becomes a class name on the film's frame. Uploads get only "tall" or "wide"; "pano" occurs
   * among the built-in films.
   */
  shape: "tall" | "wide" | "pano";
  /** An uploaded film's address; built-in films are found by their id. */
  src?: string;
  silent?: true;
  /**
   * Where it is missing, the rail falls back on the published intro's transcript, if that has the
   * same id.
   */
  transcript?: string;
}

export interface PromoCard extends PromoItem {
  /** A built-in picture's name, or an uploaded picture's address. */
  picture: { art: string } | { img: string };
}

/**
 * The route is handed to onGo, so it has to be a screen that the app knows.
 */
const checkResume: PromoAction = { label: "Check my resume free", route: "upload" };
/**
 * The filter for the installed app recognises these promotions by the word in this address. An
 * address without it would let them through.
 */
const discoverMurmuro: PromoAction = { label: "Discover Murmuro", href: "/zelmora/murmuro/" };

export const ZM_MURMURO_TRANSCRIPT =
  "I have an interview on Thursday, so I practise out loud with Murmuro. It asks, I answer, and it asks what an interviewer would ask next. Where AI help is allowed, it finds the answer in my own notes. Where it is not, it stays silent. On Thursday I know what I want to say.";

/**
 * The keys are the ids that settings refer to and by which the player finds a built-in film. After
 * a renaming, settings that hold the old id silently lose the item.
 */
export const ZM_AD_VIDEOS: Readonly<Record<string, PromoVideo>> = {
  "murmuro-ugc-30s": {
    label: "Murmuro in 30 seconds",
    shape: "tall",
    kicker: "Murmuro",
    title: "Your AI interview copilot",
    text: "Practise out loud, with follow-up questions and answers from your own notes.",
    action: discoverMurmuro,
    transcript: ZM_MURMURO_TRANSCRIPT,
  },
  "zelmora-intro-45s": {
    label: "Zelmora introduction",
    shape: "wide",
    kicker: "Zelmora",
    title: "Meet Zelmora",
    text: "From the first check of your resume to documents you can send, in 45 seconds.",
    action: checkResume,
  },
  "murmuro-tour-30s": {
    label: "Murmuro tour (30 s)",
    shape: "wide",
    kicker: "Murmuro",
    title: "Murmuro in seven steps",
    text: "How a practice interview goes, from your notes to the last question.",
    action: discoverMurmuro,
  },
  "murmuro-hero-loop": {
    label: "Murmuro loop (silent)",
    shape: "tall",
    silent: true,
    kicker: "Murmuro",
    title: "Your AI interview copilot",
    text: "Answers from your own notes, while you practise.",
    action: discoverMurmuro,
  },
  "murmuro-intro": {
    label: "Murmuro intro (silent)",
    shape: "wide",
    silent: true,
    kicker: "Murmuro",
    title: "Interview copilot for Windows",
    text: "It listens when you let it, and stays silent when it must.",
    action: discoverMurmuro,
  },
  "murmuro-live-run": {
    label: "Murmuro live run (silent)",
    shape: "pano",
    silent: true,
    kicker: "Murmuro",
    title: "Watch a practice run",
    text: "One question, one answer, and what comes next.",
    action: discoverMurmuro,
  },
  "zelmora-hero-loop": {
    label: "Zelmora loop (silent)",
    shape: "wide",
    silent: true,
    kicker: "Zelmora",
    title: "See your resume the way hiring software reads it",
    text: "Drop your file and see the score, the reasons and what to fix first.",
    action: checkResume,
  },
};

/**
 * A separate set of ids from the films: an uploaded film called "docs" would leave the card of
 * that name alone.
 */
export const ZM_AD_CARDS: Readonly<Record<string, PromoCard>> = {
  docs: {
    label: "Documents",
    picture: { art: "templates" },
    kicker: "Documents",
    title: "One resume, two versions",
    text: "One for application systems, one for the person who reads it next.",
    action: checkResume,
  },
  evidence: {
    label: "Career evidence",
    picture: { art: "evidence" },
    kicker: "Career evidence",
    title: "Every line backed by what you confirmed",
    text: "You confirm a fact once. Every document may use it, and none may invent one.",
    action: checkResume,
  },
  ats: {
    label: "ATS check",
    picture: { art: "ats" },
    kicker: "ATS check",
    title: "Your score, and what to fix",
    text: "Fifteen checks show what a system reads and what it loses.",
    action: checkResume,
  },
  tailor: {
    label: "Tailored resumes",
    picture: { art: "tailor" },
    kicker: "Tailored resumes",
    title: "Rewritten for the job you want",
    text: "Your own facts in the words of one posting.",
    action: { label: "How tailoring works", href: "/zelmora/tailored-resume/" },
  },
  match: {
    label: "Job matching",
    picture: { art: "match" },
    kicker: "Job matching",
    title: "Jobs scored against your resume",
    text: "See which skills a job asks for, and which of them you show.",
    action: { label: "How matching works", href: "/zelmora/job-matching/" },
  },
};

/**
 * Used until the stored settings arrive, and also when there are none or the request fails. As
 * films advance at their end, their 30 seconds have no effect here; the cards change every 8
 * seconds.
 */
export const ZM_AD_DEFAULT: PromoSettings = {
  videos: { items: ["murmuro-ugc-30s", "zelmora-intro-45s"], advance: "end", seconds: 30 },
  cards: { items: ["docs", "evidence", "ats", "tailor"], seconds: 8 },
  media: [],
};

/** The built-in items with what administrators uploaded; an uploaded id replaces a built-in one. */
export function zmAdCatalogue(media: readonly PromoMedia[] = []) {
  // A copy, because writing uploads into the built-in table would keep them there for every later
  // call.
  const videos: Record<string, PromoVideo> = { ...ZM_AD_VIDEOS };
  const cards: Record<string, PromoCard> = { ...ZM_AD_CARDS };
  // Where two uploads of one kind share an id, the later one wins.
  for (const { id, kind, url, shape, label, kicker, title, text, ctaLabel, ctaHref } of media) {
    // Needs both a label and an address that isPromoLink accepts. A label alone gives no button,
    // as it would lead nowhere.
    const action = ctaLabel && isPromoLink(ctaHref) ? { label: ctaLabel, href: ctaHref } : undefined;
    // The const assertion keeps uploaded as the literal true that PromoItem asks for; otherwise it
    // would widen to boolean.
    const item = { label, kicker, title, text, action, uploaded: true } as const;
    // Every shape other than "wide" is shown as "tall".
    if (kind === "video") videos[id] = { ...item, shape: shape === "wide" ? "wide" : "tall", src: url };
    if (kind === "image") cards[id] = { ...item, picture: { img: url } };
  }
  return { videos, cards };
}

/** The installed app may not lead to the interview app, which runs on desktop computers. */
const leadsToMurmuro = ({ action }: PromoItem) =>
  action !== undefined && "href" in action && /murmuro/i.test(action.href);

/** A settings record with its catalogue, its rotations reduced to the items that exist and may be shown. */
export function rotationsOf({ videos, cards, media }: PromoSettings, installedApp: boolean) {
  // Uploads must be merged before the filtering, or their ids would count as unknown.
  const lib = zmAdCatalogue(media);
  // Keeps the order of the settings, and an id listed twice stays twice.
  const shown = (items: readonly string[], known: Readonly<Record<string, PromoItem>>) =>
    items.filter((id) => {
      // Looks at own keys only. An id such as "constructor" would otherwise find what every object
      // inherits and pass as an item.
      const item = Object.hasOwn(known, id) ? known[id] : undefined;
      // In the installed app "murmuro-ugc-30s" drops out because of its address, while
      // "zelmora-intro-45s" stays, as its action is a route.
      return item && !(installedApp && leadsToMurmuro(item));
    });
  // The spread keeps advance and seconds and leaves the settings record itself unchanged.
  return {
    lib,
    videos: { ...videos, items: shown(videos.items, lib.videos) },
    cards: { ...cards, items: shown(cards.items, lib.cards) },
  };
}
