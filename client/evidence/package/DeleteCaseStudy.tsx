/*
 * Joins the delete dialog to the server call and holds the error text that passes from one to the
 * other.
 */
import { useState } from "react";
import { ceApi } from "../../access/ce-api";
import { CeDeleteDocDialog } from "../../documents/case-study/CeDeleteDocDialog";
import { useWork } from "../../workspace/parts/use-work";
import { nameOf, type Row } from "./rows";

interface Props {
  row: Row;
  id: string;
  onDeleted: () => void;
  onCancel: () => void;
}

/** Asks first; a failure stays in the dialog. */
export function DeleteCaseStudy({ row, id, onDeleted, onCancel }: Props) {
  const [error, setError] = useState("");
  const { busy, attempt } = useWork(setError);

  // `onDeleted` runs only after a truthy result, so the parent does not hear of a failed attempt.
  // The literal `DELETE` goes with each request.
  async function onConfirm() {
    if (await attempt(() => ceApi("ce_delete_deliverable", { id, confirm: "DELETE" }))) onDeleted();
  }

  return <CeDeleteDocDialog del={{ kind: row.kind, title: nameOf(row) }} {...{ busy, error, onCancel, onConfirm }} />;
}
