import type { VacancyDossier, VacancyTimelineEntry } from "../contract/opportunity";

/** What each entry of a history, newest first, says compared with the ones before it. */
export function comparedWithEarlier(timeline: readonly VacancyTimelineEntry[]): VacancyTimelineEntry[] {
  let hash: string | undefined;
  let published: string | undefined;
  const compared = timeline.toReversed().map((entry) => {
    const { changedSincePrevious, publishedAgain, ...bare } = entry;
    const { contentHash, sourceUrl, status } = bare;
    const found = {
      ...bare,
      ...(contentHash && hash && { changedSincePrevious: contentHash !== hash }),
      publishedAgain: Boolean(sourceUrl) && status === "OPEN_OBSERVED" && published === "CLOSED_OBSERVED",
    };
    hash = contentHash ?? hash;
    if (sourceUrl && (status === "OPEN_OBSERVED" || status === "CLOSED_OBSERVED")) published = status;
    return found;
  });
  return compared.reverse();
}

/** The history with another page of older checks. One that is shown already takes its newer state in place. */
export function withOlderChecks(
  dossier: VacancyDossier,
  older: { timeline: readonly VacancyTimelineEntry[]; hasMore: boolean },
): VacancyDossier {
  const entries = new Map([...dossier.timeline, ...older.timeline].map((entry) => [entry.id, entry]));
  return { ...dossier, timeline: comparedWithEarlier([...entries.values()]), historyTruncated: older.hasMore };
}
