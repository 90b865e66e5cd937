import { useCallback, useEffect, useState } from "react";
import type { Career } from "../../../core/contract/career";
import { ceApi } from "../../access/ce-api";
import { send } from "../../common/events";
import { useLangSwitch } from "../../common/lang";
import { messageOf } from "../../common/texts";
import { DID_NOT_WORK } from "../parts/use-work";

/** The career as documents will print it. `save` gives it back as it stands then, and fails to its caller. */
export function useCareer(resumeText: string) {
  const [career, setCareer] = useState<Career>();
  const [failure, setFailure] = useState("");

  const load = useCallback(async () => {
    setFailure("");
    try {
      setCareer((await ceApi("ce_career")).career);
    } catch (cause) {
      setFailure(messageOf(cause, DID_NOT_WORK));
    }
  }, []);
  useEffect(() => void load(), [load]);
  // Its dates are written in the person's language.
  useLangSwitch(load);

  async function save(changed: Career): Promise<Career> {
    // A list that nobody touched here may have changed with a card meanwhile.
    const lists = changed.lists?.filter((list) => !career?.lists?.includes(list));
    const saved = await ceApi("ce_career_save", { career: { ...changed, lists } });
    setCareer(saved.career);
    send("zm:career-corrected", { text: resumeText, profile: saved.profile });
    return saved.career;
  }

  return { career, failure, load, save };
}
