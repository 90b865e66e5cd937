/*
 * Draws a button and, once pressed, the cases of one job. The component is requested when isOpen
 * turns true, so nothing more appears until it has arrived.
 */
import { useState } from "react";
import { useFetched } from "../common/surface";
import { Button } from "../kit/buttons/Button";
import "./later-pieces";

/** The way back to the application for a job. */
export function OpenCase({ jobId }: { jobId: string }) {
  const [isOpen, setIsOpen] = useState(false);
  const CeCases = useFetched("CeCases", isOpen);
  return (
    <>
      <Button icon="briefcase" onClick={() => setIsOpen(true)}>
        Open your application
      </Button>
      {isOpen && CeCases && <CeCases jobId={jobId} onClose={() => setIsOpen(false)} />}
    </>
  );
}
