/** The backend writes them in the screen's language. */
export function BuildNotes({ notes }: { notes: readonly string[] }) {
  return (
    <ul className="zmb-notes" translate="no">
      {notes.map((note) => (
        <li key={note}>{note}</li>
      ))}
    </ul>
  );
}
