import { useState } from "react";
import { useAuth, ZMAuth } from "../../access/auth";
import { publish } from "../../common/surface";
import { Icon } from "../../kit/icons";
import "./admin-package-reset.css";
import { ResetDialog } from "./ResetDialog";
import { resetOwnWork } from "./reset-own-work";

const SAYS = "Admin only: delete this package and start from nothing";

interface Props {
  /** The work is gone, and the administrator has seen what it was. */
  onDone?: () => void;
  /** A key of a status rail, without words. */
  rail?: boolean;
}

/** Empties the package of an administrator, who tries the way through it again and again. */
export function AdminPackageReset({ onDone, rail }: Props) {
  const { account } = useAuth();
  const [isAsking, setAsking] = useState(false);
  if (!account || !ZMAuth.can("admin.reset_any")) return null;
  const ask = () => setAsking(true);
  return (
    <>
      {rail ? (
        <button
          type="button"
          className="zm-b admin-reset-key"
          aria-label={SAYS}
          data-tip="Admin: reset package"
          data-tip-side="start"
          onClick={ask}
        >
          <Icon.shield />
        </button>
      ) : (
        <button type="button" className="btn btn-sm admin-reset" aria-label={SAYS} title={SAYS} onClick={ask}>
          <Icon.shield />
          <span>Reset package</span>
        </button>
      )}
      {isAsking && (
        <ResetDialog
          title="Reset your package?"
          who="your"
          onReset={resetOwnWork}
          onClose={() => setAsking(false)}
          onDone={() => {
            setAsking(false);
            onDone?.();
          }}
        />
      )}
    </>
  );
}

publish({ AdminPackageReset });
