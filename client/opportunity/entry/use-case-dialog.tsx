import { Activity, useState } from "react";
import type { OpportunityCaseDetail } from "../../../core/contract/opportunity";
import { ceApi } from "../../access/ce-api";
import { send } from "../../common/events";
import { useLangSwitch } from "../../common/lang";
import { CaseView } from "../case/CaseView";
import { useRequests } from "../requests";

/** One case in its dialog, whatever leads to it: its host renders `view`. */
export function useCaseDialog(onClose?: () => void) {
  const [isShown, setIsShown] = useState(false);
  /** Of the last case that was shown. */
  const [detail, setDetail] = useState<OpportunityCaseDetail>();
  const requests = useRequests();
  const { request, drop } = requests;

  function close() {
    setIsShown(false);
    drop();
    send("zm:case-left");
    onClose?.();
  }

  function show(loaded: OpportunityCaseDetail) {
    setDetail(loaded);
    setIsShown(true);
  }
  const load = (id: string) => request(() => ceApi("ce_opportunity_get", { id }), show);

  /** For panels. One that finishes late must not bring its case back over the one that is shown by then. */
  const reload = (id: string) =>
    request(
      () => ceApi("ce_opportunity_get", { id }),
      (loaded) => setDetail((last) => (last?.opportunity.id === id ? loaded : last)),
    );

  // A fit review speaks the language in which it is asked for.
  useLangSwitch(() => isShown && detail && void reload(detail.opportunity.id));

  const create = (artifactId: string) =>
    request(
      () => ceApi("ce_opportunity_create", { artifactId, confirm: true }),
      ({ opportunity }) => {
        show({ opportunity, events: [], observations: [], reviews: [], relatedListings: [] });
        return load(opportunity.id);
      },
    );

  const view = detail && (
    // A closed case keeps what was half-typed until another one is opened.
    <Activity mode={isShown ? "visible" : "hidden"}>
      <CaseView
        key={detail.opportunity.id}
        detail={detail}
        requests={requests}
        onChanged={() => reload(detail.opportunity.id)}
        onClose={close}
      />
    </Activity>
  );
  return { requests, isShown, load, create, close, view };
}
